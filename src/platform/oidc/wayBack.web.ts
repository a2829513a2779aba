import { maybeCompleteAuthSession } from 'expo-web-browser';

/** The page itself: only its own origin may read where a redirect ended. */
export const returnAddress = (): string => window.location.origin + window.location.pathname;

/** Browsers hide the redirect, but tell where it led. */
export async function follow(address: string): Promise<string> {
  return (await fetch(address, { credentials: 'omit' })).url;
}

/**
 * The window of a browser sign-in comes back to the app's own page. True there: it has told the page that opened it,
 * which closes it, and no second app may start in it.
 */
export function finishSignInWindow(): boolean {
  // A reloaded app stands at the same address while the notes of an unfinished sign-in are still there.
  const isWayBack = new URLSearchParams(window.location.search).has('state');
  return isWayBack && maybeCompleteAuthSession().type === 'success';
}
