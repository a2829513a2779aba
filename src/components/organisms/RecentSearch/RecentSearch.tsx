import type { ComponentType, ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { identified } from '@/components/atoms/identified';
import { Title } from '@/components/atoms/Title';
import { useStableHandler } from '@/hooks/useStableHandler';
import { color } from '@/theme';

import { styles } from './styles';

interface RecentSearchProps {
  searchTitle?: string;
  clearButtonTitle?: string;
  /** Newest first. */
  recentSearchResult?: readonly string[] | null;
  getSearchedProductsList: (term: string, languageCode?: string) => void;
  /** The owner hands the term on to its search bar. */
  getRecentSearchedText: (term: string) => void;
  currentLanguageCode?: string;
  clearRecentSearchResult: () => void;
  /** That of `useGlobal`. */
  UseMemoFlatListRenderItem: ComponentType<{ item: string; children: ReactElement }>;
  /** The page's colour: the rows pass below the title. */
  ground?: string;
}

/** The last search terms; a tap searches one again. */
export function RecentSearch(props: RecentSearchProps) {
  const { recentSearchResult: terms, UseMemoFlatListRenderItem: Row, ground = color._Dull_Grey } = props;

  // A row is drawn once for its term, and must not go on searching with what the owner had then.
  const take = useStableHandler((term: string) => {
    props.getRecentSearchedText(term);
    props.getSearchedProductsList(term, props.currentLanguageCode);
  });

  if (!terms?.length) return null;
  return (
    <FlatList
      testID="vw_flatlist_product_catalogue"
      accessibilityLabel="vw_flatlist_product_catalogue"
      data={terms}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      stickyHeaderIndices={[0]}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <View {...identified('vw_list_header_component')} style={[styles.header, { backgroundColor: ground }]}>
          <Title title={props.searchTitle} style={styles.titleBox} textStyle={styles.title} />
          <Button
            isTextButton
            title={props.clearButtonTitle}
            onPress={() => props.clearRecentSearchResult()}
            textStyle={styles.clear}
            testID="vw_btn_clear_search_button"
          />
        </View>
      }
      renderItem={({ item }) => (
        <Row item={item}>
          <Button
            title={item}
            onPress={() => take(item)}
            style={styles.row}
            textStyle={styles.term}
            testID={`recent_search_item_${item}`}
          />
        </Row>
      )}
    />
  );
}
