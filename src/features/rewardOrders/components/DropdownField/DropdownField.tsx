import { type Ref, useRef } from 'react';
import { type FieldPath, type FieldValues, type UseFormReturn, useController } from 'react-hook-form';
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { Dropdown, type DropdownHandle } from '@/components/molecules/Dropdown/Dropdown';
import type { DropdownOption } from '@/components/molecules/Dropdown/types';
import { useFieldRef } from '@/hooks/forms/useFieldRef';

import { styles } from './styles';

interface DropdownFieldProps<Values extends FieldValues, Option> {
  form: UseFormReturn<Values>;
  name: FieldPath<Values>;
  title: string;
  placeholder: string;
  /** The message while nothing is chosen. */
  required: string;
  options: readonly Option[];
  onChoose?: (option: Option) => void;
  /** Its list lies over the fields with a lower one. */
  layer?: number;
  testID: string;
  ref?: Ref<DropdownHandle>;
}

/** A choice that a form needs. The form holds the whole option. */
export function DropdownField<Values extends FieldValues, Option extends DropdownOption>({
  form,
  name,
  title,
  required,
  options,
  onChoose,
  layer = 1,
  ...box
}: DropdownFieldProps<Values, Option>) {
  const { field, fieldState } = useController({ control: form.control, name, rules: { required } });
  // The box reports a blur when it is first drawn, which must not colour an untouched form.
  const wasOpened = useRef(false);

  return (
    <View ref={useFieldRef(field.ref)} style={[styles.field, { zIndex: layer }]}>
      <Text style={[styles.title, fieldState.invalid && styles.wrong]}>{title}</Text>
      <Dropdown<Option>
        {...box}
        data={options}
        selectedValue={field.value}
        isShowSelectedValue
        errorMessage={fieldState.error?.message}
        onClearError={() => {
          wasOpened.current = true;
          form.clearErrors(name);
        }}
        onBlur={() => wasOpened.current && form.trigger(name)}
        onChangeText={option => {
          field.onChange(option);
          onChoose?.(option);
        }}
      />
    </View>
  );
}
