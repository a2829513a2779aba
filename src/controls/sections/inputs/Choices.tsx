/*
 * Shows radio buttons and switches, some of them live and some fixed. The radio buttons hold no
 * group of their own: the choice is one name in the state, and a button is on when its name equals
 * it.
 */
import { useState } from 'react';

import { RadioButton } from '@/components/atoms/RadioButton';
import { Switch } from '@/components/atoms/Switch';
import { SwitchRow } from '@/components/molecules/SwitchRow';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';

const stores = ['Corner shop', 'Station kiosk'];

export default function Choices() {
  // Starts on the first store, so one button is on from the beginning.
  const [store, setStore] = useState(stores[0]);
  // Shared by three switches. The second one shows the opposite, so a press on either flips both,
  // and the row passes its new value straight to setOn.
  const [isOn, setOn] = useState(true);
  return (
    <>
      <Example name="One of two">
        {stores.map(name => (
          <RadioButton
            key={name}
            value={name === store}
            title={name}
            onPress={() => setStore(name)}
            textContainerStyle={styles.beside}
          />
        ))}
      </Example>
      <Example name="With a second text">
        <RadioButton
          title="Garden café"
          subTitle="Long Street 12, second yard on the left"
          textContainerStyle={styles.beside}
          subTitleStyle={styles.flush}
        />
      </Example>
      <Example name="Can't be chosen">
        <RadioButton isShowDisableRadinButton title="New store, not checked yet" />
      </Example>
      <Example name="Switch: on and off">
        <Switch value={isOn} onPress={() => setOn(!isOn)} />
        <Switch value={!isOn} onPress={() => setOn(!isOn)} />
      </Example>
      <Example name="Row with a switch">
        <SwitchRow title="Notifications" value={isOn} onClick={setOn} />
      </Example>
    </>
  );
}
