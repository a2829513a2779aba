import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { EmptyResult } from '@/components/molecules/EmptyResult';
import { RecentSearch } from '@/components/organisms/RecentSearch';
import { AppImagesId } from '@/config/constants/images';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { useGlobal } from '@/hooks/useGlobal';
import { share } from '@/theme';

interface NothingFoundProps {
  searchText: string;
  /** Shows while nothing has been searched yet. */
  invitation: string;
  /** Says that nothing fits, where the products' words don't. */
  miss?: { title: string; subTitle: string };
  pictureStyle?: StyleProp<ViewStyle>;
  /** The page's colour, unless it is the catalogue's grey. */
  ground?: string;
  recentSearchResult: readonly string[];
  getSearchedProductsList: (term: string) => void;
  getRecentSearchedText: (term: string) => void;
  clearRecentSearchResult: () => void;
}

/** What a search screen shows without results: the recent searches, an invitation, or that nothing fits. */
export function NothingFound(search: NothingFoundProps) {
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { UseMemoFlatListRenderItem } = useGlobal();

  if (!search.searchText && search.recentSearchResult.length > 0) {
    return (
      <RecentSearch
        searchTitle={texts.SearchProduct_recent_searches}
        clearButtonTitle={texts.SearchProduct_clear_search}
        recentSearchResult={search.recentSearchResult}
        getSearchedProductsList={search.getSearchedProductsList}
        getRecentSearchedText={search.getRecentSearchedText}
        clearRecentSearchResult={search.clearRecentSearchResult}
        UseMemoFlatListRenderItem={UseMemoFlatListRenderItem}
        ground={search.ground}
      />
    );
  }
  const miss = search.miss ?? {
    title: texts.SearchProduct_noResult_text,
    subTitle: texts.SearchProduct_noResult_subText,
  };
  return (
    <EmptyResult
      imageSource={getAppImagesById(AppImagesId.EmptySearchImage)}
      imageContainerStyle={search.pictureStyle ?? styles.picture}
      noResultTitle={search.searchText ? miss.title : search.invitation}
      noResultSubTitle={search.searchText ? miss.subTitle : undefined}
    />
  );
}

const styles = StyleSheet.create({
  // High enough for the texts to stay above the keyboard.
  picture: { height: share(44), marginTop: share(8), marginBottom: share(4) },
});
