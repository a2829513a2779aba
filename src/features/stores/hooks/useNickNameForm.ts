/*
 * Runs the form in which a store's nickname is edited. An effect puts the current name into the
 * field, an edit marks the form as changed, and canSave needs both a change and a name that passes
 * nickNameCheck.
 */
import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { nickNameCheck } from '@/features/stores/storeFields';
import { useValidation } from '@/hooks/forms/useValidation';

export interface NickNameEditor {
  /** The name that the store is shown by. */
  nickName: string;
  /** In lower case. */
  otherNicknames?: readonly string[];
  setShowStoreNickNamePopup: (isShown: boolean) => void;
  handleUpdateStoreNickName: (values: { storename: string }) => void;
}

export function useNickNameForm({ nickName, otherNicknames = [], ...editor }: NickNameEditor) {
  const { ValidationMessage } = useValidation();
  const form = useForm({ mode: 'onTouched', defaultValues: { storename: '' } });
  const { reset } = form;
  const typed = useWatch({ control: form.control, name: 'storename' });
  const [isChanged, setIsChanged] = useState(false);
  // One check serves both the field and canSave, so the two can't disagree about a name.
  const check = nickNameCheck(nickName, otherNicknames, ValidationMessage);

  useEffect(() => {
    // The field's default stays empty: its error icon goes back to that.
    reset({ storename: nickName }, { keepDefaultValues: true });
    setIsChanged(false);
  }, [nickName, reset]);

  return {
    field: { form, name: 'storename', check, onChangeText: () => setIsChanged(true) } as const,
    isChanged,
    canSave: isChanged && check(typed) === true,
    handleSaveDetails: form.handleSubmit(values => {
      Keyboard.dismiss();
      editor.setShowStoreNickNamePopup(false);
      setIsChanged(false);
      // Empties the field, since the effect above has kept the default empty. The submitted name
      // lives on in values.
      reset();
      editor.handleUpdateStoreNickName(values);
    }),
  };
}
