import { StorageService } from '@/state/storage/StorageService';

/** Who wanted to be remembered at the last sign-in; empty texts for what is not known. */
export async function rememberedUser() {
  const mobile = StorageService.getLocalItem('rememberMe.mobile') ?? '';
  const email = StorageService.getLocalItem('rememberMe.email') ?? '';
  const { value: password = '' } = await StorageService.getEncryptedItem('rememberMe.password');
  return { mobile, email, password };
}
