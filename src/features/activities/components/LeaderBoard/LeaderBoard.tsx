/*
 * Puts a scrolling list into the game frame, with the small logo and without the footer. The list
 * and the button that leads back to its top work as a pair: they share one ref, and the list's
 * scroll events feed the hook whose offset the button gets.
 */
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';

import { FlatList } from '@/components/atoms/FlatList';
import { ScrollToTop } from '@/components/molecules/ScrollToTop';
import { GameBackgroundView } from '@/features/activities/components/GameBackgroundView';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';

import { styles } from './styles';

/**
 * Row is the type of the caller's items; it ties the data, the function that renders them and the
 * ref together.
 */
interface LeaderBoardProps<Row> extends FlashListProps<Row> {
  logo?: string;
  logoTestID: string;
  loading?: boolean;
}

/** A list in a game's frame. What else is given goes to the list. */
export function LeaderBoard<Row>({ logo, logoTestID, loading, ...others }: LeaderBoardProps<Row>) {
  const { GamesViewTranslation: texts } = useTranslate();
  // Null until the list is mounted, so the button is given the ref itself and not its present
  // value.
  const list = useRef<FlashListRef<Row>>(null);
  const { lastOffset, onScroll } = useLastOffset();

  // The caller's props are spread first, so what is set after them wins, onScroll included: the
  // offset depends on that handler.
  return (
    <GameBackgroundView
      logo={logo}
      hasSmallLogo
      title={texts.activities_games_latestWinners}
      showFooter={false}
      showLoader={loading}
      testID={logoTestID}
    >
      <FlatList
        {...others}
        ref={list}
        style={styles.list}
        contentContainerStyle={styles.content}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
      />
      <ScrollToTop scrollRef={list} lastOffset={lastOffset} />
    </GameBackgroundView>
  );
}
