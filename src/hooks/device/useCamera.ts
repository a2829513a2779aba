import { useRef } from 'react';

import { useTranslate } from '@/hooks/formats/useTranslate';
import { showAlert } from '@/platform/alert';
import { type ImageConfiguration, imagePicker, type PickedImage } from '@/platform/imagePicker';
import { isIPhone } from '@/platform/isIPhone';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { StorageService } from '@/state/storage/StorageService';

import { allowsCamera, cameraStep } from './cameraStep';
import { rememberWhile } from './lostPhoto';
import { useUsablePicture } from './useUsablePicture';

async function cameraStatus(ask: 'check' | 'request') {
  const statuses = await permissions[ask](permissions.groups.CAMERA).catch(() => undefined);
  return Object.values(statuses ?? {})[0] ?? 'unavailable';
}

/** Gives what takes a photo. Who has refused the camera for good is shown the way to the system settings. */
export function useCamera() {
  const { Translate: texts } = useTranslate();
  const usablePicture = useUsablePicture();
  const wasAsked = useRef(false);

  const offerSettings = () =>
    showAlert(texts.camera_access_title, texts.camera_access_subTitle, [
      { text: texts.Profile_cancel },
      { text: texts.camera_setting, onPress: () => links.openSettings() },
    ]);

  /** Resolves nothing where there is no photo. What it is of has a name that no other has, also after a restart. */
  return async function takePhoto(photoOf: string, configuration: ImageConfiguration): Promise<PickedImage | null> {
    const open = async () => usablePicture(await rememberWhile(photoOf, () => imagePicker.openCamera(configuration)));
    const stored = StorageService.getLocalItem('permissionDataCamera');
    const step = cameraStep(await cameraStatus('check'), wasAsked.current, stored);
    if (step === 'camera') return open();
    if (step === 'alert') offerSettings();
    if (step !== 'request') return null;

    wasAsked.current = true;
    const answer = await cameraStatus('request');
    if (allowsCamera(answer)) return open();
    // An Android says only now that it asks no more. On an iPhone the user has refused this very moment.
    if (answer === 'blocked' && !isIPhone()) offerSettings();
    return null;
  };
}
