/**
 * Keeps the copied text in a variable, so that a test can read back what was set.
 */
let copied = '';

export const getStringAsync = async () => copied;

export async function setStringAsync(text: string) {
  copied = text;
  return true;
}
