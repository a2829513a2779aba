import type { PermissionStatus } from '@/platform/permissions';

interface CameraRecord {
  permission: string;
  /** The user has been asked. */
  firstTime: boolean;
  cameraAccess: boolean;
}

export const allowsCamera = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/** What "take photo" does, by the system's status, whether this screen has asked and what the device remembers. */
export function cameraStep(
  status: PermissionStatus,
  wasAsked: boolean,
  stored: CameraRecord | null,
): 'camera' | 'request' | 'alert' | 'nothing' {
  if (allowsCamera(status)) return 'camera';
  if (status !== 'denied') return 'alert';
  if (!stored?.firstTime && !wasAsked) return 'request';
  return !stored?.cameraAccess || wasAsked || stored.permission === 'granted' ? 'alert' : 'nothing';
}
