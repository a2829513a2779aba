/*
 * Sets the number of products shown beside the filter button and draws a wavy line below the pair.
 * It takes out the count and the test ids and hands the remaining props to the filter as they are,
 * so a new filter prop gets there without a change here.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { ProductDisplayCountCard } from '@/components/atoms/ProductDisplayCountCard';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { ProductFilter } from '@/features/catalogue/components/lists/ProductFilter';
import type { ProductFilterProps } from '@/features/catalogue/components/lists/ProductFilter/useProductFilter';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

/**
 * The two counts are independent: shownCount feeds the label in the row, while the inherited
 * productsCount feeds the show button inside the sheet.
 */
interface ProductListBarProps extends ProductFilterProps {
  /** How many products the list shows. */
  shownCount: number;
  countTestID?: string;
  filterTestID?: string;
}

/** The count and the filter above a list of products, with the wavy line under them. */
export function ProductListBar({
  shownCount,
  countTestID = 'organisms_product_display_count_card_component',
  filterTestID = 'vw_productFilterSort_container',
  ...filter
}: ProductListBarProps) {
  const { Translate: texts } = useTranslate();
  return (
    <>
      <View {...identified('vw_subCategoryInfoContainer')} style={styles.row}>
        <ProductDisplayCountCard
          productsCount={shownCount}
          resultText={texts.OrderView_product_catalogue_products}
          testID={countTestID}
        />
        <View {...identified(filterTestID)}>
          <ProductFilter {...filter} />
        </View>
      </View>
      <View {...identified('vw_wavy_border_container')} style={styles.borderBox}>
        <WavyBorder style={styles.border} />
      </View>
    </>
  );
}
