/*
 * Shows the subcategory picker over two pages and the switch between beverages and snacks. Both
 * are controlled from here: a selected id goes to the picker, and one boolean goes to the switch.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { InMarket } from '@/controls/InMarket';
import { styles } from '@/controls/styles';
import { CategoryTypes } from '@/features/catalogue/components/categories/CategoryTypes';
import { SubCategoryContainer } from '@/features/catalogue/components/categories/SubCategoryContainer';
import type { Id } from '@/pricing/products/types';

/**
 * The name doubles as the id, which is why the initial selection can be written as 'Dips'; that
 * entry stands on the second page.
 */
const named = (name: string) => ({ subCategoryId: name, subCategoryName: { en: name } });
/**
 * Unlike the named entries it has a numeric id, a plain string for its name and an image.
 */
const swap = { subCategoryId: 3, subCategoryName: 'Swap to beverages', subCategoryImageUrl: 'BEVERAGE' };
const pages = [
  [named('Crisps'), named('Nuts and dried fruit'), named('Popcorn')],
  [named('Crackers'), named('Dips'), swap],
];

export default function CatalogueChoices() {
  const [selected, setSelected] = useState<Id>('Dips');
  // The snacks side gets the negation, so exactly one of the two is enabled.
  const [isBeverages, setBeverages] = useState(true);
  return (
    <InMarket>
      <View style={styles.wholeWidth}>
        <SubCategoryContainer
          allSubCategories={pages}
          selectedSubCategoryId={selected}
          fetchSelectedBrandProducts={setSelected}
          currentLanguageCode="en"
        />
        <CategoryTypes
          titleFirst="Beverages"
          titleSecond="Snacks"
          enableBeverages={isBeverages}
          enableSnacks={!isBeverages}
          onBeveragesClick={() => setBeverages(true)}
          onSnacksClick={() => setBeverages(false)}
        />
      </View>
    </InMarket>
  );
}
