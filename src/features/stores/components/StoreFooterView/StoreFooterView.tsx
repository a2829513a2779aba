/*
 * Reuses the store header as a centred column, with its own styles placed before the caller's so
 * that the caller's value wins where both set one.
 */
import { StoreHeaderView, type StoreHeaderViewProps } from '@/features/stores/components/StoreHeaderView';

import { styles } from './styles';

/** A question with a link below it. */
export function StoreFooterView({ textContainer, titleTextStyle, subTitleTextStyle, ...others }: StoreHeaderViewProps) {
  return (
    <StoreHeaderView
      {...others}
      textContainer={[styles.column, textContainer]}
      titleTextStyle={[styles.title, titleTextStyle]}
      subTitleTextStyle={[styles.link, subTitleTextStyle]}
    />
  );
}
