import { useState } from 'react';

export interface Consent {
  value: boolean;
  accept: (value: boolean) => void;
  /** The user tried to go on without it. */
  isMissing: boolean;
  setIsMissing: (isMissing: boolean) => void;
}

/** One box that the user ticks. */
export function useConsent(): Consent {
  const [value, setValue] = useState(false);
  const [isMissing, setIsMissing] = useState(false);
  return {
    value,
    accept(accepted) {
      setValue(accepted);
      if (accepted) setIsMissing(false);
    },
    isMissing,
    setIsMissing,
  };
}
