import { StorageService } from '@/state/storage/StorageService';

const mostKept = 5;

/** Keeps the text as the newest search. The list that it joins is the caller's copy, not the stored one. */
export async function addToRecentSearches(
  text: string,
  key: 'RecentSearch' | 'RecentNotificationSearch' = 'RecentSearch',
  recent?: readonly string[] | null,
): Promise<void> {
  const newest = text.trim();
  if (!newest) return;
  const others = (recent ?? []).filter(entry => entry !== newest);
  await StorageService.setLocalItem(key, [newest, ...others].slice(0, mostKept));
}
