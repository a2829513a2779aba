import { type FieldPath, type FieldValues, type UseFormReturn, useController } from 'react-hook-form';

import { InputField, type InputFieldProps } from '@/components/molecules/InputField';
import { useFieldRef } from '@/hooks/forms/useFieldRef';

import { styles } from './styles';

type FromForm = 'value' | 'isRight' | 'titleStyle' | 'inputContainerStyle' | 'onErrorIconClick' | 'onRef';

interface EntryFieldProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends Omit<InputFieldProps, FromForm> {
  form: UseFormReturn<Values>;
  name: Name;
  /** Answers true, or what is wrong: a message, '' where the colours alone say so. */
  check: (value: string) => string | true;
  /** The field was emptied by a tap on its error. */
  onClear?: () => void;
}

/**
 * A field of a form in its error's colours. It is checked when it is left, and from then on while the user types. Given
 * an `isError` of their own, forms draw it as wrong for a reason that lies in another field.
 */
export function EntryField<Values extends FieldValues, Name extends FieldPath<Values>>({
  form,
  name,
  check,
  onClear,
  onChangeText,
  onBlur,
  isError = false,
  errorMessage,
  mainContainerStyle,
  ...others
}: EntryFieldProps<Values, Name>) {
  const { field, fieldState } = useController({ control: form.control, name, rules: { validate: check } });
  const fieldRef = useFieldRef(field.ref);
  const isWrong = isError || fieldState.invalid;
  return (
    <InputField
      {...others}
      isRight
      isError={isWrong}
      errorMessage={errorMessage ?? fieldState.error?.message}
      value={String(field.value ?? '')}
      onRef={fieldRef}
      onChangeText={text => {
        field.onChange(text);
        onChangeText?.(text);
      }}
      onBlur={() => {
        field.onBlur();
        onBlur?.();
      }}
      onErrorIconClick={() => {
        form.resetField(name, { keepTouched: true });
        onClear?.();
      }}
      mainContainerStyle={[styles.field, mainContainerStyle]}
      titleStyle={isWrong && styles.error}
      inputContainerStyle={isWrong && styles.errorFrame}
    />
  );
}
