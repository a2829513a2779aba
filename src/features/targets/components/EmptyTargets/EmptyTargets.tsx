/*
 * Shows a picture over a title and two lines of text, in a page that scrolls. The caller hands in
 * the texts for both wordings, and one flag picks the three that are shown. The remaining props
 * are styles laid over the defaults, so each part can be adjusted without touching the others.
 */
import type { ComponentProps } from 'react';
import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ScrollView, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Text } from '@/components/atoms/Text';
import type { Texts } from '@/filters/filterTypes';

import { styles } from './styles';

/**
 * Endings shared by both families of text keys. The Offers_ keys take them as they are, while the
 * target keys lower the first letter: EmptyTargetsTitle gives Offers_EmptyTargetsTitle and
 * TargetProgress_target_emptyTargetsTitle.
 */
type Lines = 'EmptyTargetsTitle' | 'EmptyTargetsSubtitle_First' | 'EmptyTargetsSubtitle_Second';

interface EmptyTargetsProps {
  imageSource?: ComponentProps<typeof FastImage>['source'];
  translate: Texts<`Offers_${Lines}` | `TargetProgress_target_${Uncapitalize<Lines>}`>;
  /** Speaks of offers in place of targets. */
  isOffers?: boolean;
  imageContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  subTextStyle?: StyleProp<TextStyle>;
}

/** Stands in place of a list of targets or offers that has none. */
export const EmptyTargets = memo(function EmptyTargets({
  imageSource,
  translate: texts,
  isOffers = false,
  ...looks
}: EmptyTargetsProps) {
  // Both branches must list title, first and second line in this order, as the destructuring goes
  // by position.
  const [title, first, second] = isOffers
    ? [
        texts.Offers_EmptyTargetsTitle,
        texts.Offers_EmptyTargetsSubtitle_First,
        texts.Offers_EmptyTargetsSubtitle_Second,
      ]
    : [
        texts.TargetProgress_target_emptyTargetsTitle,
        texts.TargetProgress_target_emptyTargetsSubtitle_First,
        texts.TargetProgress_target_emptyTargetsSubtitle_Second,
      ];
  return (
    <ScrollView testID="vw_empty_targets" style={styles.page}>
      <FastImage source={imageSource} isSourceVisible imageWrapperStyle={[styles.picture, looks.imageContainerStyle]} />
      <View style={[styles.texts, looks.textContainerStyle]}>
        <Text style={[styles.title, looks.textStyle]}>{title}</Text>
        <Text style={[styles.line, looks.subTextStyle]}>{first}</Text>
        <Text style={[styles.line, looks.subTextStyle]}>{second}</Text>
      </View>
    </ScrollView>
  );
});
