/*
 * Shows the input field in its different roles: plain, with icons, as an opener for a picker, read
 * only, wrong and as a password. Three of the fields are backed by state; the others have a fixed
 * value or none. The whole page sits inside InMarket, which the other simple text inputs do
 * without.
 */
import { useState } from 'react';

import { Icon } from '@/components/atoms/Icon';
import { InputField } from '@/components/molecules/InputField';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';

export default function InputFields() {
  // Passed back through onChangeText; the limit of 20 is left to the field by way of length.
  const [store, setStore] = useState('');
  // Filled from the start, so there is something to hide and to reveal.
  const [password, setPassword] = useState('Long-secret1');
  // Counts presses in place of opening a real picker. At 0 the field gets an empty value, which
  // leaves the placeholder to show; the first press makes it "Pressed 1 times".
  const [taps, setTaps] = useState(0);
  return (
    <InMarket>
      <Example name="With a hint">
        <InputField
          title="Name of your store"
          placeholder="Corner shop"
          subTitle="As it stands on your invoices"
          value={store}
          onChangeText={setStore}
          length={20}
          testID="store"
        />
      </Example>
      <Example name="With icons">
        <InputField title="Search" leftIcon="magnifying-glass" placeholder="Orange lemonade" />
        <InputField
          title="Delivery by"
          leftIcon="truck-delivery"
          leftIconType={Icon.Types.MaterialCommunityIcons}
          leftIcon2="time-outline"
          value="Thursday, 9:00"
          highlightInputField
        />
      </Example>
      <Example name="Opens a picker">
        <InputField
          title="Delivery date"
          leftIcon="calendar"
          placeholder="DD/MM/YYYY"
          value={taps ? `Pressed ${taps} times` : ''}
          clickable
          onPressTextInput={() => setTaps(taps + 1)}
          testID="date"
        />
      </Example>
      <Example name="Read only">
        <InputField title="Customer number" value="1204 5560" readOnly />
      </Example>
      <Example name="Wrong">
        <InputField title="Tax number" value="12" isRight isError errorMessage="The tax number has 10 digits." />
      </Example>
      <Example name="Password">
        <InputField
          title="Password"
          value={password}
          onChangeText={setPassword}
          secureTextEntry
          isRight
          subTitle="Both passwords match"
          isPasswordMatch
          testID="password"
        />
      </Example>
    </InMarket>
  );
}
