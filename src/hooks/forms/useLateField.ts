import { useLayoutEffect, useState } from 'react';

import { useStableHandler } from '@/hooks/useStableHandler';
import { lateFields } from '@/platform/lateFields';

/**
 * For a field whose text counts once the user goes on to something else: it gives each text to `hold`, `count` gets the
 * last one in time, and the loss of the focus calls `settle`. One that selects its text calls `enter` when it gets the
 * focus, so that it loses it in time even if nothing is typed.
 */
export function useLateField<Typed extends unknown[]>(count: (...typed: Typed) => void) {
  const countNow = useStableHandler(count);
  const [field] = useState(() => {
    const key = {};
    return {
      enter: () => lateFields.hold(key),
      hold: (...typed: Typed) => lateFields.hold(key, () => countNow(...typed)),
      settle: () => lateFields.settle(key),
      drop: () => lateFields.drop(key),
    };
  });
  // With its page, or as a row that scrolled away or now shows something else.
  useLayoutEffect(() => field.settle, [field]);
  return field;
}
