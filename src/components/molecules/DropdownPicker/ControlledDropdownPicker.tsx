/*
 * Connects the picker to a form field: the form's value goes in, a choice goes back to the form,
 * and the field's error is shown below. The form stores the whole option while the picker works
 * with the option's `value`, so the two are translated here.
 */
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import type { DropdownOption } from '@/components/molecules/Dropdown';
import { useFieldRef } from '@/hooks/forms/useFieldRef';

import { DropdownPicker, type DropdownPickerProps } from './DropdownPicker';
import { styles } from './styles';

/**
 * The three omitted properties are set from the form's field, so callers can't pass them.
 */
interface ControlledDropdownPickerProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
  Option extends DropdownOption,
> extends Omit<DropdownPickerProps<Option>, 'value' | 'invalid' | 'ref'>,
    Pick<UseControllerProps<Values, Name>, 'control' | 'name' | 'rules'> {}

/** A picker as a field of a form. The form holds the whole option. */
export function ControlledDropdownPicker<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
  Option extends DropdownOption,
>({ control, name, rules, onChange, testID = '', ...others }: ControlledDropdownPickerProps<Values, Name, Option>) {
  const { field, fieldState } = useController({ control, name, rules });
  // With an option of value 1 the picker gets 1; an empty field gives it `undefined`.
  const chosen: Option | null | undefined = field.value;

  // The form is updated first, so a caller's handler runs after the field has its new option.
  const choose = (option: Option) => {
    field.onChange(option);
    onChange?.(option);
  };
  return (
    <View>
      <DropdownPicker
        {...others}
        ref={useFieldRef(field.ref)}
        value={chosen?.value}
        onChange={choose}
        invalid={fieldState.invalid}
        testID={testID}
      />
      {fieldState.invalid && (
        <Text testID={`${testID}-error-text`} style={styles.error}>
          {fieldState.error?.message}
        </Text>
      )}
    </View>
  );
}
