/*
 * Draws the inside of one filter group, choosing the control by the group's type. It keeps no
 * state: what is selected comes from `group`, and each change leaves through `report` for the
 * owner to apply. A choice is reported as `item` and a custom date range as three date fields, so
 * the receiver can tell them apart by what is present.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { FilterItemRow } from '@/components/molecules/FilterItemRow';
import { SettingNotificationCard } from '@/components/molecules/SettingNotificationCard';
import { SortingItem } from '@/components/molecules/SortingItem';
import { DateFilter, type DateFilterProps } from '@/components/organisms/DateFilter/DateFilter';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { FilterGroup, FilterUpdate } from '@/filters/filterTypes';

import { styles } from './styles';

export interface GroupLook {
  /** The texts of a calendar group. */
  translate?: DateFilterProps['calendarTranslation'];
  /** These three are of the options of a radio group. */
  titleStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
}

interface GroupBodyProps extends GroupLook {
  group: FilterGroup;
  /**
   * Index and type are left out because the sheet adds them, knowing the group's position.
   */
  report: (change: Omit<FilterUpdate, 'index' | 'type'>) => void;
}

/**
 * `look` collects the remaining props; only its three style fields are used here.
 */
export function GroupBody({ group, report, translate = {}, ...look }: GroupBodyProps) {
  const { isIncreaseLineHeightForText } = useLocalFeatureFlag();

  switch (group.type) {
    // Without a selection the value passed is -1, which is no position in the list. `??` keeps a
    // selected 0, the first option. The caller's `titleStyle` is dropped for a group with
    // `boldTitle`.
    case 'radio':
      return (
        <SortingItem
          optionArr={group.list}
          sortOptionValue={group.selected ?? -1}
          handleSortOption={item => report({ item })}
          listContainerStyle={styles.option}
          titleStyle={[
            isIncreaseLineHeightForText ? styles.highLine : styles.line,
            !group.boldTitle && look.titleStyle,
          ]}
          textContainerStyle={look.textContainerStyle}
          separatorStyle={[styles.optionSeparator, look.separatorStyle]}
        />
      );
    // The radio callback gives a position, so it is turned into the list's item before it is
    // reported.
    case 'calendar':
      return (
        <DateFilter
          filterOptionArr={group.list}
          selectedIndex={group.selected}
          startDate={group.startDate}
          endDate={group.endDate}
          periodCal={group.period}
          calendarTranslation={translate}
          onPressRadio={position => report({ item: group.list[position] })}
          onApplyDateFilter={(startDate, endDate, period) => report({ startDate, endDate, period })}
        />
      );
    case 'checkbox':
      return group.list.map(item => (
        <FilterItemRow key={item.id} item={item} handleCheckBoxClick={() => report({ item })} />
      ));
    // The test id carries the state and changes with each turn: `vw_Stock_switch_btn_off` becomes
    // `vw_Stock_switch_btn_on`.
    case 'switchButton':
      return group.list.map(item => (
        <SettingNotificationCard
          key={item.id}
          title={item.title}
          description={item.desc}
          isSwitchEnabled={item.isSelected}
          onPress={() => report({ item })}
          testID={`vw_${item.title ?? ''}_switch_btn_${item.isSelected ? 'on' : 'off'}`}
        />
      ));
  }
}
