/*
 * Draws a FlashList with Row as the frame of its cells; the caller's props are spread last, so a
 * CellRendererComponent among them wins.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

import { Row } from './Row';

export const FlatList = <Entry,>(list: FlashListProps<Entry> & { ref?: Ref<FlashListRef<Entry>> }) => (
  <FlashList CellRendererComponent={Row} {...list} />
);
