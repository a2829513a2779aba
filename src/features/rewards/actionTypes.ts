/**
 * Names the failures of sending, verifying and resetting a code, each as a literal type.
 */
export const CODE_SENT_ERROR = 'CODE_SENT_ERROR' as const;
export const CODE_VERIFY_WRONG_CODE = 'CODE_VERIFY_WRONG_CODE' as const;
export const CODE_VERIFY_LOCKED = 'CODE_VERIFY_LOCKED' as const;
export const CODE_VERIFY_ERROR = 'CODE_VERIFY_ERROR' as const;
export const CODE_RESET_ERROR = 'CODE_RESET_ERROR' as const;
