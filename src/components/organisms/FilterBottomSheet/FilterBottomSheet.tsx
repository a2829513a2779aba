/*
 * Lets the user pick from a list of filters on a draft that the owner doesn't see. The list is
 * copied when the sheet opens or closes, each tap runs the owner's rule on the draft, and the
 * footer hands out a copy of the result. Changing `visible` changes the key of `Choices`, which
 * mounts it anew and so throws the draft away.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { FilterFooter } from '@/components/molecules/FilterFooter';
import { FilterSheet } from '@/components/organisms/FilterSheet';
import { clearFilterArray } from '@/filters/filterSelection';
import type { FilterOption } from '@/filters/filterTypes';
import { RemoveReference } from '@/utils/lists';

import { RadioRows } from './RadioRows';
import { styles } from './styles';

export interface FilterBottomSheetProps {
  visible: boolean;
  title?: string;
  /**
   * Read only when `Choices` mounts. A list that changes while the sheet is open is not picked up
   * until `visible` changes.
   */
  filterOptionArr: FilterOption[];
  /** Gives the list as it is after a tap on the option of that type. */
  applyFilterLogic: (list: FilterOption[], filterType: FilterOption['filterType']) => FilterOption[];
  /**
   * Gets the whole list, chosen or not, as a copy. The clear button calls it too, with nothing
   * selected.
   */
  onShowResultAction: (list: FilterOption[]) => void;
  /**
   * Called by the sheet's own closing and by both footer buttons. The owner must then turn
   * `visible` to false, since the sheet can't hide itself.
   */
  onCloseFilerAction: () => void;
  showButtonTitle?: string;
  clearButtonTitle?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  clearButtonStyle?: StyleProp<TextStyle>;
}

/** A sheet with one list of filters. The owner hears of a choice only with the results. */
export function FilterBottomSheet(props: FilterBottomSheetProps) {
  return (
    <FilterSheet visible={props.visible} title={props.title} onClose={props.onCloseFilerAction}>
      <Choices key={String(props.visible)} {...props} />
    </FilterSheet>
  );
}

/**
 * The rule gets the draft itself and must return a new array: React skips the render when the
 * state is set to the same one.
 */
function Choices({ onShowResultAction, onCloseFilerAction, ...props }: FilterBottomSheetProps) {
  // A deep copy, because the owner's rule may change the options themselves.
  const [options, setOptions] = useState(() => RemoveReference(props.filterOptionArr));
  // Both buttons are disabled without a choice, so an empty selection can reach the owner only
  // through clearing.
  const hasNoChoice = !options.some(option => option.isSelected);
  return (
    <>
      <RadioRows
        options={options}
        onChoose={({ filterType }) => setOptions(props.applyFilterLogic(options, filterType))}
        style={styles.rows}
      />
      <FilterFooter
        clearButtonTitle={props.clearButtonTitle}
        showButtonTitle={props.showButtonTitle}
        btnClearDisabled={hasNoChoice}
        btnSubmitDisabled={hasNoChoice}
        handleClearAllClick={() => {
          // The draft itself isn't cleared here. The old choice stays on show until the owner
          // closes the sheet and the key changes.
          onShowResultAction(clearFilterArray(RemoveReference(options)));
          onCloseFilerAction();
        }}
        handleShowResultsClick={() => {
          // The owner gets a copy, so changing what it received can't alter the draft still on
          // screen.
          onCloseFilerAction();
          onShowResultAction(RemoveReference(options));
        }}
        btnStyle={props.buttonStyle}
        clearButtonStyle={props.clearButtonStyle}
        testID="filterBottomSheet_Footer"
      />
    </>
  );
}
