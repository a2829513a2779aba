/** A new mail to the helpline, with the number under which it knows the user. */
export function helplineMail(address: string, subject: string, userId = ''): string {
  const [number = ''] = userId.split('@');
  return `mailto:${address}?subject=${subject.replace('{number}', () => number)}`;
}
