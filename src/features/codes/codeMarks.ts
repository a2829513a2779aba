import { StorageService } from '@/state/storage/StorageService';

/** What the device keeps of the codes typed for a phone number. It outlasts the dialog and a restart of the app. */
export const codeMarks = {
  /** Typed in a row. */
  wrongCodes: (phone: string) => StorageService.getLocalItem(`lockTime${phone}`) ?? 0,
  setWrongCodes: (phone: string, count: number) => StorageService.setLocalItem(`lockTime${phone}`, count),

  lockStart: (phone: string) => StorageService.getLocalItem(`currentTime${phone}`) ?? 0,

  /** A lock that holds already keeps its start. */
  startLock(phone: string): void {
    if (!codeMarks.lockStart(phone)) StorageService.setLocalItem(`currentTime${phone}`, Date.now());
  },
  endLock(phone: string): void {
    StorageService.removeLocalItem(`currentTime${phone}`);
    StorageService.removeLocalItem('description');
  },

  /** A screen, not a typed code, found out about the lock. Nobody knows then how long it lasts. */
  isLockReported: () => StorageService.getLocalItem('description') === true,
  reportLock: () => StorageService.setLocalItem('description', true),
};
