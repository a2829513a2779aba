/*
 * Shows a ticket as a pressable card with a picture, a title and up to two dates. The title,
 * judged in the current language, decides the picture. A closing date has two effects: a second
 * date and the grey card. The card keeps no state of its own, and a press goes straight to the
 * owner.
 */
import { Image, Pressable, View } from 'react-native';

import { CardView } from '@/components/atoms/CardView';
import { Text } from '@/components/atoms/Text';
import { isAboutOrder } from '@/features/support/tickets/issueTypes';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { images } from '@/resources/images';

import { styles } from './styles';

interface CustomerSupportCardProps {
  title?: string;
  /** Both dates are ready to show. */
  createdDate?: string;
  /** Makes the card grey. */
  closeDate?: string;
  /**
   * Needed only to judge from the title whether the ticket is about an order.
   */
  currentLanguageCode: string;
  /**
   * Ends every test id in the card, so it has to differ between the cards of a list.
   */
  testID: string;
  onPress: () => void;
}

/** A ticket's row. */
export function CustomerSupportCard({
  title,
  createdDate,
  closeDate,
  currentLanguageCode,
  testID,
  onPress,
}: CustomerSupportCardProps) {
  const { CustomerSupportTab: texts } = useTranslate();
  // Gives false for a missing date, which React leaves out, label included. Label and date sit in
  // one Text, so they share a single line. Both dates carry the same test id: a card with a
  // closing date as well has two matches, a card without one has a single match.
  const dated = (label: string, date?: string) =>
    !!date && (
      <Text testID={`vw_customer_supportCard_description_${testID}`} numberOfLines={1} style={styles.date}>
        <Text style={styles.dateLabel}>{label}</Text> {date}
      </Text>
    );

  return (
    <View testID={`vw_customer_supportCard_container_${testID}`} style={styles.row}>
      <Pressable testID={`pressable_customer_support_card_${testID}`} onPress={() => onPress()}>
        <CardView
          testID={`vw_customer_supportCard_innerContainer_${testID}`}
          style={[styles.card, !!closeDate && styles.closed]}
          shadowStyle={styles.shadow}
        >
          <View testID={`vw_innerContainer_imageContainer_${testID}`} style={styles.pictureColumn}>
            <Image
              testID={`customer_support_card_image_${testID}`}
              source={
                isAboutOrder(title, currentLanguageCode) ? images.doNotificationCardIcon : images.pmNotificationCardIcon
              }
              resizeMode="contain"
              style={styles.picture}
            />
          </View>
          <View testID={`vw_customer_supportCard_rightContainer_${testID}`} style={styles.texts}>
            <Text testID={`vw_customer_supportCard_title_${testID}`} numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <View style={styles.dates}>
              {dated(texts.customerSupportOpendDate, createdDate)}
              {dated(texts.customerSupportClosedDate, closeDate)}
            </View>
          </View>
        </CardView>
      </Pressable>
    </View>
  );
}
