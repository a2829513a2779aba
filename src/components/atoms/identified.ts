/** One name for tests and screen readers alike. */
export const identified = (id: string) => ({ accessible: true, testID: id, accessibilityLabel: id }) as const;
