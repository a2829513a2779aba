/*
 * Draws a tinted strip in which one kind picks the background, the picture and the text style
 * together. The other props are spread last onto the description, so a caller can replace any of
 * those defaults.
 */
import type { ComponentProps } from 'react';

import { PromotionTagWrapper } from '@/components/atoms/PromotionTagWrapper';
import { SystemInfoDescription } from '@/components/molecules/SystemInfoDescription';
import { images } from '@/resources/images';

import { styles } from './styles';

/**
 * These keys are the allowed kinds, and each needs a style of the same name.
 */
const pictures = { discount: images.discountIcon, points: images.pointsEarnedIcon, delivery: images.circleInfoIcon };

/** A tinted notice about the order. */
export function CheckoutTag({
  kind,
  style,
  ...notice
}: ComponentProps<typeof SystemInfoDescription> & { kind: keyof typeof pictures }) {
  // The caller's style comes last in the list and so wins over the tint.
  return (
    <PromotionTagWrapper style={[styles.tag, styles[kind], style]}>
      <SystemInfoDescription
        source={pictures[kind]}
        isSourceVisible
        imageStyle={kind === 'delivery' ? styles.smallPicture : styles.picture}
        textStyle={kind === 'points' && !notice.ClubLoyalty_Program ? styles.pointsText : styles.text}
        {...notice}
      />
    </PromotionTagWrapper>
  );
}
