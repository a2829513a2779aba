import { useState } from 'react';

import { allowsCamera, cameraStep } from '@/features/photoTasks/rules/cameraStep';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { showAlert } from '@/platform/alert';
import { imagePicker } from '@/platform/imagePicker';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import type { Id } from '@/pricing/products/types';
import { StorageService } from '@/state/storage/StorageService';

import { useVistrelHooks } from './useVistrelHooks';

async function cameraStatus(ask: 'check' | 'request') {
  const statuses = await permissions[ask](permissions.groups.CAMERA).catch(() => undefined);
  return Object.values(statuses ?? {})[0] ?? 'unavailable';
}

interface Outcome {
  kind?: 'uploaded' | 'deleted' | 'failed';
  /** The place of the slot that asked for it. */
  place?: number;
  isShown?: boolean;
}

/** What the slots of a task do, and what must outlive them: any loading takes them off the screen. */
export function usePhotosUpload(executionId: Id) {
  const { Translate: texts } = useTranslate();
  const { uploadPhoto, deletePhoto } = useVistrelHooks();
  // The kind stays while its dialog fades.
  const [outcome, setOutcome] = useState<Outcome>({});
  const [permission, setPermission] = useState({ permission: '', firstTime: false });
  const requestCloseModal = () => setOutcome(last => ({ ...last, isShown: false }));

  async function report(call: Promise<boolean>, success: 'uploaded' | 'deleted', place: number) {
    requestCloseModal();
    setOutcome({ kind: (await call) ? success : 'failed', place, isShown: true });
  }

  async function openCamera(place: number) {
    const image = await imagePicker.openCamera({ cropping: false, includeBase64: true, quality: 0.8 });
    if (image) await report(uploadPhoto(image.data, executionId), 'uploaded', place);
  }

  async function takePhoto(place: number) {
    switch (cameraStep(await cameraStatus('check'), permission, StorageService.getLocalItem('permissionDataCamera'))) {
      case 'camera':
        return openCamera(place);
      case 'request': {
        const status = await cameraStatus('request');
        setPermission({ permission: status, firstTime: true });
        return allowsCamera(status) ? openCamera(place) : undefined;
      }
      case 'alert':
        return showAlert(texts.camera_access_title, texts.camera_access_subTitle, [
          { text: texts.Profile_cancel },
          { text: texts.camera_setting, onPress: () => links.openSettings() },
        ]);
    }
  }

  return {
    outcome,
    requestCloseModal,
    takePhoto,
    handleDeleteImage: (imageId: Id, place: number) => report(deletePhoto(imageId, executionId), 'deleted', place),
  };
}
