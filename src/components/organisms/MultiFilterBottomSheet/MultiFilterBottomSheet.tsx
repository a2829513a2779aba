/*
 * Draws the filter sheet from top to bottom: chips for what is selected, a scrolling list of
 * groups that fold, and a footer with the clear and show buttons. All of it comes from
 * `filterArray`. A tap on a chip and a change inside a group both end in `updateFilterArray`, and
 * the new array that the owner passes back redraws chips and groups together. Folding, clearing,
 * showing results and closing have callbacks of their own.
 */
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { Accordion } from '@/components/atoms/Accordion';
import { Chip } from '@/components/atoms/Chip';
import { FilterFooter } from '@/components/molecules/FilterFooter';
import { FilterSheet } from '@/components/organisms/FilterSheet';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { FilterGroup, FilterUpdate } from '@/filters/filterTypes';

import { chipsOf } from './chips';
import { GroupBody, type GroupLook } from './GroupBody';
import { styles } from './styles';

/**
 * Extends `GroupLook` because the props are spread into each `GroupBody`, which takes the texts
 * and option styles from them.
 */
interface MultiFilterBottomSheetProps extends GroupLook {
  visible: boolean;
  title?: string;
  /**
   * A group is identified by its position here, in updates, keys and test ids, so a group that
   * isn't offered should stay in the array with `enabled` false instead of being taken out.
   */
  filterArray: readonly FilterGroup[];
  updateFilterArray: (update: FilterUpdate) => void;
  /**
   * Gets the position in `filterArray`, counting the groups that aren't drawn.
   */
  onToggleExpand: (index: number) => void;
  onClearAll: () => void;
  onShowResult: () => void;
  /** The cross, a tap beside the sheet, the system's back, or the app going to the background. */
  onCloseFilterModal: () => void;
  showButtonTitle?: string;
  clearButtonTitle?: string;
  isSubmitDisabled?: boolean;
  isClearDisabled?: boolean;
  /** Of each group's header. */
  seperatorStyle?: StyleProp<ViewStyle>;
  /** Of each group. */
  filterContentStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Where a list is sorted and filtered. It draws the groups and reports every change; the owner holds them. */
export function MultiFilterBottomSheet(props: MultiFilterBottomSheetProps) {
  const { filterArray, updateFilterArray } = props;
  const { isNotVisibleChipNotSelected } = useLocalFeatureFlag();
  // Works on the whole array, so `index` stays the real position and each chip's `removal` points
  // at the right group. With the flag on, a group whose `selected` is -1 gives no chips; an
  // undefined `selected` is not caught by that test. Groups that aren't enabled are not filtered
  // out here.
  const chips = filterArray.flatMap((group, index) =>
    isNotVisibleChipNotSelected && group.selected === -1 ? [] : chipsOf(group, index),
  );

  // A chip without a close icon is also disabled, so it can't send its `removal`. A group's header
  // goes away only when check boxes are the sole entry in the array, hidden groups included.
  return (
    <FilterSheet visible={props.visible} title={props.title} onClose={props.onCloseFilterModal} style={styles.panel}>
      <View testID="vw_filterTagInline" style={styles.chips}>
        {chips.map(({ label, value, closeIcon, removal }) => (
          <Chip
            key={`${removal.index} ${removal.item?.id}`}
            title={label}
            value={value}
            closeIcon={closeIcon}
            disabled={!closeIcon}
            onPress={() => updateFilterArray(removal)}
            style={styles.chip}
            titleStyle={styles.chipText}
            valueStyle={styles.chipText}
          />
        ))}
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.groups}>
        {filterArray.map(
          (group, index) =>
            group.enabled && (
              <Accordion
                // biome-ignore lint/suspicious/noArrayIndexKey: a group is known by its position.
                key={index}
                title={group.title}
                showListState={group.expanded}
                toggleExpand={() => props.onToggleExpand(index)}
                removeHeader={group.type === 'checkbox' && filterArray.length === 1}
                containerStyle={[styles.group, props.filterContentStyle]}
                questionRow={[styles.header, props.seperatorStyle]}
                titleStyle={styles.title}
                testID={`accordion_${index}`}
                Children={
                  <GroupBody
                    {...props}
                    group={group}
                    report={change => updateFilterArray({ index, type: group.type, ...change })}
                  />
                }
              />
            ),
        )}
      </ScrollView>
      <FilterFooter
        clearButtonTitle={props.clearButtonTitle}
        showButtonTitle={props.showButtonTitle}
        btnClearDisabled={props.isClearDisabled}
        btnSubmitDisabled={props.isSubmitDisabled}
        handleClearAllClick={props.onClearAll}
        handleShowResultsClick={props.onShowResult}
        btnStyle={props.buttonStyle}
        testID="filterBottomSheet_Footer"
      />
    </FilterSheet>
  );
}
