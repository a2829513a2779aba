/*
 * Connects a dropdown to a form field that must be filled. The dropdown writes the chosen option
 * into the form, and opening or closing its list decides when the missing-choice message is shown.
 */
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { View } from 'react-native';

import type { DropdownOption } from '@/components/molecules/Dropdown';
import { ControlledDropdownPicker } from '@/components/molecules/DropdownPicker';

import { styles } from './styles';

interface DropdownFieldProps<Values extends FieldValues, Option> {
  form: UseFormReturn<Values>;
  name: FieldPath<Values>;
  title: string;
  placeholder: string;
  /** The message while nothing is chosen. */
  required: string;
  options: readonly Option[];
  /**
   * Told of a choice in addition to the form, for what else depends on it.
   */
  onChoose?: (option: Option) => void;
  testID: string;
}

/** A choice that a form needs. The form holds the whole option. */
export function DropdownField<Values extends FieldValues, Option extends DropdownOption>({
  form,
  name,
  title,
  required,
  options,
  onChoose,
  ...others
}: DropdownFieldProps<Values, Option>) {
  // Opening clears the message while the person chooses; closing checks this one field again, so
  // leaving without a choice brings it back.
  return (
    <View style={styles.field}>
      <ControlledDropdownPicker
        {...others}
        control={form.control}
        name={name}
        rules={{ required }}
        label={title}
        modalTitle={title}
        items={options}
        disabled={options.length === 0}
        onChange={onChoose}
        onToggle={isOpen => (isOpen ? form.clearErrors(name) : form.trigger(name))}
        showCloseIcon
      />
    </View>
  );
}
