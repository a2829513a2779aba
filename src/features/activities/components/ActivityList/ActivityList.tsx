/*
 * Lays out a page of activities as one scrolling list: points card and title on top, entries in
 * the middle, loader and privacy footer at the end. The caller supplies the entries, how to draw
 * one, and the load state; nothing is fetched here. With no entries the title disappears and the
 * empty result takes its place, governed by loadState. The list ref and the last scroll offset are
 * shared with the button that leads back to the top.
 */
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FlatList } from '@/components/atoms/FlatList';
import { Loader } from '@/components/atoms/Loader';
import { EmptyList } from '@/components/molecules/EmptyList';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { ScrollToTop } from '@/components/molecules/ScrollToTop';
import { WavyBorder } from '@/components/molecules/WavyBorder';
import type { AppImagesId } from '@/config/constants/images';
import { BalanceCard } from '@/features/points/components/BalanceCard';
import type { LoadState } from '@/hooks/loading/loadState';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';
import { useAppImage } from '@/hooks/useAppImage';
import { barHeight } from '@/theme';
import type { ValueOf } from '@/utils/values';

import { styles } from './styles';

interface ActivityListProps<Entry> {
  data: readonly Entry[];
  renderItem: ListRenderItem<Entry>;
  /** Above the entries, when there are any. */
  title: string;
  /**
   * Read in two places: EmptyList gets it along with the empty result, and the footer shows its
   * loader while it is 'pending', also below entries that are already there.
   */
  loadState: LoadState;
  empty: { image: ValueOf<typeof AppImagesId>; title: string; text: string };
  /** A list has either the button or a scroll indicator. */
  hasBackToTop?: boolean;
  testID: string;
}

/** The page of games, videos or surveys, under the points card. */
export function ActivityList<Entry>(props: ActivityListProps<Entry>) {
  // On unless the caller passes false. That one flag switches three things together: the button,
  // the scroll indicator and the tracking of the offset. Without the button nothing reads the
  // offset, so onScroll is left out.
  const { data, title, loadState, empty, hasBackToTop = true, testID } = props;
  const list = useRef<FlashListRef<Entry>>(null);
  const { lastOffset, onScroll } = useLastOffset();
  const { getAppImagesById } = useAppImage();
  const { bottom } = useSafeAreaInsets();

  // The footer's bottom padding adds the safe area to barHeight, so the last content can be
  // scrolled clear of the bar at the bottom.
  return (
    <View style={styles.page}>
      <FlatList
        ref={list}
        testID={testID}
        accessibilityLabel={testID}
        data={data}
        renderItem={props.renderItem}
        bounces={false}
        showsVerticalScrollIndicator={!hasBackToTop}
        maintainVisibleContentPosition={{ disabled: true }}
        onScroll={hasBackToTop ? onScroll : undefined}
        ListHeaderComponent={
          <View style={styles.header}>
            <BalanceCard />
            {data.length > 0 && <WavyBorder title={title} />}
          </View>
        }
        ListEmptyComponent={
          <EmptyList isCompact loadState={loadState}>
            <EmptyResult
              isCompact
              imageSource={getAppImagesById(empty.image)}
              noResultTitle={empty.title}
              noResultSubTitle={empty.text}
            />
          </EmptyList>
        }
        ListFooterComponent={
          <View style={[styles.footer, { paddingBottom: barHeight + bottom }]}>
            <Loader loading={loadState === 'pending'} withModal={false} type={Loader.Types.COMPACT} />
            <PrivacyPolicyFooter />
          </View>
        }
      />
      {hasBackToTop && <ScrollToTop scrollRef={list} lastOffset={lastOffset} style={styles.backToTop} />}
    </View>
  );
}
