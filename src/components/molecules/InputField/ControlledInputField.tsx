/*
 * Binds an InputField to one field of a react-hook-form form. Text flows from the form's state
 * into `value`, and each change goes to the form first and then to the caller. The form's error
 * decides the message and the red looks.
 */
import { useCallback } from 'react';
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import type { TextInput } from 'react-native';

import { useFieldRef } from '@/hooks/forms/useFieldRef';

import { InputField, type InputFieldProps } from './InputField';
import { styles } from './styles';

/**
 * These are set below, after the caller's other props, and would overwrite what a caller passed.
 * Leaving them out of the type turns such a prop into a compile error.
 */
type FromForm = 'value' | 'onBlur' | 'isError' | 'errorMessage' | 'titleStyle' | 'inputContainerStyle';

interface ControlledInputFieldProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends Omit<InputFieldProps, FromForm>,
    Pick<UseControllerProps<Values, Name>, 'control' | 'name' | 'rules'> {}

/** A text field of a form, which shows the form's value and error. */
export function ControlledInputField<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  onChangeText,
  onRef,
  testID = '',
  ...others
}: ControlledInputFieldProps<Values, Name>) {
  const { field, fieldState } = useController({ control, name, rules });
  const { onBlur } = field;
  const ref = useFieldRef(field.ref);
  const { invalid, error } = fieldState;

  const change = (text: string) => {
    field.onChange(text);
    onChangeText?.(text);
    // The field counts as touched from here on, so its rules run with every further character.
    onBlur();
  };
  // One reference serves two receivers, the form, which focuses a failing field, and the caller.
  // The function stays the same until one of them changes.
  const setReference = useCallback(
    (reference: TextInput | null) => {
      ref(reference);
      onRef?.(reference);
    },
    [ref, onRef],
  );

  // A null or undefined form value shows as an empty text, while a 0 shows as "0".
  return (
    <InputField
      {...others}
      testID={`${testID}-input-field`}
      value={String(field.value ?? '')}
      onChangeText={change}
      onBlur={onBlur}
      onRef={setReference}
      isError={invalid}
      errorMessage={error?.message}
      titleStyle={invalid && styles.error}
      inputContainerStyle={invalid && styles.errorFrame}
    />
  );
}
