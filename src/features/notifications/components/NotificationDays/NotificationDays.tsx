/*
 * Lists notifications day by day in one flat list. The groups are flattened into rows in which a
 * string is a day's heading and an object is a notification, and the key, the item type and the
 * renderer all rely on that difference. A tap puts the notification into local state, which mounts
 * the modal; closing the modal clears it again.
 */
import { memo, type ReactElement, type ReactNode, useMemo, useState } from 'react';
import { View } from 'react-native';

import { ProductDisplayCountCard } from '@/components/atoms/ProductDisplayCountCard';
import { Text } from '@/components/atoms/Text';
import { PagingFlatList } from '@/components/organisms/PagingFlatList';
import { modalViews } from '@/config/routes/views';
import { NotificationCard } from '@/features/notifications/components/NotificationCard';
import type { NotificationModalProps } from '@/features/notifications/types';
import { NotificationModalView } from '@/features/notifications/views/NotificationModalView';
import type { NotificationData, NotificationGroup } from '@/state/notifications/types';

import { styles } from './styles';

interface NotificationDaysProps extends Pick<NotificationModalProps, 'redirectFrom'> {
  days: readonly NotificationGroup[];
  /** The phrase of the search that found them. */
  foundBy?: string;
  /**
   * Turns a group's date into the text shown. The raw date remains the row and its key.
   */
  headingOf: (date: string) => string;
  /**
   * Comes from the owner and is not derived from days here, so the two have to be kept in step
   * there.
   */
  count: number;
  countText: string;
  besideCount?: ReactNode;
  belowCount?: ReactNode;
  empty?: ReactElement;
  refreshing?: boolean;
  onRefresh?: () => void;
}

/** A day's date, or one of its notifications. */
type Row = string | NotificationData;

/**
 * The prefix keeps headings apart from cards: the date '2025-03-01' gives 'day 2025-03-01', and
 * the notification with id 1 gives '1'. A date must head one group only, or two rows would share a
 * key.
 */
const keyOf = (row: Row) => (typeof row === 'string' ? `day ${row}` : String(row.id));
/**
 * Gives 'string' or 'object', which lets the list tell headings from cards when it reuses views.
 */
const kindOf = (row: Row) => typeof row;

/**
 * The card hands its item to onOpen, so the list can pass setOpened itself, which React keeps the
 * same between renders. A closure made for each row would be new every time and defeat memo.
 */
const Card = memo(({ item, onOpen }: { item: NotificationData; onOpen: (item: NotificationData) => void }) => (
  <NotificationCard item={item} onPress={() => onOpen(item)} testID={item.id} />
));

/** Notifications under the headings of their days. A tap opens one in full. */
export function NotificationDays({ days, headingOf, redirectFrom, ...list }: NotificationDaysProps) {
  // Holds the tapped notification itself and not its id, so the modal keeps its content even if
  // days changes meanwhile.
  const [opened, setOpened] = useState<NotificationData>();
  // Rebuilt only when days is another array, so opening a card does not give the list new data.
  // Two days with two notifications and one make five rows: date, item, item, date, item.
  const rows = useMemo(() => days.flatMap(({ date, data }): Row[] => [date, ...data]), [days]);

  return (
    <>
      <PagingFlatList
        testID="vw_sectionList_notification_list"
        data={rows}
        foundBy={list.foundBy}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <View testID="vw_sectionHeaderContainer" style={styles.day}>
              <Text style={styles.date}>{headingOf(item)}</Text>
            </View>
          ) : (
            <Card item={item} onOpen={setOpened} />
          )
        }
        ListHeaderComponent={
          <>
            <View testID="vw_notificationInfoContainer" style={styles.info}>
              <ProductDisplayCountCard
                productsCount={list.count}
                resultText={list.countText}
                testID="organisms_notification_display_count_card_component"
              />
              {list.besideCount}
            </View>
            {list.belowCount}
          </>
        }
        ListEmptyComponent={list.empty}
        ListFooterComponent={<View testID="vw_footerContainer" style={styles.footer} />}
        refreshing={list.refreshing}
        onRefresh={list.onRefresh}
        keyboardShouldPersistTaps="handled"
        // Another filter or search is another list, whose top must not stay out of sight.
        maintainVisibleContentPosition={{ disabled: true }}
        scrollToTop={{ enabled: true, style: styles.toTop }}
      />
      {opened && (
        <NotificationModalView.Wrapper
          visible
          routeName={modalViews.notificationModalView}
          notificationItemData={opened}
          redirectFrom={redirectFrom}
          onCloseModal={() => setOpened(undefined)}
        />
      )}
    </>
  );
}
