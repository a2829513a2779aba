import { useState } from 'react';

import { usePresence } from '@/hooks/timing/usePresence';

/** The state of a list's back-to-top button. */
export function useScrollToTop() {
  const [isScrollUp, setIsScrollUp] = useState(false);
  const [pressIn, setPressIn] = useState(false);
  const { isDrawn, presence } = usePresence(isScrollUp);

  return {
    /** The list is far enough down. */
    isScrollUp,
    setIsScrollUp,
    /** The button exists, if only to fade out. */
    showView: isDrawn,
    fadeAnim: presence,
    /** A finger is on the button. */
    pressIn,
    setPressIn,
  };
}
