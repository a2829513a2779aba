/*
 * Shows a button with the current sort order and a sheet in which another can be picked and
 * applied. Picking an option only reports it to the caller; the two handlers that apply a sort
 * order run when the apply button is pressed. Whether the sheet is open depends on the caller's
 * showSorting.
 */
import { ScrollView, View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { SortingItem } from '@/components/molecules/SortingItem';
import { SortingSelector } from '@/components/molecules/SortingSelector';
import { SortingTitle } from '@/components/molecules/SortingTitle';
import { SortingWrapper } from '@/components/molecules/SortingWrapper';
import { type ProductSortOption, SortOptionAttributes } from '@/features/catalogue/filters/SortOptionAttributes';
import type { Translations } from '@/translations/useTranslation';
import type { SortType } from '@/utils/sortType';

import { styles } from './styles';

interface ProductSortingProps {
  translate: Translations['Translate'];
  /** The label on the button. */
  sortOptionForSelector?: string;
  /** What is marked in the list: a sort type or a position. */
  sortOptionValue: SortType | number;
  /** What is applied. */
  sortOptionValueForSortType: SortType;
  /**
   * The caller must update this, since no press in here closes the sheet by itself.
   */
  showSorting: boolean;
  /** Also on every dismissal of the sheet. */
  onSortingButtonClick(): void;
  /**
   * Gets the whole option, whereas the filter sheet passes on just its sortType.
   */
  handleSortOption(option: ProductSortOption): void;
  /**
   * The close icon is what calls this, with false.
   */
  onCloseSortingContainerWithSetValues(keepsValues: boolean): void;
  handleApplySorting(label: string | undefined, sortType: SortType): void;
  handleProductsSorting(sortType: SortType): void;
}

/** Sorting alone, for a list without filters. The list holds all of its state. */
export function ProductSorting(props: ProductSortingProps) {
  const { translate: texts, sortOptionForSelector: label, sortOptionValueForSortType: sortType } = props;
  // Both handlers get the sort type from the props of the last render, so a picked option has to
  // come back down as sortOptionValueForSortType before it can be applied.
  const apply = () => {
    props.handleApplySorting(label, sortType);
    props.handleProductsSorting(sortType);
  };
  // The options are asked for without a permission, which counts as seeing prices, so all five
  // orders are offered. Title and apply button stand outside the ScrollView and stay in place
  // while the options scroll. The selector and a dismissal call the same handler without an
  // argument, so only showSorting tells the caller which one it was.
  return (
    <>
      <SortingSelector
        title={`${texts.Sort_by}: `}
        selectedSortOption={label}
        onShowSortingContainer={props.onSortingButtonClick}
      />
      <SortingWrapper visible={props.showSorting} onCloseSortingContainer={props.onSortingButtonClick}>
        <View style={styles.panel}>
          <SortingTitle
            title={texts.Sort_by_title}
            closeIcon={<Icon type={Icon.Types.AntDesign} name="close" style={styles.close} />}
            onCloseSortingContainerWithSetValues={() => props.onCloseSortingContainerWithSetValues(false)}
          />
          <ScrollView>
            <SortingItem
              optionArr={SortOptionAttributes(texts).getSortOptionAttributes()}
              sortOptionValue={props.sortOptionValue}
              handleSortOption={props.handleSortOption}
            />
          </ScrollView>
          <View {...identified('sortby_buttons_container')} style={styles.buttons}>
            <ButtonRightArrow
              title={`${texts.Sort_apply} `}
              onPress={apply}
              touchableOpacityTestID="sortby_vw_btn_apply"
            />
          </View>
        </View>
      </SortingWrapper>
    </>
  );
}
