/*
 * Draws the card's description in one of two ways. Plain text becomes a Title inside a centred
 * View; HTML goes to Text as markup, with its look merged into one record. Only markup can end up
 * in the ScrollView, because the plain branch returns before isScrollableDescription is read.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { Title } from '@/components/atoms/Title';

import { htmlText, styles } from './styles';
import type { ClearAllConfirmationProps } from './types';

export function Description({
  description,
  isDescriptionHtml = false,
  isScrollableDescription = false,
  onLinkPress,
  testID = '',
  ...looks
}: ClearAllConfirmationProps) {
  if (!isDescriptionHtml) {
    return (
      <View
        {...identified(`clear_basket_description_container_${testID}`)}
        style={[styles.centered, looks.descriptionContainerStyle]}
      >
        <Title
          title={description}
          style={looks.desContainerStyle}
          textStyle={[styles.text, looks.descriptionTextStyle]}
          testID={`clear_basket_description_${testID}`}
        />
      </View>
    );
  }

  // The caller's text look is flattened before it is spread, since spreading an array would copy
  // its indexes instead of fontSize or color. Keys of the caller come last and replace those of
  // htmlText.
  const markup = (
    <Text
      isHtml
      value={description}
      onLinkPress={onLinkPress}
      style={looks.descriptionContainerStyle}
      textStyle={{ ...htmlText, ...StyleSheet.flatten(looks.descriptionTextStyle) }}
      testID={`clear_basket_description_container_${testID}`}
    />
  );
  return isScrollableDescription ? (
    <ScrollView nestedScrollEnabled persistentScrollbar style={[styles.scrolled, looks.scrollViewConatiner]}>
      {markup}
    </ScrollView>
  ) : (
    markup
  );
}
