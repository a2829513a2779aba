/*
 * Shows the sub-categories as cards under the suggested-order banner. Two experiments act
 * independently: one picks the hook that supplies the brands, the other the design that draws
 * them. The chosen hook's result passes through BrandsPage as props to either the classic list,
 * grouped by category, or the highlighted page, which puts larger cards for selected
 * sub-categories above all the others. Both designs hand the cards to BrandCards and show NoBrands
 * when there is nothing to list.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { FlatList, View } from 'react-native';

import { H6, SafeView } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { EmptyList, NoFilterResult, PrivacyPolicyFooter } from '@/components/molecules';
import { ScrollView } from '@/components/organisms';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLanguage } from '@/content/useLanguage';
import {
  type Brands,
  useBrowseBrands,
  useBrowseBrandsCategories,
} from '@/features/catalogue/hooks/categories/useBrowseBrands';
import { SuggestedOrderBannerItem } from '@/features/suggestedOrder/components/SuggestedOrderBannerItem';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';
import { textIn } from '@/utils/texts';

import { BrandCards } from './BrandCards';
import { styles } from './styles';

/**
 * Both designs pass on the load state, so that EmptyList can take it into account and not just the
 * absence of entries.
 */
function NoBrands({ loadState }: Pick<Brands, 'loadState'>) {
  const { Translate: texts } = useTranslate();
  return (
    <EmptyList isCompact loadState={loadState}>
      <NoFilterResult noResultTitle={texts.PointsBreakdownView_NoDataFound_Message} />
    </EmptyList>
  );
}

/**
 * The banner and footer belong to the list itself, so they scroll with the categories and remain
 * when the list is empty. They are passed as elements rather than inline functions, which would be
 * new component types at each render and lose their state.
 */
function ClassicBrands({ allCategories, loadState }: Brands) {
  const { currentLanguageCode } = useLanguage();
  return (
    <SafeView style={styles.classic}>
      <FlatList
        {...identified('fl_suggestedOrderBannerItem_container')}
        data={allCategories}
        keyExtractor={({ categoryID }) => categoryID}
        renderItem={({ item }) => (
          <View style={styles.category}>
            <H6 style={styles.categoryName}>{textIn(item.categoryName, currentLanguageCode)}</H6>
            <View style={styles.grid}>
              <BrandCards subCategories={item.subCategories} />
            </View>
          </View>
        )}
        ListHeaderComponent={<SuggestedOrderBannerItem />}
        ListEmptyComponent={<NoBrands loadState={loadState} />}
        ListFooterComponent={<PrivacyPolicyFooter />}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      />
    </SafeView>
  );
}

/**
 * The highlighted entries come from the store while the rest arrive as props, so the two can be
 * out of step during a change of store. A sub-category may appear in both sections without a clash
 * of keys, because each BrandCards has its own list.
 */
function HighlightedBrands({ allCategories, allSubCategories, loadState }: Brands) {
  const entries = useAppSelector(state => state.product.displayHighlightedSubCategories);
  // Without sub-categories the highlighted ones are still the last store's.
  const highlighted = allSubCategories.length > 0 ? entries.map(({ item }) => item) : [];
  // The tinted band and the upper grid depend on there being highlighted entries; the banner does
  // not. Exactly two cards are centred, any other number starts at the edge.
  return (
    <SafeView style={styles.highlighted}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View {...identified('vw_browseBrands_headerSection')} style={highlighted.length > 0 && styles.band}>
          <SuggestedOrderBannerItem />
          {highlighted.length > 0 && (
            <View
              {...identified('vw_browseBrands_highlightedSubCategory_Container')}
              style={[styles.wideGrid, highlighted.length === 2 && styles.centred]}
            >
              <BrandCards isLarge subCategories={highlighted} />
            </View>
          )}
        </View>
        <View {...identified('vw_browseBrands_allSubCategories_Section')} style={styles.wideGrid}>
          <BrandCards isLarge subCategories={allSubCategories} />
        </View>
        {allSubCategories.length === 0 && <NoBrands loadState={loadState} />}
        {allCategories.length === 0 && <PrivacyPolicyFooter />}
      </ScrollView>
    </SafeView>
  );
}

function BrandsPage(brands: Brands) {
  // Read below the component that holds the data hook, so a change of design leaves that hook
  // mounted and its data in place.
  const isHighlighted = useFeatureIsOn(growthBookFeatureFlags.HIGHLIGHTED_SUBCATEGORY_DESIGN);
  return isHighlighted ? <HighlightedBrands {...brands} /> : <ClassicBrands {...brands} />;
}

/**
 * Each source has a component of its own, because a hook may not be called conditionally. When the
 * experiment changes, React unmounts one and mounts the other, so the hooks never change order
 * within a component and only the chosen source runs.
 */
const BrandsOfProducts = () => <BrandsPage {...useBrowseBrands()} />;
const BrandsOfService = () => <BrandsPage {...useBrowseBrandsCategories()} />;

/** The way into the catalogue by category and brand. The experiment can change while it is open. */
export function BrowseBrands() {
  return useFeatureIsOn(growthBookFeatureFlags.EnableProductsBff) ? <BrandsOfService /> : <BrandsOfProducts />;
}
