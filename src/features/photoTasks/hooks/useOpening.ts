import { useState } from 'react';

import type { TaskOpening } from '@/features/photoTasks/types';

const idOf = (params: TaskOpening | undefined) => params?.executionId ?? params?.taskData?.executionId ?? '';

/**
 * What the screen was opened with. A return to it brings the execution id alone and changes nothing; another id, or an
 * arrival from a push, is a new opening with a new `count`.
 */
export function useOpening(params: TaskOpening | undefined) {
  const [held, setHeld] = useState({ seen: params, opening: params, count: 0 });
  if (params !== held.seen) {
    const isNew = params?.pushNotification || String(idOf(params)) !== String(idOf(held.opening));
    setHeld(isNew ? { seen: params, opening: params, count: held.count + 1 } : { ...held, seen: params });
  }
  return { ...held.opening, executionId: idOf(held.opening), count: held.count };
}
