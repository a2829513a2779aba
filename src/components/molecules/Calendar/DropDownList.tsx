/*
 * Shows a scrolling column of radio buttons and, shortly after it appears, moves the chosen entry
 * to the middle. Rows are named by their index in both directions: `selected` comes in as one and
 * `onPress` hands one back.
 */
import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';

import { RadioButton } from '@/components/atoms/RadioButton';

import { entryHeight, rowsOfHeight, styles } from './styles';

interface EntriesProps {
  data: readonly (string | number)[];
  /**
   * An index into `data`, not an entry. One outside the list, such as -1, marks no row.
   */
  selected: number;
  onPress: (index: number) => void;
}

/** By then the list has its size. */
const scrollAfter = 500;

function Entries({ data, selected, onPress }: EntriesProps) {
  const list = useRef<FlatList<string | number>>(null);
  // `scrollToIndex` throws for an index out of range, so with 12 entries only 0 to 11 may reach
  // it.
  const isListed = selected >= 0 && selected < data.length;
  useEffect(() => {
    if (!isListed) return;
    const timer = setTimeout(() => list.current?.scrollToIndex({ index: selected, viewPosition: 0.5 }), scrollAfter);
    return () => clearTimeout(timer);
  }, [selected, isListed]);

  // Fixed row heights let the list jump to a row it hasn't drawn yet, such as index 40 when 12 are
  // rendered at first.
  return (
    <FlatList
      ref={list}
      data={data}
      keyExtractor={String}
      getItemLayout={rowsOfHeight(entryHeight)}
      initialNumToRender={12}
      bounces={false}
      showsVerticalScrollIndicator={false}
      renderItem={({ item, index }) => (
        <RadioButton
          value={index === selected}
          title={String(item)}
          onPress={() => onPress(index)}
          containerStyle={styles.entry}
          textContainerStyle={styles.entryText}
          testID={`radioButton_${item}`}
        />
      )}
    />
  );
}

/** The months or the years to choose from; it brings the chosen one into its middle. */
export function DropDownList({ visible, ...entries }: EntriesProps & { visible: boolean }) {
  // Unmounting on close drops a pending timer and makes each opening scroll anew.
  return visible ? <Entries {...entries} /> : null;
}
