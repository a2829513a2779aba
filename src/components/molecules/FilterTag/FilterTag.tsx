/*
 * Draws the applied filters and the sort order as a wrapping row of chips, with an optional button
 * that clears them. It keeps no state: a press only calls the owner, and the chips change when a
 * new list comes in. One flag picks between two layouts, and it also changes the ids, whether
 * values are shown and whether the sort chip can be removed.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Chip } from '@/components/atoms/Chip';
import { identified } from '@/components/atoms/identified';
import type { AppliedFilter } from '@/filters/filterTypes';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

interface FilterTagProps<Entry extends AppliedFilter> {
  appliedFilters?: readonly Entry[];
  currentLanguageCode: string;
  handleFilterRemove(parentId: Entry['parentId'], entry: Entry): void;
  /** Without it there is no such button. */
  clearButtonTitle?: string;
  handleClearAllOnSelectedFilter?(): void;
  /** The button stands beside the chips, which show no value and can all be removed. */
  isClearAllInline?: boolean;
  filterTagStyle?: StyleProp<ViewStyle>;
  filterTagChipStyle?: StyleProp<ViewStyle>;
  /** Of the sort chip's title. */
  filterTitleChipStyle?: StyleProp<TextStyle>;
  /**
   * Goes to the chips' values, and also to the title of a chip that can be removed.
   */
  filterValueChipStyle?: StyleProp<TextStyle>;
}

/** What a list is filtered and sorted by, as chips. */
export function FilterTag<Entry extends AppliedFilter>(props: FilterTagProps<Entry>) {
  const { appliedFilters, currentLanguageCode, clearButtonTitle, isClearAllInline: isInline = false } = props;
  // A missing list and an empty one both draw nothing, so the clear button goes with the chips.
  if (!appliedFilters?.length) return null;
  const form = isInline ? 'Inline' : '';

  // Without a title this is false, which React draws as nothing. The inline form still draws the
  // container around it.
  const clearAll = !!clearButtonTitle && (
    <View {...identified(`btn_filterTags_ClearAllBtn${form}`)} style={!isInline && styles.clearAbove}>
      <Button
        isTextButton
        title={clearButtonTitle}
        onPress={() => props.handleClearAllOnSelectedFilter?.()}
        textStyle={styles.clear}
        testID={`btn_filterTagsBtn${form}`}
      />
    </View>
  );
  const chips = (
    <View
      {...identified(`vw_filterTag${form}`)}
      style={[styles.chips, isInline && styles.beside, props.filterTagStyle]}
    >
      {appliedFilters.map(entry => {
        // In the form that isn't inline, the sort chip is locked: no cross, disabled, and with its
        // own title style. Inline, an entry with `isSorting` counts as removable like the others.
        const isFixed = !isInline && !!entry.isSorting;
        // The key joins both ids, so entries with the same id under different parents stay apart.
        return (
          <View key={`${entry.parentId} ${entry.id}`} {...identified(`filter_chip${form}${entry.id ?? ''}`)}>
            <Chip
              isCapitalize
              title={textIn(entry.title, currentLanguageCode)}
              value={isInline ? undefined : textIn(entry.value, currentLanguageCode)}
              closeIcon={!isFixed}
              disabled={isFixed}
              onPress={() => props.handleFilterRemove(entry.parentId, entry)}
              style={props.filterTagChipStyle}
              titleStyle={isFixed ? props.filterTitleChipStyle : props.filterValueChipStyle}
              valueStyle={props.filterValueChipStyle}
            />
          </View>
        );
      })}
    </View>
  );

  return isInline ? (
    <View {...identified('vw_filterTagClearAllContainer')} style={styles.row}>
      {chips}
      <View {...identified('btn_filterTags_ClearAllBtnContainer')}>{clearAll}</View>
    </View>
  ) : (
    <View>
      {clearAll}
      {chips}
    </View>
  );
}
