import type { Id, Texts } from '@/pricing/products/types';

/** A request to photograph the store's cooler or snack shelf. */
export interface VistrelTask {
  executionId: Id;
  taskTitle?: Texts;
  taskDescription?: Texts;
  taskInstructions?: Texts;
  taskInstructionsImage?: string;
  taskImage?: string;
  /** "cooler purity" in any letter case; every other text is a snack-variety task. */
  taskType?: string;
  rewardPoints?: number;
  status?: string;
  /** ISO 8601 */
  taskLastDatePhotoSubmission?: string;
  /** "lastDay", or a number of days. */
  daysLeftSubmitPhotos?: string | number;
  taskCompleted?: boolean;
  /** The least cooler purity in percent, or the least number of different snacks. */
  threshold?: string | number;
  coolerPurity?: number;
  productVariety?: number;
  missingProducts?: { productId: Id }[];
  imageErrorResponses?: { imageId: Id; imageQualityIssue: string }[];
}

export interface VistrelTaskPhoto {
  imageId: Id;
  imageUrl: string;
  imageCreatedAt: string;
  /** Shown in place of the stored photo; never sent back. */
  imageBase64?: string;
}

export interface VistrelState {
  isLoadingVistrelTarget: boolean;
  targets?: { tasks?: VistrelTask[] };
  /** Photos of the task whose photos were loaded last. */
  photos: VistrelTaskPhoto[] | null;
}
