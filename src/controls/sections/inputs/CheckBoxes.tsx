/*
 * Shows check boxes by themselves, with a label and as a form field. Two of the examples share one
 * state, so pressing either changes both, while the form field keeps its value in react-hook-form.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { CheckBox, ControlledTextCheckBox, TextCheckBox } from '@/components/atoms/CheckBox';
import { Example } from '@/controls/Example';

export default function CheckBoxes() {
  const [isChecked, setChecked] = useState(true);
  // Has no default values, so newsletter starts out undefined rather than false. Nothing is
  // submitted here; the form is there for its control.
  const { control } = useForm<{ newsletter: boolean }>();
  const toggle = () => setChecked(!isChecked);
  return (
    <>
      <Example name="With a link">
        <CheckBox
          value={isChecked}
          onPress={toggle}
          title="I have read and accept the"
          subTitle="terms and conditions"
          onSubtitlePress={() => {}}
        />
      </Example>
      <Example name="Not checked">
        <CheckBox title="Remember me" />
      </Example>
      <Example name="Disabled">
        <CheckBox value iconDisabled title="Text messages" />
        <CheckBox iconDisabled title="Mails" />
      </Example>
      <Example name="With a label">
        <TextCheckBox checked={isChecked} onPress={toggle} label="Only what is in stock" testID="in-stock" />
      </Example>
      <Example name="Field of a form">
        <ControlledTextCheckBox control={control} name="newsletter" label="Send me the newsletter" />
      </Example>
    </>
  );
}
