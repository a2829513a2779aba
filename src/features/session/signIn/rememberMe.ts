import type { Found } from '@/platform/secrets';
import { StorageService } from '@/state/storage/StorageService';

/** The phone number as the user typed it, without the market's prefix and suffix. */
export interface Credentials {
  mobile: string;
  password: string;
}

/** What a silent sign-in can use, which takes both parts. */
export async function checkRememberMe(): Promise<Found<Credentials>> {
  const mobile = StorageService.getLocalItem('rememberMe.mobile');
  if (!mobile) return { kind: 'absent' };
  const stored = await StorageService.getEncryptedItem('rememberMe.password');
  if (stored.kind === 'unreadable') return stored;
  return stored.value ? { kind: 'found', value: { mobile, password: stored.value } } : { kind: 'absent' };
}

/**
 * Follows every successful sign-in. Whoever does not want to be remembered is not, and neither is who was before:
 * otherwise the next silent sign-in would turn one user's session into another's.
 */
export async function rememberMeRequest(
  { mobile = '', email = '', password = '' }: Partial<Credentials> & { email?: string },
  remember: boolean,
): Promise<void> {
  const kept = (text: string) => (remember ? text : '');
  await Promise.all([
    StorageService.setLocalItem('rememberMe.mobile', kept(mobile)),
    StorageService.setLocalItem('rememberMe.email', kept(email)),
    StorageService.setEncryptedItem('rememberMe.password', kept(password)),
  ]);
}

/** The next silent sign-in would be refused with the old one, and count towards a lock. */
export async function replaceRememberedPassword(password: string): Promise<void> {
  const { value: old } = await StorageService.getEncryptedItem('rememberMe.password');
  if (old) await StorageService.setEncryptedItem('rememberMe.password', password);
}

/** One that the provider refuses. The log-in still offers the phone number. */
export const forgetPassword = () => StorageService.removeEncryptedStorage('rememberMe.password');

export async function forgetCredentials(): Promise<void> {
  await Promise.all([StorageService.removeLocalItem('rememberMe.mobile'), forgetPassword()]);
}
