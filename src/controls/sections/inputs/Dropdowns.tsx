/*
 * Compares the dropdown that opens in place with the picker that opens a sheet. The first three
 * fields share one city, so a choice in one shows up in the others, while the reason has a state
 * of its own. The error under the first field is a plain flag, not the result of a check.
 */
import { useState } from 'react';

import { Dropdown, type DropdownOption } from '@/components/molecules/Dropdown';
import { DropdownPicker } from '@/components/molecules/DropdownPicker';
import { Example } from '@/controls/Example';

/**
 * Label and value are the same text, so the value of a chosen option can be read as the city's
 * name.
 */
const cities = ['Gdańsk', 'Kraków', 'Łódź', 'Poznań', 'Szczecin', 'Warszawa', 'Wrocław', 'Zakopane'].map(label => ({
  label,
  value: label,
}));

export default function Dropdowns() {
  // Keeps the whole option, undefined until one is chosen. Dropdown takes it as it is,
  // DropdownPicker wants its value alone, hence city?.value there.
  const [city, setCity] = useState<DropdownOption>();
  const [reason, setReason] = useState<DropdownOption>();
  // Starts as true to show the message at once. onClearError takes it away, and nothing here
  // brings it back.
  const [hasError, setError] = useState(true);
  return (
    <>
      <Dropdown
        data={cities}
        selectedValue={city}
        onChangeText={setCity}
        placeholder="Choose your city"
        errorMessage={hasError ? 'Please choose a city.' : ''}
        onClearError={() => setError(false)}
        testID="city"
      />
      <Dropdown
        data={cities}
        selectedValue={city}
        onChangeText={setCity}
        placeholder="The same, marked in the list"
        isShowSelectedValue
        testID="marked-city"
      />
      <Example name="Opens a sheet">
        <DropdownPicker
          label="City"
          modalTitle="Choose your city"
          placeholder="None yet"
          items={cities}
          value={city?.value}
          onChange={setCity}
          showCloseIcon
          testID="city-picker"
        />
      </Example>
      <Example name="Opens a sheet that only its button closes">
        <DropdownPicker
          label="Reason"
          modalTitle="What is it about?"
          placeholder="Choose a reason"
          items={[
            { label: 'My order has not arrived', value: 1 },
            { label: 'My points are missing', value: 2 },
          ]}
          value={reason?.value}
          onChange={setReason}
          showWavyBorderUnderTitle
          useManualBottomButton
          bottomButtonText="Done"
          testID="reason-picker"
        />
      </Example>
      <Example name="Disabled">
        <DropdownPicker label="Country" items={[{ label: 'Poland', value: 'PL' }]} value="PL" disabled />
      </Example>
    </>
  );
}
