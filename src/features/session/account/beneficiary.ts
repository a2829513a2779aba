import type { AccountRecord } from '@/features/session/types';
import { StorageService } from '@/state/storage/StorageService';

/** Takes away who receives cash rewards, and the copy that could bring the record back. */
export const forgetBeneficiary = () =>
  Promise.all([
    StorageService.removeLocalItem('beneficiaryDetail'),
    StorageService.removeLocalItem('beneficiaryDetailBackUp'),
    StorageService.removeLocalItem('beneficiaryAccount'),
  ]);

/** A record goes when another account signs in than the one that saved it. Of older records nobody knows whose they are. */
export function keepOwnBeneficiary({ customers }: AccountRecord): void {
  const owner = StorageService.getLocalItem('beneficiaryAccount');
  if (owner !== null && String(owner) !== String(customers.id)) forgetBeneficiary();
}
