/** The business code in the body of an answer; '' without one. Codes are texts: a number is none. */
export function errorCodeOf(body: unknown): string {
  const code = typeof body === 'object' && body !== null && 'errorCode' in body ? body.errorCode : '';
  return typeof code === 'string' ? code : '';
}
