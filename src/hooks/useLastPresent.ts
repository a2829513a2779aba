import { useState } from 'react';

/** The value or, while it is missing or empty, the last one that was not. Another owner's is never shown. */
export function useLastPresent<Value>(value: Value, isPresent = Boolean(value), owner?: string): Value {
  const [last, setLast] = useState({ value, owner });
  const shown = isPresent || last.owner !== owner ? value : last.value;
  if (shown !== last.value || owner !== last.owner) setLast({ value: shown, owner });
  return shown;
}
