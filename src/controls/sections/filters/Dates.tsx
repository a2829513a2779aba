/*
 * Shows the date picker empty, preselected, filled, for a range and inside a form. `Picker` holds
 * the chosen dates in its own state, while in `Form` react-hook-form holds them.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { Button } from '@/components/atoms/Button';
import { ControlledDatePicker, DatePicker } from '@/components/organisms/DatePicker';
import type { DatePickerProps } from '@/components/organisms/DatePicker/DatePicker';
import { InLanguages } from '@/controls/InLanguages';
import type { DateRange } from '@/filters/dateRange';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { DateFormat, DateTime } from '@/utils/dateTime';

const { SINGLE, MULTIPLE } = DatePicker.Types;

/**
 * The title is also the heading of the modal and the test ID, so each picker needs a different
 * one.
 */
function Picker({ title, dateObject = {}, type = SINGLE, ...others }: Partial<DatePickerProps>) {
  const { CalendarTranslation } = useTranslate();
  // `dateObject` only sets the first value; afterwards `onChange` replaces start, end and period
  // together.
  const [range, setRange] = useState(dateObject);
  return (
    <DatePicker
      {...others}
      type={type}
      title={title}
      modalTitle={title}
      translate={CalendarTranslation}
      dateObject={range}
      onChange={(start, end, period) => setRange({ start, end, period })}
      testID={title}
    />
  );
}

function Form() {
  const { CalendarTranslation } = useTranslate();
  // The field starts undefined. Sending it like that fails the `required` rule, so the empty
  // submit callback is not called.
  const { control, handleSubmit } = useForm<{ opened?: DateRange }>();
  return (
    <>
      <ControlledDatePicker
        control={control}
        name="opened"
        rules={{ required: 'Please choose a day.' }}
        type={SINGLE}
        title="In a form"
        modalTitle="When did your store open?"
        translate={CalendarTranslation}
        testID="In a form"
      />
      <Button isTextButton title="Send the form" onPress={handleSubmit(() => {})} testID="send_date" />
    </>
  );
}

export default function Dates() {
  // A single day is given as a range that starts and ends on it, as in the date of birth.
  return (
    <InLanguages>
      <Picker title="Empty" placeholder="DD/MM/YYYY" />
      <Picker title="Today preselected" initialSelectedDate={DateTime().format(DateFormat.GGGG_MM_DD)} />
      <Picker title="Date of birth" dateObject={{ start: '1990-05-12', end: '1990-05-12' }} />
      <Picker title="A range" type={MULTIPLE} />
      <Form />
    </InLanguages>
  );
}
