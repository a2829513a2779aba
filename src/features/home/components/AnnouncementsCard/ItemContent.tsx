/*
 * Draws the texts of a card in the user's language, each in a touchable of its own, and below them
 * the button if there is one. The text touchables share one set of props, so they are pressable
 * together or not at all. The button has a handler of its own and works even when the texts can't
 * be pressed.
 */
import { TouchableOpacity, View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useLanguage } from '@/content/useLanguage';
import type { ContentItem } from '@/state/global/types';
import { color } from '@/theme';

import { styles } from './styles';

interface ItemContentProps {
  item: ContentItem;
  textColor?: string;
  subTitleColor?: string;
  onPress?: () => void;
  buttonTitle?: string;
  onPressButton: () => void;
}

/** What a card says below its picture. */
export function ItemContent({
  item: { id, excerpt, title, content, images },
  textColor = color._fff,
  subTitleColor = color._fff,
  onPress,
  buttonTitle,
  onPressButton,
}: ItemContentProps) {
  const { currentLanguageCode: language } = useLanguage();
  // Compared with undefined and not by truth, because AnnouncementsCard passes '' when it wants a
  // button but has no seeDetails. An empty title therefore still gives a button and the taller
  // layout.
  const hasButton = buttonTitle !== undefined;
  // Without onPress the touchables are disabled, so the texts give no feedback to a tap that would
  // do nothing.
  const touchable = { activeOpacity: 0.8, disabled: !onPress, onPress };
  // Belongs to the first image. With no images, or no text in this language, the caption's
  // touchable is left out, so it adds no gap to the column.
  const caption = images[0]?.imageText?.[language];

  return (
    <View {...identified('vw_item_content_container')} style={[styles.texts, hasButton && styles.textsAndButton]}>
      <TouchableOpacity {...touchable} testID="vw_item_content_subtitle_container">
        <Text
          testID={`carousel-announcements-text-${id}`}
          numberOfLines={3}
          style={[styles.heading, { color: subTitleColor }]}
        >
          {excerpt?.[language] ?? title?.[language]}
        </Text>
      </TouchableOpacity>
      <TouchableOpacity {...touchable}>
        <Text
          testID={`carousel-announcements-title-${id}`}
          numberOfLines={6}
          style={[styles.body, { color: textColor }]}
        >
          {content?.[language]}
        </Text>
      </TouchableOpacity>
      {!!caption && (
        <TouchableOpacity {...touchable}>
          <Text testID={`carousel-announcements-description-${id}`} style={[styles.body, { color: textColor }]}>
            {caption}
          </Text>
        </TouchableOpacity>
      )}
      {hasButton && (
        <View testID="vw_arrow_right" style={styles.buttonPlace}>
          <ButtonRightArrow title={buttonTitle} onPress={onPressButton} testID="see_details_button" />
        </View>
      )}
    </View>
  );
}
