/** Names a block without making it one thing for screen readers, which would hide the headings and links in it. */
export const named = (id: string) => ({ testID: id, accessibilityLabel: id });
