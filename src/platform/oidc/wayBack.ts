/** The provider knows the app by the address that it was registered with. */
export const returnAddress = (registered: string): string => registered;

/** Where the provider leads to without showing a page. The address means something to this app alone, so nothing is fetched from there. */
export async function follow(address: string): Promise<string> {
  const answer = await fetch(address, { redirect: 'manual', credentials: 'omit' });
  return answer.headers.get('location') ?? '';
}

/** The system hands the way back from the browser to the running app. */
export const finishSignInWindow = (): boolean => false;
