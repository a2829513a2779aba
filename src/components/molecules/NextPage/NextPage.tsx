import { StyleSheet } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Loader } from '@/components/atoms/Loader';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { share } from '@/theme';

interface NextPageProps {
  isLoading: boolean;
  /** Where the page failed. */
  tryAgain?: () => void;
}

/** Ends the rows of a list that comes by pages. Few rows can't be scrolled, which would ask again for a page that failed. */
export function NextPage({ isLoading, tryAgain }: NextPageProps) {
  const { Translate: texts } = useTranslate();
  if (tryAgain && !isLoading) {
    return (
      <Button
        isTextButton
        title={texts.No_Internet_Try_Again}
        onPress={tryAgain}
        mainContainer={styles.button}
        testID="btn_next_page"
      />
    );
  }
  return <Loader loading={isLoading} withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.SMALL} />;
}

const styles = StyleSheet.create({ button: { padding: share(3) } });
