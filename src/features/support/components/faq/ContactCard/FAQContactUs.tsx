/*
 * Draws a card with a message, a button and a picture, and passes a press on the button to the
 * caller.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { CardView } from '@/components/atoms/CardView';
import { FastImage } from '@/components/atoms/FastImage';
import { Text } from '@/components/atoms/Text';
import { images } from '@/resources/images';

import { styles } from './styles';

interface FAQContactUsProps {
  /**
   * Shown as given, so the caller has to supply both texts in the user's language.
   */
  messageText: string;
  btnTitle: string;
  /**
   * Called without arguments: the arrow function around it keeps back whatever the button passes.
   */
  onSelectAction: () => void;
}

/** The way on for who has found no answer. */
export function FAQContactUs({ messageText, btnTitle, onSelectAction }: FAQContactUsProps) {
  return (
    <CardView style={styles.card} shadowStyle={styles.shadow}>
      <View style={styles.texts}>
        <Text style={styles.message}>{messageText}</Text>
        <Button
          title={btnTitle}
          onPress={() => onSelectAction()}
          mainContainer={styles.pillBox}
          style={styles.pill}
          textStyle={styles.pillText}
          testID="faq_contact_us_btn"
        />
      </View>
      <FastImage
        source={images.ballCopy}
        isSourceVisible
        imageWrapperStyle={styles.picture}
        testID="faq_contactus_image"
      />
    </CardView>
  );
}
