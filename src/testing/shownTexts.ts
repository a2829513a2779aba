import type { screen } from '@testing-library/react-native';

/** The texts of what is drawn, from top to bottom. */
export function shownTexts(node: ReturnType<typeof screen.toJSON> | string): string[] {
  if (typeof node === 'string') return node.trim() ? [node.trim()] : [];
  return (Array.isArray(node) ? node : (node?.children ?? [])).flatMap(shownTexts);
}
