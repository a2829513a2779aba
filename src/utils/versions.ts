/** Whether the remote version ("1.10.0") is above the current one, or the same where that is allowed. */
export function hasNewVersion(
  current: string | null | undefined,
  remote: string | null | undefined,
  allowEqual = false,
): boolean {
  if (!current || !remote) return false;
  if (allowEqual && current === remote) return true;
  const currentParts = current.split('.');
  for (const [position, part] of remote.split('.').entries()) {
    const difference = wholeNumber(part) - wholeNumber(currentParts[position]);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

const wholeNumber = (part = '') => Number.parseInt(part, 10) || 0;
