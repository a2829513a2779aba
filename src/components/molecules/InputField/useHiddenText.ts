import { useState } from 'react';

/**
 * Whether a secret field hides its text: from the first moment on, until the user wants to see it. A sealed one stays
 * hidden.
 */
export function useHiddenText(isSecret: boolean, isSealed: boolean) {
  const [isHidden, setHidden] = useState(isSecret);
  const [wasSecret, setWasSecret] = useState(isSecret);

  // Not in an effect, which would come after the text was readable for a frame.
  if (isSecret !== wasSecret) {
    setWasSecret(isSecret);
    if (isSecret) setHidden(true);
  }
  if (isSealed && !isHidden) setHidden(true);
  return { isHidden, toggle: () => setHidden(!isHidden) };
}
