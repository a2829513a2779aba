import type { StyleProp, ViewStyle } from 'react-native';

import type { Translations } from '@/translations/useTranslation';

/** What a carousel hands to each of its cards. */
export interface CardSettings {
  translate: Translations['Translate'];
  currentLanguageCode?: string;
  permission?: string;
  /** What is added here counts as taken from the suggestions. */
  isSuggestedSKUCarousel?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  actionContainerStyle?: StyleProp<ViewStyle>;
}
