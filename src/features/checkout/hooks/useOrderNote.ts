import { useState } from 'react';

import { setOrderNote } from '@/features/basket/actions';
import { useLateField } from '@/hooks/forms/useLateField';
import { useAppStore } from '@/state/hooks';

/** The basket keeps the note. Typing it draws nothing but its field. */
export function useOrderNote() {
  const { getState, dispatch } = useAppStore();
  const [note, setNote] = useState(() => getState().productCart.orderNote ?? '');
  const typing = useLateField((typed: string) => {
    // An emptied basket has closed the checkout, and its next order must not get this one's note.
    if (getState().productCart.productsData.length > 0) dispatch(setOrderNote(typed));
  });

  return {
    note,
    onChangeText(typed: string) {
      setNote(typed);
      typing.hold(typed);
    },
    onBlur: typing.settle,
  };
}
