/*
 * Sets a title and subtitle beside a picture. The texts come in through a prop, so useTranslate is
 * imported only as a type and the hook isn't called here.
 */
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

export interface WelcomeTextProps {
  /**
   * Derived from the hook's return type, so a key that isn't in the translations fails at compile
   * time.
   */
  translate: ReturnType<typeof useTranslate>['Translate'];
  /**
   * May be null, and goes to FastImage unchecked.
   */
  welcomeImage: string | null;
}

/** What the app is for, beside a picture. */
export function WelcomeText({ translate, welcomeImage }: WelcomeTextProps) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text {...identified('welcome_title')} style={styles.title}>
          {translate.WelcomeView_top_bar_title}
        </Text>
        <Text {...identified('welcome_subtitle')} style={styles.subtitle}>
          {translate.WelcomeView_top_bar_subTitle}
        </Text>
      </View>
      <View {...identified('welcome_icon')} style={styles.icon}>
        <FastImage imagePath={welcomeImage} imageWrapperStyle={styles.picture} testID="welcome" />
      </View>
    </View>
  );
}
