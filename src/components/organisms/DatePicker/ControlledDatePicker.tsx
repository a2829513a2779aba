/*
 * Joins the date field to react-hook-form. The form's value goes down as `dateObject` and its
 * validation state as the error props. An applied range comes back up as one object, first to the
 * form and then to the caller, whose handler therefore runs after the form was told.
 */
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';

import type { DateRange } from '@/filters/dateRange';
import { useFieldRef } from '@/hooks/forms/useFieldRef';

import { DatePicker, type DatePickerProps } from './DatePicker';

/**
 * The form supplies the omitted props, so a caller can't set them. `onChange` returns below with
 * one range instead of three arguments.
 */
interface ControlledDatePickerProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends Omit<DatePickerProps, 'dateObject' | 'isError' | 'errorMessage' | 'onChange'>,
    Pick<UseControllerProps<Values, Name>, 'control' | 'name' | 'rules'> {
  onChange?: (range: Required<DateRange>) => void;
}

/** A date field of a form. Its value is a `DateRange`, or nothing yet. */
export function ControlledDatePicker<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  onChange,
  ...others
}: ControlledDatePickerProps<Values, Name>) {
  const { field, fieldState } = useController({ control, name, rules });
  return (
    <DatePicker
      {...others}
      ref={useFieldRef(field.ref)}
      dateObject={field.value ?? {}}
      isError={fieldState.invalid}
      errorMessage={fieldState.error?.message}
      onChange={(start, end, period) => {
        // The form and the caller get the same object, so neither should change it in place.
        const range = { start, end, period };
        field.onChange(range);
        onChange?.(range);
      }}
    />
  );
}
