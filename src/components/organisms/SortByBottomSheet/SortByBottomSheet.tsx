import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { WavyBorder } from '@/components/atoms/WavyBorder';
import { CloseIcon } from '@/components/molecules/FilterTitle/CloseIcon';
import { FilterWrapper } from '@/components/molecules/FilterWrapper';
import { SortingItem } from '@/components/molecules/SortingItem';
import { SortingTitle } from '@/components/molecules/SortingTitle';
import type { SortOption } from '@/filters/filterTypes';

import { styles } from './styles';

interface SortByBottomSheetProps {
  visible: boolean;
  title?: string;
  optionArr: readonly SortOption[];
  /** The chosen option's `sortType`, or its position. */
  defaultSelectedOption?: string | number;
  handleSelectOption: (option: SortOption) => void;
  onCloseSortAction: () => void;
  titleTextStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
}

/** A sheet of sort orders. A choice does not close it. */
export function SortByBottomSheet({ visible, title, onCloseSortAction: close, ...list }: SortByBottomSheetProps) {
  return (
    <FilterWrapper
      visible={visible}
      onCloseFilterContainer={close}
      wrapperContainerStyle={styles.panel}
      testID="vw_filter_wrapper_sort"
    >
      <SortingTitle title={title} closeIcon={<CloseIcon />} onCloseSortingContainerWithSetValues={close} />
      <WavyBorder style={styles.border} />
      <SortingItem
        {...list}
        sortOptionValue={list.defaultSelectedOption}
        handleSortOption={list.handleSelectOption}
        titleStyle={list.titleTextStyle}
      />
    </FilterWrapper>
  );
}
