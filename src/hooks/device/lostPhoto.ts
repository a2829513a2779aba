import { useEffect, useEffectEvent } from 'react';

import { type PickedImage, photoSavedSince } from '@/platform/imagePicker';
import { StorageService } from '@/state/storage/StorageService';

/** Later nobody expects the photo any more. */
const lastsFor = 60 * 60 * 1000;

/** The note is this run's own: its photo comes back from the camera. */
let isOwnNote = false;

/** Remembers what the photo is of while the camera is open: an Android may end the app meanwhile. */
export async function rememberWhile<Photo>(photoOf: string, openCamera: () => Promise<Photo>): Promise<Photo> {
  isOwnNote = true;
  await StorageService.setLocalItem('photoUnderWay', { photoOf, since: Date.now() });
  const photo = await openCamera();
  StorageService.removeLocalItem('photoUnderWay');
  return photo;
}

async function takeLostPhoto(photoOf: string): Promise<PickedImage | null> {
  const note = StorageService.getLocalItem('photoUnderWay');
  if (isOwnNote || note?.photoOf !== photoOf) return null;
  StorageService.removeLocalItem('photoUnderWay');
  return Date.now() - note.since < lastsFor ? photoSavedSince(note.since) : null;
}

/** Hands over the photo that was taken for this field while the system had ended the app. */
export function useLostPhoto(photoOf: string, onPhoto: (photo: PickedImage) => void): void {
  const receive = useEffectEvent(onPhoto);
  useEffect(() => {
    takeLostPhoto(photoOf).then(photo => photo && receive(photo));
  }, [photoOf]);
}
