/*
 * Draws a feedback card with fixed wording on the left and a picture on the right. The texts are
 * written in the code, so the app's language has no effect on them.
 */
import { Image, TouchableOpacity, View } from 'react-native';

import { CardView } from '@/components/atoms/CardView';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { images } from '@/resources/images';

import { styles } from './styles';

/** An invitation to give feedback, in English only. Its button leads nowhere. */
export function Contact({ testId = '' }: { testId?: string }) {
  // `narrow` comes after `card` and so replaces its width of `share(90)` with `share(82)`. The
  // test id is added to the end of each name, and its empty default leaves the names as they are.
  return (
    <CardView
      testID={`vw_faq_main_container${testId}`}
      style={[styles.card, styles.narrow]}
      shadowStyle={styles.shadow}
    >
      <View testID={`vw_faq_feedback_container${testId}`} style={styles.texts}>
        <Text {...identified(`vw_faq_feedback_title${testId}`)} style={styles.message}>
          We value your feedback. Please tell us how we can improve.
        </Text>
        <TouchableOpacity {...identified(`vw_faq_button_container${testId}`)} style={styles.pill}>
          <Text {...identified(`vw_faq_button_title${testId}`)} style={styles.pillText}>
            Contact us
          </Text>
        </TouchableOpacity>
      </View>
      <Image
        {...identified(`vw_faq_feedback_image${testId}`)}
        source={images.ballCopy}
        resizeMode="contain"
        style={styles.picture}
      />
    </CardView>
  );
}
