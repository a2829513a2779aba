import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

import { ProductDisplayCountCard } from '@/components/atoms/ProductDisplayCountCard';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { FilterSelector } from '@/components/molecules/FilterSelector';
import type { Texts } from '@/filters/filterTypes';

import { styles } from './styles';

interface FilterHeaderProps {
  /** None when the list could not be loaded: a filter that failed can be changed. */
  resultCounts: number | undefined;
  resultText?: string;
  translate: Texts<'OrderHistory_Filter_button'>;
  badgeCount?: number | null;
  onFilterButtonClick: (show: boolean) => void;
  /** True leaves the count and the button out, as over an empty list. */
  showFilterOption?: boolean;
  showWavyBorder?: boolean;
  wavyBorder?: StyleProp<ImageStyle>;
  filterTestID?: string;
  style?: StyleProp<ViewStyle>;
}

/** The line above a list: how long it is, and the button that opens its filter sheet. */
export function FilterHeader({
  resultCounts,
  resultText,
  translate,
  badgeCount,
  onFilterButtonClick,
  showFilterOption = false,
  showWavyBorder = true,
  wavyBorder,
  filterTestID = 'vw_rewards_FilterSort_container',
  style,
}: FilterHeaderProps) {
  return (
    <View style={style}>
      {!showFilterOption && (
        <View testID="vw_subCategoryInfoContainer" style={styles.row}>
          {resultCounts === undefined ? (
            <View />
          ) : (
            <ProductDisplayCountCard
              productsCount={resultCounts}
              resultText={resultText}
              containerStyle={styles.count}
              testID="organisms_product_display_count_card_component"
            />
          )}
          <View testID={filterTestID}>
            <FilterSelector
              title={translate.OrderHistory_Filter_button}
              badgeCount={Math.max(badgeCount ?? 0, 0)}
              onShowFilterContainer={() => onFilterButtonClick(true)}
            />
          </View>
        </View>
      )}
      {showWavyBorder && (
        <View testID="vw_rewards_catalogue_wavy_border" style={styles.borderBox}>
          <WavyBorder style={[styles.border, wavyBorder]} />
        </View>
      )}
    </View>
  );
}
