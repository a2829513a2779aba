/*
 * Lays out the shell that the tracking cards share: optional lines above, a pressable surface with
 * picture, texts and chevron, and slots for whatever differs between kinds. A card passes its
 * props whole, and the frame takes the test ids, the description and the press handler from them.
 * The progress, tag, band and footer come in as separate props. The id builder and the label for a
 * bar are exported too, so that a card names and draws its own parts in the same manner.
 */
import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { SellMoreType } from '@/config/constants/activities';
import { figure } from '@/features/sellMore/figures';
import type { Label } from '@/features/sellMore/types';
import { getMessageFromTemplate } from '@/utils/texts';

import { footerText, styles } from './styles';
import type { SectionTrackingProps } from './types';

/**
 * Joins kind, part, target type and index, so that the cards of one section get different ids. A
 * missing type leaves an empty place between two underscores: part "title" at index 0 then ends in
 * "_title__0".
 */
export function partId(card: SectionTrackingProps, part: string): string {
  // First-position cards take the empty string without the field being read.
  const type = card.sellMoreType === SellMoreType.FirstPositionChallenge ? '' : card.data.mustHaveTargetType;
  return `${card.sellMoreType}_${part}_${type ?? ''}_${card.index}`;
}

interface FrameProps {
  card: SectionTrackingProps;
  /** The progress, under the description. */
  children: ReactNode;
  /** Over the upper right corner. */
  tag?: ReactNode;
  /** Between the row and the footer. */
  band?: ReactNode;
  /** Markup; without it there is no footer. */
  footer?: string;
  /**
   * On unless a card passes false, which also gives the texts the textsToEdge style.
   */
  hasChevron?: boolean;
  /**
   * The disc comes before the picture in the same column, so the picture paints over it where they
   * overlap.
   */
  hasDisc?: boolean;
  /**
   * Applied after the frame's own style, so its values win where both set the same key.
   */
  surfaceStyle?: StyleProp<ViewStyle>;
  pictureColumnStyle?: StyleProp<ViewStyle>;
}

/** What the cards of all kinds have. */
export function Frame({ card, hasChevron = true, hasDisc, footer, ...parts }: FrameProps) {
  const { data, title, subTitle } = card;
  // The check is for the field's presence, not its value. Kinds of target without the field count
  // as 0, so the template gets a products value for them as well.
  const products = figure('targetAmount' in data ? data.targetAmount : 0);
  // An empty result drops the description line below.
  const description = getMessageFromTemplate(card.targetDescription, { products });
  const cardId = partId(card, 'thumbnail_container');

  return (
    <View style={styles.block}>
      {!!title && <Text testID={partId(card, 'title')} style={styles.title} value={title} />}
      {!!subTitle && <Text testID={partId(card, 'subtitle')} style={styles.subTitle} value={subTitle} />}
      <TouchableOpacity
        testID={cardId}
        accessibilityLabel={cardId}
        activeOpacity={0.9}
        onPress={() => card.handleFirstPositionModal()}
        style={[styles.card, parts.surfaceStyle]}
      >
        <View style={styles.row}>
          <View style={[styles.pictureColumn, parts.pictureColumnStyle]}>
            {hasDisc && <View style={styles.disc} />}
            <FastImage
              imagePath={data.targetImage}
              imageWrapperStyle={styles.picture}
              testID={partId(card, 'section_image')}
            />
          </View>
          <View style={[styles.texts, !hasChevron && styles.textsToEdge, !!parts.tag && styles.belowTag]}>
            <Text testID={partId(card, 'card_title')} style={styles.name} value={card.targetName} />
            {!!description && (
              <Text testID={partId(card, 'card_description')} style={styles.description} value={description} />
            )}
            {parts.children}
          </View>
          {hasChevron && (
            <Icon
              type={Icon.Types.Entypo}
              name="chevron-small-right"
              style={styles.chevron}
              testID={partId(card, 'chevron_icon')}
            />
          )}
        </View>
        {parts.band}
        {footer !== undefined && (
          <Text
            isHtml
            value={footer}
            textStyle={footerText}
            style={styles.footer}
            testID={partId(card, 'earn_more_text')}
          />
        )}
      </TouchableOpacity>
      {!!parts.tag && <View style={styles.tag}>{parts.tag}</View>}
    </View>
  );
}

/**
 * Nests one Text for each run, so that the runs flow as one line while each keeps the style that
 * its look names. A run without a look gets no style of its own. The key joins look and text, so
 * two equal runs in one label would clash.
 */
export function BarLabel({ label, testID, isRight }: { label: Label; testID: string; isRight?: boolean }) {
  return (
    <Text testID={testID} style={[styles.label, isRight && styles.rightLabel]}>
      {label.map(({ text, look }) => (
        <Text key={`${look}${text}`} style={look && styles[look]} value={text} />
      ))}
    </Text>
  );
}
