import { Icon } from '@/components/atoms/Icon';
import { Banner } from '@/components/molecules/Banner';

import { styles } from './styles';

interface EnrolmentBannerProps {
  title?: string;
  linkTitle?: string;
  onPress?: () => void;
  testID?: string;
}

const Warning = () => <Icon type={Icon.Types.AntDesign} name="warning" style={styles.icon} testID="warning" />;

/** Says that a store's papers are not in order yet, and leads to how far they are. */
export function EnrolmentBanner({ title, linkTitle, onPress, testID }: EnrolmentBannerProps) {
  return (
    <Banner
      Icon={Warning}
      title={title}
      buttonTitle={linkTitle}
      inlineButton
      onPress={onPress}
      bannerContainerStyle={styles.banner}
      titleStyle={styles.title}
      testID={testID}
    />
  );
}
