/** Scheme, host and port of a web address; '' for anything else. */
export function originOf(address: string): string {
  try {
    const { origin, protocol } = new URL(address);
    return protocol === 'https:' || protocol === 'http:' ? origin : '';
  } catch {
    return '';
  }
}
