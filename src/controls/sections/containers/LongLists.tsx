/*
 * Shows the button that leads back to the top in three kinds of scrolling content: a long flat
 * list, a scroll view and a list with sections. The first two are given the button through props,
 * while `Sections` has to connect list and button by itself.
 */
import { useRef } from 'react';
import { SectionList, View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { ScrollToTop } from '@/components/molecules/ScrollToTop';
import { PagingFlatList } from '@/components/organisms/PagingFlatList';
import { ScrollView } from '@/components/organisms/ScrollView';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { styles } from '@/controls/sections/styles';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';

/**
 * The names run from "Product 1" to "Product 500". They also serve as keys, so they must stay
 * different from each other.
 */
const products = Array.from({ length: 500 }, (_, index) => `Product ${index + 1}`);
/**
 * Each month repeats the same 20 products. That is no clash, since `SectionList` tells rows apart
 * by section as well.
 */
const months = ['March', 'April', 'May'].map(title => ({ title, data: products.slice(0, 20) }));

/**
 * Takes its text as `item`, the way a list calls `renderItem`, so it works there and as an element
 * in the scroll view.
 */
const Row = ({ item }: { item: string }) => <Text style={styles.listRow}>{item}</Text>;

/**
 * The ref lets the button reach the list, and `onScroll` keeps `lastOffset` up to date for it.
 * Without either one the button would lack the list to move or the position to judge by.
 */
function Sections() {
  const list = useRef<SectionList<string, { title: string }>>(null);
  const { lastOffset, onScroll } = useLastOffset();
  return (
    <>
      <SectionList
        ref={list}
        sections={months}
        renderItem={Row}
        renderSectionHeader={({ section }) => <Text style={[styles.listRow, styles.bold]}>{section.title}</Text>}
        onScroll={onScroll}
      />
      <ScrollToTop isSectionList scrollRef={list} lastOffset={lastOffset} position="left" />
    </>
  );
}

/**
 * The scroll view gets 40 rows rather than 500 because its children are all created at once.
 */
export default function LongLists() {
  return (
    <InMarket>
      <View style={styles.spaced}>
        <Example name="500 rows; the button shows further down">
          <View style={styles.listFrame}>
            <PagingFlatList
              data={products}
              renderItem={Row}
              keyExtractor={name => name}
              ListHeaderComponent={<Text style={[styles.listRow, styles.bold]}>All products</Text>}
              scrollToTop={{ enabled: true }}
              testID="long_list"
            />
          </View>
        </Example>
        <Example name="Scroll view with the button in the middle">
          <View style={styles.listFrame}>
            <ScrollView showsScrollToTopButton scrollToTopPosition="center" testID="long_scroll_view">
              {products.slice(0, 40).map(name => (
                <Row key={name} item={name} />
              ))}
            </ScrollView>
          </View>
        </Example>
        <Example name="Sections, with the button on the left">
          <View style={styles.listFrame}>
            <Sections />
          </View>
        </Example>
      </View>
    </InMarket>
  );
}
