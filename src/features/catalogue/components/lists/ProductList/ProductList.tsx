/*
 * Renders products as cards in a paging list, between a header from the caller and a footer with
 * the privacy policy. One flag, worked out from the discounts and the permission, decides both the
 * banner in that footer and the hasFooter of the cards, so the two go together. The constants
 * outside the component and the memoised card renderer keep their identity between renders, which
 * spares the list needless work.
 */
import type { ListRenderItem } from '@shopify/flash-list';
import { type ReactElement, useCallback } from 'react';

import { identified } from '@/components/atoms/identified';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { PagingFlatList } from '@/components/organisms/PagingFlatList';
import { useLanguage } from '@/content/useLanguage';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { ProductInfoCard } from '@/features/catalogue/components/cards/ProductInfoCard';
import { ContractualDiscountBanner } from '@/features/catalogue/components/lists/ContractualDiscountBanner';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { OrderProduct } from '@/pricing/products/types';

import { styles } from './styles';

interface ProductListProps {
  products: readonly OrderProduct[];
  permission?: string | null;
  /**
   * Has no effect for a browse-only permission.
   */
  hasContractualDiscounts?: boolean;
  /** The phrase of the search that found them. */
  foundBy?: string;
  header: ReactElement | null;
  /**
   * Takes the place of the cards when there are no products.
   */
  empty?: ReactElement;
  testID?: string;
}

/**
 * List keys must be unique text; by id, a card keeps its identity when sorting moves it.
 */
const idOf = ({ id }: OrderProduct) => String(id);
const scrollToTop = { enabled: true, style: styles.toTop };
// Sorting must not keep the first product in view by scrolling after it.
const keepsOffset = { disabled: true };

/** The cards of a page of the catalogue. */
export function ProductList({
  products,
  permission,
  hasContractualDiscounts = false,
  foundBy,
  header,
  empty,
  testID = 'vw_flatlist_product_catalogue',
}: ProductListProps) {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const hasBanner = hasContractualDiscounts && !isBrowseOnly(permission);

  // The dependencies must name everything a card reads besides its item and index. Growing from 5
  // to 6 products changes products.length and so the renderer: index 4 goes from a dataLength of 5
  // to undefined, and index 5 gets 6.
  const renderItem: ListRenderItem<OrderProduct> = useCallback(
    ({ item, index }) => (
      <ProductInfoCard
        data={item}
        index={index}
        // Only the last card needs it: the others stay as they are when the list grows or shrinks.
        dataLength={index === products.length - 1 ? products.length : undefined}
        testID={item.id}
        translate={texts}
        currentLanguageCode={currentLanguageCode}
        permission={permission}
        hasFooter={hasBanner}
      />
    ),
    [products.length, texts, currentLanguageCode, permission, hasBanner],
  );

  return (
    <PagingFlatList
      {...identified(testID)}
      data={products}
      foundBy={foundBy}
      keyExtractor={idOf}
      renderItem={renderItem}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      ListFooterComponent={
        <>
          {hasBanner && <ContractualDiscountBanner translate={texts} />}
          <PrivacyPolicyFooter footerContainerStyle={styles.privacy} />
        </>
      }
      maintainVisibleContentPosition={keepsOffset}
      keyboardShouldPersistTaps="handled"
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollToTop={scrollToTop}
    />
  );
}
