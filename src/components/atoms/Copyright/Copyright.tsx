import { type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { useEnv } from '@/config/build';
import { removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';

import { styles } from './styles';

interface CopyrightProps {
  /** "{YEAR}" in it stands for the current one. */
  copyRightText: string;
  /** A strong line above, which every market shows. */
  title?: string;
  /** Sets the block off from what is above. */
  separator?: boolean;
  subContainerStyle?: StyleProp<ViewStyle>;
}

/** Who owns the app, in markets that say so. */
export function Copyright({ copyRightText, title, separator = false, subContainerStyle }: CopyrightProps) {
  const isHidden = removeFeatureFromCountry(keysForFeatureRemoval.hideCopyright, useEnv().API_SITE_ID);
  return (
    <>
      {separator && <WavyBorder style={styles.border} />}
      <View style={[styles.block, subContainerStyle]}>
        {!!title && (
          <Text {...identified('copy_right_title')} style={styles.title}>
            {title}
          </Text>
        )}
        {!!copyRightText && !isHidden && (
          <Text {...identified('copy_right_contents')} style={styles.text}>
            {copyRightText.replace('{YEAR}', String(new Date().getFullYear()))}
          </Text>
        )}
      </View>
    </>
  );
}
