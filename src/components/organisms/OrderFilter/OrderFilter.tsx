import { useState } from 'react';
import { View } from 'react-native';

import { Chip } from '@/components/atoms/Chip';
import { FilterFooter } from '@/components/molecules/FilterFooter';
import { FilterSection } from '@/components/molecules/FilterItem';
import { SortingItem } from '@/components/molecules/SortingItem';
import type { FilterBottomSheetProps } from '@/components/organisms/FilterBottomSheet/FilterBottomSheet';
import { RadioRows } from '@/components/organisms/FilterBottomSheet/RadioRows';
import { FilterSheet } from '@/components/organisms/FilterSheet';
import { MatchPermissionRoles } from '@/config/codes/permissionRoles';
import { permissions } from '@/config/constants/stores';
import type { FilterOption, SortOption } from '@/filters/filterTypes';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { RemoveReference } from '@/utils/lists';

import { styles } from './styles';

interface OrderFilterProps extends Omit<FilterBottomSheetProps, 'onShowResultAction'> {
  optionArr: SortOption[];
  /** What the radio mark follows: a `sortType`, or a position. */
  selectedSort?: string | number;
  /** These two are what the chips start with. */
  selectedSortType?: SortOption;
  selectedOrderType?: FilterOption;
  user_permission?: string | null;
  applySortLogic: (list: SortOption[], sortType: SortOption['sortType']) => SortOption[];
  onShowResultAction: (sortList: SortOption[], orderTypeList: FilterOption[]) => void;
  onClearAll: () => void;
  disableButtons: { clearAll: boolean; showResults: boolean };
}

/** A sheet with the sort orders and the order types. A store that only collects points has no order types. */
export function OrderFilter(props: OrderFilterProps) {
  return (
    <FilterSheet visible={props.visible} title={props.title} onClose={props.onCloseFilerAction}>
      <Choices key={String(props.visible)} {...props} />
    </FilterSheet>
  );
}

function Choices(props: OrderFilterProps) {
  const { Translate: texts } = useTranslate();
  const [sorts, setSorts] = useState(() => RemoveReference(props.optionArr));
  const [types, setTypes] = useState(() => RemoveReference(props.filterOptionArr));
  const [sort, setSort] = useState(props.selectedSortType);
  const [type, setType] = useState(props.selectedOrderType);
  const hasTypes = !MatchPermissionRoles([permissions.CE], props.user_permission);

  const chooseSort = (option: SortOption) => {
    setSorts(props.applySortLogic(sorts, option.sortType));
    setSort(option);
  };
  const chooseType = (option: FilterOption | undefined) => {
    setTypes(props.applyFilterLogic(types, option?.filterType));
    setType(option);
  };

  return (
    <>
      <View style={styles.chips}>
        {!!sort?.chipLabel && <Chip title={`${texts.Sorted_by}: `} value={sort.chipLabel} closeIcon={false} disabled />}
        {hasTypes && !!type?.title && (
          <Chip title={type.title} onPress={() => chooseType(props.filterOptionArr.find(({ id }) => id !== type.id))} />
        )}
      </View>
      <FilterSection title={texts.Sort_by}>
        <SortingItem
          optionArr={props.optionArr}
          sortOptionValue={props.selectedSort}
          handleSortOption={chooseSort}
          listContainerStyle={styles.flush}
          separatorStyle={styles.flush}
        />
      </FilterSection>
      {hasTypes && (
        <FilterSection title={texts.OrderHistory_order_type} lastChild>
          <RadioRows options={types} onChoose={chooseType} />
        </FilterSection>
      )}
      <FilterFooter
        clearButtonTitle={hasTypes ? props.clearButtonTitle : undefined}
        showButtonTitle={props.showButtonTitle}
        btnClearDisabled={props.disableButtons.clearAll}
        btnSubmitDisabled={props.disableButtons.showResults}
        handleClearAllClick={props.onClearAll}
        handleShowResultsClick={() => {
          props.onCloseFilerAction();
          props.onShowResultAction(RemoveReference(sorts), RemoveReference(types));
        }}
        btnStyle={!hasTypes && props.buttonStyle}
        clearButtonStyle={props.clearButtonStyle}
        testID="filterBottomSheet_Footer"
      />
    </>
  );
}
