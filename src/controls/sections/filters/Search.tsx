/*
 * Tries out the product search with a handful of names held in memory. The search bar and the list
 * of recent searches both set the phrase; while there is one, the matching products show,
 * otherwise the recent terms do. The text being typed is kept apart from the phrase, so typing
 * alone doesn't change the rows here.
 */
import { useState } from 'react';

import { Text } from '@/components/atoms/Text';
import { HeaderSearchBar } from '@/components/molecules/HeaderSearchBar';
import { PrimaryBottomSheet } from '@/components/molecules/PrimaryBottomSheet';
import { RecentSearch } from '@/components/organisms/RecentSearch';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { styles } from '@/controls/sections/styles';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';

const products = ['Cola', 'Cola zero', 'Iced tea', 'Paprika crisps', 'Salted nuts'];

function Searching() {
  const { Translate: texts } = useTranslate();
  const { UseMemoFlatListRenderItem } = useGlobal();
  const [typed, setTyped] = useState('');
  const [isInUse, setInUse] = useState(false);
  // Matched in lower case on both sides and anywhere in the name: "cola" finds Cola and Cola zero.
  const [phrase, setPhrase] = useState('');
  const [taken, setTaken] = useState('');
  // A new term goes to the front, the Set drops its older copy and five are kept. Adding "iced
  // tea" to these two gives "iced tea", "cola". Case counts, so "Cola" and "cola" would both stay.
  const [terms, setTerms] = useState(['cola', 'iced tea']);

  return (
    <>
      <HeaderSearchBar
        inputVal={typed}
        setInputVal={setTyped}
        clicked={isInUse}
        setClicked={setInUse}
        searchText={phrase}
        getSearchedProductsList={text => setPhrase(text)}
        recentSearchText={taken}
        getRecentSearchedText={setTaken}
        addToRecentSearches={term => setTerms([...new Set([term, ...terms])].slice(0, 5))}
        Translate={texts}
      />
      {phrase ? (
        products
          .filter(name => name.toLowerCase().includes(phrase.toLowerCase()))
          .map(name => (
            <Text key={name} style={styles.listRow}>
              {name}
            </Text>
          ))
      ) : (
        <RecentSearch
          searchTitle={texts.SearchProduct_recent_searches}
          clearButtonTitle={texts.SearchProduct_clear_search}
          recentSearchResult={terms}
          getSearchedProductsList={text => setPhrase(text)}
          getRecentSearchedText={setTaken}
          clearRecentSearchResult={() => setTerms([])}
          UseMemoFlatListRenderItem={UseMemoFlatListRenderItem}
        />
      )}
    </>
  );
}

/** Behind a button, because the field takes the focus and would pull the page down to it. */
export default function Search() {
  // Searching is a component of its own so that its hooks run below InMarket.
  return (
    <InMarket>
      <Opener name="Search bar">
        {(isOpen, close) => (
          <PrimaryBottomSheet isVisible={isOpen} title="Search" onClose={close} testID="search">
            <Searching />
          </PrimaryBottomSheet>
        )}
      </Opener>
    </InMarket>
  );
}
