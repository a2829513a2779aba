import type { FieldValues, UseFormReturn } from 'react-hook-form';

import { useAppStore } from '@/state/hooks';

/**
 * Hands on what was typed once it is right. The loader covers the screen while that is sent; a second tap that was quicker
 * than the loader does nothing, so that no code is counted twice as wrong and none is sent twice.
 */
export function useSubmit<Values extends FieldValues>(
  { handleSubmit }: Pick<UseFormReturn<Values>, 'handleSubmit'>,
  send: (values: Values) => unknown,
) {
  const { getState } = useAppStore();
  return handleSubmit(values => {
    if (!getState().global.loading) return send(values);
  });
}
