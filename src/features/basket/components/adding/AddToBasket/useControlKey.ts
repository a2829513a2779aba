import { useRef, useState } from 'react';

import type { Id } from '@/pricing/products/types';

/**
 * Lists reuse their rows: typed text, the focus, a waiting press and the pop-up must not pass to another product. So a
 * control that was used is made anew for the next one. An untouched one stays, which is much cheaper.
 */
export function useControlKey(id: Id) {
  const usedFor = useRef<Id>(undefined);
  const [last, setLast] = useState({ id, key: 0 });
  if (last.id !== id) setLast({ id, key: usedFor.current === last.id ? last.key + 1 : last.key });

  return {
    key: last.key,
    onUse() {
      usedFor.current = id;
    },
  };
}
