import { createContext, useCallback, useContext } from 'react';
import type { RefCallBack } from 'react-hook-form';
import type { TextInput, View } from 'react-native';

/** Scrolls a form until one of its fields is in sight. */
export const RevealField = createContext<(field: View) => void>(() => {});

/**
 * Gives a form's `ref` one of its fields. When that is the first with an error, the form scrolls to it and gives it the
 * focus. The focus alone would not do: a field that has it already can be out of sight.
 */
export function useFieldRef(ref: RefCallBack) {
  const reveal = useContext(RevealField);
  return useCallback(
    (field: View | TextInput | null) => {
      const focus = () => {
        if (!field) return;
        field.focus();
        reveal(field);
      };
      ref(field && { focus });
    },
    [ref, reveal],
  );
}
