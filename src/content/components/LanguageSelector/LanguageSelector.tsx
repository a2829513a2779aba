/*
 * Draws a pressable row with the flag, the name of the current language and a small triangle
 * pointing down. It knows nothing of whether the choice is open: a press only calls
 * onShowDropDown, and the parent does the rest.
 */
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { LanguageFlag } from '@/content/components/LanguageFlag';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { LanguageEntry } from '@/state/global/types';
import { share, theme } from '@/theme';

import { styles } from './styles';

interface LanguageSelectorProps {
  currentLanguage: LanguageEntry;
  /** Where the button stands. */
  titleStyle?: StyleProp<ViewStyle>;
  /**
   * Colours the text and the triangle alike; the theme's primary text colour when left out.
   */
  currentLanguageTitleFillColor?: string;
  onShowDropDown: () => void;
}

/** The button that shows the current language and opens the choice. */
export function LanguageSelector({
  currentLanguage,
  titleStyle,
  currentLanguageTitleFillColor: colour = theme.PRIMARY_TEXT_COLOR,
  onShowDropDown,
}: LanguageSelectorProps) {
  const { translateTo } = useTranslate();
  // When the translation comes out empty, the text shows displayName instead, while the testID
  // keeps the empty name.
  const name = translateTo(currentLanguage.displaySubName);
  // The caller's titleStyle follows the container style, so its values win, such as another
  // alignSelf. The chosen colour overrides the one in styles.text in the same way.
  return (
    <Pressable {...identified('show_dropdown_button')} style={[styles.container, titleStyle]} onPress={onShowDropDown}>
      <View testID={`vw_current_language_${name}`} accessibilityLabel="vw_current_language">
        <LanguageFlag language={currentLanguage} size={share(4)} />
      </View>
      <Text {...identified('selected_language_text')} style={[styles.text, { color: colour }]}>
        {name || currentLanguage.displayName}
      </Text>
      <Svg width={share(2.5)} height={share(2.5)} viewBox="0 0 10 10">
        <Path d="M1 3h8L5 8Z" fill={colour} />
      </Svg>
    </Pressable>
  );
}
