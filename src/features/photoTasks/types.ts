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
  imageErrorResponses?: { imageId: Id; imageQualityIssue?: string }[];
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
  /** The execution id of the task that was opened last. */
  photosOf?: string;
  /** Its photos, once a list has been received. */
  photos: VistrelTaskPhoto[] | null;
}

export interface TaskOfStore {
  executionId: Id;
  storeId: string;
}

export interface PhotoSubmission extends TaskOfStore {
  challengeType?: string;
  images: Omit<VistrelTaskPhoto, 'imageBase64'>[];
}

/** What a task's screen is opened with. */
export interface TaskOpening {
  executionId?: Id;
  taskData?: VistrelTask;
  /** The task is loaded anew, and the way back leads to the notifications. */
  pushNotification?: boolean;
}
