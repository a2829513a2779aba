/*
 * Arranges a task's photos into three slots, judges them and prepares them for submission.
 */
import type { VistrelTask, VistrelTaskPhoto } from '@/features/photoTasks/types';
import { getSortedByDate } from '@/utils/dates';
import { SortType } from '@/utils/sortType';

/** An empty one has no photo. */
export type Slot = VistrelTaskPhoto | undefined;

/** The three oldest photos, and empty slots for those that are missing. */
export function ensureThreePositions(photos: readonly VistrelTaskPhoto[]): Slot[] {
  // The sort gets a copy, so the caller's array stays untouched. A single photo gives one filled
  // slot and two undefined ones.
  const [first, second, third] = getSortedByDate([...photos], 'imageCreatedAt', SortType.ATOZ);
  return [first, second, third];
}

export const hasPhoto = (slots: readonly Slot[]) => slots.some(slot => !!slot?.imageUrl?.trim());

export const isPhotoApproved = (slot: Slot, task: VistrelTask | undefined) =>
  !task?.imageErrorResponses?.some(({ imageId }) => imageId === slot?.imageId);

export const imagesToSubmit = (slots: readonly Slot[]) =>
  slots.flatMap(slot => {
    // Comparing with null instead of testing for truth keeps a photo whose id is 0.
    if (slot?.imageId == null || !slot.imageUrl) return [];
    const { imageBase64: _, ...image } = slot;
    return [image];
  });
