/*
 * Binds a TextCheckBox to one field of a react-hook-form form. The field's value decides the tick,
 * and a press writes the opposite back to the form before the caller hears of it. No state is kept
 * here, so a value set by the form itself shows as well.
 */
import { type Control, type FieldPath, type FieldValues, type RegisterOptions, useController } from 'react-hook-form';

import { useFieldRef } from '@/hooks/forms/useFieldRef';

import { TextCheckBox, type TextCheckBoxProps } from './TextCheckBox';

interface ControlledTextCheckBoxProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends Omit<TextCheckBoxProps, 'checked' | 'onPress' | 'testID'> {
  control: Control<Values>;
  name: Name;
  rules?: Omit<RegisterOptions<Values, Name>, 'valueAsNumber' | 'valueAsDate' | 'setValueAs' | 'disabled'>;
  /** Told the new value. */
  onPress?: (isChecked: boolean) => void;
  testID?: string;
}

/** A field of a form that is ticked or not. The form shows its errors. */
export function ControlledTextCheckBox<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  onPress,
  testID = 'controlled_text_check_box',
  ...others
}: ControlledTextCheckBoxProps<Values, Name>) {
  const { field } = useController({ control, name, rules });

  const toggle = () => {
    // A field without a default is undefined, which counts as not ticked: its first press gives
    // true.
    const isChecked = !field.value;
    field.onChange(isChecked);
    onPress?.(isChecked);
  };
  const ref = useFieldRef(field.ref);
  return <TextCheckBox {...others} ref={ref} checked={!!field.value} onPress={toggle} testID={testID} />;
}
