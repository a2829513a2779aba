const pair = (name: string, value: unknown) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`;

/** With a leading "?". Empty values and 0 are left out, false is sent. */
export function jsonToQueryString(params: object): string {
  const pairs = Object.entries(params)
    .filter(([, value]) => value || value === false)
    .map(([name, value]) => pair(name, value));
  return `?${pairs.join('&')}`;
}

/** Without a leading "?". Everything that has a value is sent, null too. */
export function encodedQueryString(params: object): string {
  return Object.entries(params)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => pair(name, value))
    .join('&');
}

export function addQueryParam(url: string | null | undefined, key: string, value: string | number | boolean): string {
  return url ? `${url}${url.includes('?') ? '&' : '?'}${pair(key, value)}` : '';
}
