import { useState } from 'react';

import { useCamera } from '@/hooks/device/useCamera';
import type { PickedImage } from '@/platform/imagePicker';
import type { Id } from '@/pricing/products/types';

import { useVistrelHooks } from './useVistrelHooks';

interface Outcome {
  kind?: 'uploaded' | 'deleted' | 'failed';
  /** The place of the slot that asked for it. */
  place?: number;
  isShown?: boolean;
}

/** What the slots of a task do, and what must outlive them: any loading takes them off the screen. */
export function usePhotosUpload(executionId: Id, reloadPhotos: () => void) {
  const openCamera = useCamera();
  const { uploadPhoto, deletePhoto } = useVistrelHooks();
  // The kind stays while its dialog fades.
  const [outcome, setOutcome] = useState<Outcome>({});
  const requestCloseModal = () => setOutcome(last => ({ ...last, isShown: false }));

  async function report(call: Promise<boolean>, success: 'uploaded' | 'deleted', place: number) {
    requestCloseModal();
    const isDone = await call;
    setOutcome({ kind: isDone ? success : 'failed', place, isShown: true });
    if (isDone) reloadPhotos();
  }

  const photoOf = `photo task ${executionId}`;
  const send = (image: PickedImage, place: number) => report(uploadPhoto(image.data, executionId), 'uploaded', place);

  async function takePhoto(place: number) {
    const image = await openCamera(photoOf, { cropping: false, includeBase64: true });
    if (image) await send(image, place);
  }

  return {
    outcome,
    requestCloseModal,
    photoOf,
    send,
    takePhoto,
    handleDeleteImage: (imageId: Id, place: number) => report(deletePhoto(imageId, executionId), 'deleted', place),
  };
}
