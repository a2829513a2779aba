/** Where the loader stands. */
export const LoaderTypes = { ABSOLUTE: 0, COMPACT: 1, MODAL: 2 } as const;

/** Of the plain indicator. */
export const LoaderSize = { LARGE: 'large', SMALL: 'small' } as const;

export type LoaderType = (typeof LoaderTypes)[keyof typeof LoaderTypes];
export type LoaderSizeName = (typeof LoaderSize)[keyof typeof LoaderSize];
