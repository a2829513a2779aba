/*
 * Holds the layout of the carousel and its pages, and the looks that a page spreads onto its
 * cards. The looks are found by design first and by selection second. A selected look starts from
 * the plain one of its design and adds colours, a font and, in the old design, a shadow.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The selector's minimum height holds the place while the loader stands centred in it. In swap,
 * column-reverse stacks the button's children from the bottom up.
 */
export const styles = StyleSheet.create({
  selector: { minHeight: share(32), marginTop: share(3), justifyContent: 'center' },
  page: { flexDirection: 'row', columnGap: share(2), paddingHorizontal: share(1), paddingTop: share(1) },
  dots: { paddingVertical: share(1) },
  activeDot: { backgroundColor: theme.PRIMARY_COLOR },
  inactiveDot: { backgroundColor: theme.INPUT_BORDER_COLOR },
  swap: {
    flexDirection: 'column-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    width: share(29),
    height: share(23),
    paddingHorizontal: share(1),
    borderRadius: share(3),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  swapTitle: { fontFamily: SourceSansProSemiBold, textAlign: 'center', color: theme.SECONDARY_COLOR },
});

const newCard = { wrapperStyle: { width: share(26) }, imageContainerStyle: { width: share(24) } };
/**
 * The limits cap the sizes that BrandCard sets itself: its old column is share(32) high, so
 * share(26) applies and the card inside gets 90% of that. The picture's share(19) replaces the
 * card's own share(22).
 */
const oldCard = {
  wrapperStyle: { maxWidth: share(28), maxHeight: share(26) },
  imageContainerStyle: { height: share(19) },
};

/**
 * The keys inside a look are BrandCard's style props, so they must keep its names. Each design
 * uses only those that the card reads in that design.
 */
export const cardLooks = {
  new: {
    plain: newCard,
    selected: {
      ...newCard,
      innerContainerStyle: { backgroundColor: theme.PRIMARY_COLOR },
      titleStyle: { fontFamily: SourceSansProSemiBold, color: theme.SECONDARY_COLOR },
    },
  },
  old: {
    plain: oldCard,
    selected: {
      ...oldCard,
      containerStyle: { borderColor: theme.PRIMARY_COLOR, boxShadow: `0 1px 4px ${theme.SHADOW_COLOR}` },
      textContainerStyle: { borderTopColor: theme.PRIMARY_COLOR, backgroundColor: color._E5F1FB },
      titleStyle: { fontFamily: SourceSansProSemiBold, color: theme.PRIMARY_COLOR },
    },
  },
};
