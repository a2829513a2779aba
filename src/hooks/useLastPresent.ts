import { useState } from 'react';

/** The value or, while it is missing or empty, the last one that was not. */
export function useLastPresent<Value>(value: Value, isPresent = Boolean(value)): Value {
  const [last, setLast] = useState(value);
  if (isPresent && value !== last) setLast(value);
  return isPresent ? value : last;
}
