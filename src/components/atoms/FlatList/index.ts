/** Measures its rows itself and reuses those that scroll out of sight. */
export { FlashList as FlatList } from '@shopify/flash-list';
