/*
 * Shows the bare text input in five states, each in a frame from the styles because the examples
 * supply the border from outside. The first is controlled by state; those with a defaultValue keep
 * what is typed by themselves.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TextInput } from '@/components/atoms/TextInput';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';

export default function TextInputs() {
  // Has to be set on every change, or the field would fall back to its old text. It starts with 11
  // of the 20 characters.
  const [name, setName] = useState('Corner shop');
  return (
    <>
      <Example name="With text, at most 20 characters">
        <View style={styles.inputFrame}>
          <TextInput value={name} onChangeText={setName} length={20} testID="name-of-store" />
        </View>
      </Example>
      <Example name="Empty">
        <View style={styles.inputFrame}>
          <TextInput placeholder="Search for products" />
        </View>
      </Example>
      <Example name="Wrong">
        <View style={styles.inputFrame}>
          <TextInput defaultValue="0048 12" error />
        </View>
      </Example>
      <Example name="Disabled">
        <View style={styles.inputFrame}>
          <TextInput value="Customer 1204" disable />
        </View>
      </Example>
      <Example name="Hidden">
        <View style={styles.inputFrame}>
          <TextInput defaultValue="long-secret" secureTextEntry />
        </View>
      </Example>
    </>
  );
}
