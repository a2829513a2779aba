/*
 * Lays out a picture, up to three texts and a button in a scrolling column. Everything shown comes
 * from the props, and it keeps no state. The screen's size and `isCompact` together decide how
 * much room the picture gets, or whether it is drawn at all.
 */
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { isLowScreen } from '@/theme';

import { styles } from './styles';

/**
 * The style props are each placed last in their style array, so a caller's values override the
 * ones from the style sheet.
 */
interface EmptyResultProps {
  /** The picture's address. */
  imageSource?: string | null;
  /**
   * The title and the first subtitle keep their text elements even when nothing is given; only the
   * second subtitle is left out.
   */
  noResultTitle?: string;
  /** Under other content, where wider margins would push the text off the screen. */
  isCompact?: boolean;
  noResultSubTitle?: string;
  noResultSubTitle2?: string;
  /**
   * Without it the button is missing, but its box and the margin around it remain.
   */
  showButton?: boolean;
  buttonTitle?: string;
  /**
   * May be left out: a press then does nothing. It gets no argument, because the press event is
   * not passed on.
   */
  onButtonClick?: () => void;
  imageContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  subTextStyle?: StyleProp<TextStyle>;
  btnContainer?: StyleProp<ViewStyle>;
  /**
   * Names the scrolling view only. The ids of the parts inside are fixed, so a test can tell two
   * uses apart by this one, as the failed state of a list does with "scrollView_loadFailure".
   */
  testID?: string;
}

/** What a screen shows in place of a list that has nothing in it. */
export function EmptyResult({
  imageSource,
  noResultTitle,
  isCompact = false,
  noResultSubTitle,
  noResultSubTitle2,
  showButton = false,
  buttonTitle,
  onButtonClick,
  imageContainerStyle,
  imageStyle,
  textContainerStyle,
  textStyle,
  subTextStyle,
  btnContainer,
  testID = 'scrollView_EmptyBasket',
}: EmptyResultProps) {
  // There are three layouts. A normal use shows the picture with the margins for the screen, a
  // compact one on a higher screen puts `compactBox` over them, and a compact one on a low screen
  // replaces the picture with a small gap.
  return (
    <ScrollView {...identified(testID)}>
      {isCompact && isLowScreen ? (
        // There is only room for the texts and the button.
        <View style={styles.space} />
      ) : (
        <View
          {...identified('vw_emptyBasketImg_Container')}
          style={[styles.pictureBox, isCompact && styles.compactBox, imageContainerStyle]}
        >
          <FastImage
            imagePath={imageSource}
            imageWrapperStyle={[styles.picture, imageStyle]}
            testID="img_emptyBasket"
          />
        </View>
      )}
      <View {...identified('vw_emptyBasket_textContainer')} style={[styles.texts, textContainerStyle]}>
        <Text {...identified('txt_emptyBasketTitle')} style={[styles.title, textStyle]}>
          {noResultTitle}
        </Text>
        <Text {...identified('txt_emptyBasketSubTitle')} style={[styles.subTitle, subTextStyle]}>
          {noResultSubTitle}
        </Text>
        {!!noResultSubTitle2 && (
          <Text {...identified('txt_emptyBasketSubTitle2')} style={[styles.subTitle, subTextStyle]}>
            {noResultSubTitle2}
          </Text>
        )}
      </View>
      <View {...identified('vw_product_btnContainer')} style={[styles.buttonBox, btnContainer]}>
        {showButton && (
          <Button
            title={buttonTitle}
            onPress={() => onButtonClick?.()}
            style={styles.button}
            textStyle={styles.buttonText}
            testID="btn_browseProductBtn"
          />
        )}
      </View>
    </ScrollView>
  );
}
