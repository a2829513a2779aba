/*
 * Lays out racks or coolers as cards to press, between an optional heading and a closing line. A
 * press reports the position of a card and not its rack, so the caller has to look it up in the
 * same array, in the same order. Names are picked in the current language, and counts pass through
 * the number format before they enter the template.
 */
import { TouchableOpacity, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import type { TargetRack } from '@/features/activities/types';
import { lightMarkup, onGradient } from '@/features/sellMore/components/ChallengePage';
import { figure } from '@/features/sellMore/figures';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

import { styles } from './styles';

interface RacksAndCoolersListProps {
  /**
   * When undefined, no cards are drawn, but the heading and the closing line remain.
   */
  rackCardItems: readonly TargetRack[] | undefined;
  /**
   * The index counts from 0 and is also the end of the test ids, so the third card is racks_card_2
   * and reports 2.
   */
  onPressItem: (index: number) => void;
  /**
   * An empty string counts as no title. The double negation turns it into false, since React
   * Native accepts strings only inside a text element.
   */
  title?: string;
  /** Markup. */
  subtitle?: string;
  /** The closing line, and its bold end. */
  description: string;
  /**
   * Follows description after an explicit space, which JSX would otherwise drop at the line break.
   */
  secondaryText: string;
  /** A text with "{quantity}". Only with it do the cards show how many the store has, and their ticks. */
  quantityAvailable?: string;
}

/** Racks or coolers in rows of three, on the gradient. */
export function RacksAndCoolersList({ title, subtitle, quantityAvailable, ...list }: RacksAndCoolersListProps) {
  const { language, pointFormat } = useWording();

  // Fallbacks use ||, so an empty string is passed over as well: imageUrl comes before image, and
  // title before imageText. A tick needs both the quantity template and the rack's
  // productAvailableFlag, so a flagged rack shows none where the template is missing.
  return (
    <View style={styles.block}>
      {!!title && <Text testID="racks_detail_display_title" style={onGradient.heading} value={title} />}
      {!!subtitle && <Text isHtml testID="racks_detail_display_subtitle" textStyle={lightMarkup} value={subtitle} />}
      <View style={styles.cards}>
        {list.rackCardItems?.map((rack, index) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a rack is known by its position.
            key={index}
            testID={`racks_card_${index}`}
            style={styles.card}
            onPress={() => list.onPressItem(index)}
          >
            <FastImage
              imagePath={rack.imageUrl || rack.image}
              imageWrapperStyle={styles.picture}
              testID={`racks_card_image_${index}`}
            />
            <View style={styles.texts}>
              <Text testID={`racks_card_text_${index}`} style={styles.name}>
                {textIn(rack.title, language) || textIn(rack.imageText, language)}
              </Text>
              {!!quantityAvailable && (
                <Text testID={`racks_card_quantity_text_${index}`} style={styles.quantity}>
                  {getMessageFromTemplate(quantityAvailable, { quantity: pointFormat(figure(rack.count)) })}
                </Text>
              )}
            </View>
            {!!(quantityAvailable && rack.productAvailableFlag) && (
              <View style={styles.badge}>
                <Icon
                  type={Icon.Types.Entypo}
                  name="check"
                  style={styles.tick}
                  testID={`completed_rack_icon_${index}`}
                />
              </View>
            )}
          </TouchableOpacity>
        ))}
      </View>
      <Text testID="racks_detail_display_description" style={onGradient.centred}>
        {list.description}{' '}
        <Text testID="racks_detail_display_secondary_description" style={onGradient.bold} value={list.secondaryText} />
      </Text>
    </View>
  );
}
