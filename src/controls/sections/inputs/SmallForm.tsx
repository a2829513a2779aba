/*
 * Puts the form fields together in one working form under react-hook-form. The rules sit on the
 * fields, and the return key leads from name through phone, email and store, then from password to
 * confirmation. The two password fields watch each other: both get the other's current text and
 * can set or clear the error on the confirmation. A submit that passes all rules stores the name,
 * which brings up the welcome line.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { Text } from '@/components/atoms/Text';
import type { DropdownOption } from '@/components/molecules/Dropdown';
import { ControlledDropdownPicker } from '@/components/molecules/DropdownPicker';
import { ControlledInputField, InputField } from '@/components/molecules/InputField';
import { constants } from '@/config/constants/account';
import {
  charactersNotAllowedValidation,
  emailRegex,
  passwordRegex,
  phoneNumberRegex,
  usernameContainsValidation,
} from '@/config/fields/validation';
import { InMarket } from '@/controls/InMarket';

interface Account {
  name: string;
  phone: string;
  /**
   * May stay empty: it has no required rule, and react-hook-form skips a pattern when there is no
   * text.
   */
  email: string;
  /**
   * Null until a store is chosen, which the required rule turns down.
   */
  store: DropdownOption | null;
  /**
   * Written without white space by its onChangeText, so "ab c" is set as "abc".
   */
  password: string;
  confirmation: string;
}

const stores = ['Kiosk', 'Grocery', 'Café', 'Petrol station'].map(label => ({ label, value: label }));

export default function SmallForm() {
  const [savedName, setSavedName] = useState('');
  // With onTouched a field is first checked when it loses the focus and from then on at every
  // change. The defaults are also what resetField goes back to when an error icon is pressed.
  const { control, handleSubmit, setFocus, resetField, watch, setValue, setError, clearErrors } = useForm<Account>({
    mode: 'onTouched',
    defaultValues: { name: '', phone: '', email: '', store: null, password: '', confirmation: '' },
  });
  // Makes the form render again when one of the three changes, so that passwordHelp gets fresh
  // texts.
  const [phone, password, confirmation] = watch(['phone', 'password', 'confirmation']);
  // An error set by hand doesn't last: the next check of the field drops it if the rules pass.
  const setMismatch = () => setError('confirmation', { message: '' });
  // Takes away the error alone. The rules stay and run again on submit.
  const clearMismatch = () => clearErrors('confirmation');

  return (
    <InMarket>
      <ControlledInputField
        control={control}
        name="name"
        rules={{
          required: 'Please enter your name.',
          // A text returned from validate becomes the error message, so the wording is handed in
          // here.
          validate: name => charactersNotAllowedValidation(name, '<>', 'Please leave out < and >.'),
        }}
        title="Your name"
        isRight
        onErrorIconClick={() => resetField('name')}
        returnKeyType="next"
        onSubmitEditing={() => setFocus('phone')}
        testID="name"
      />
      <ControlledInputField
        control={control}
        name="phone"
        rules={{
          required: 'Please enter your phone number.',
          pattern: { value: phoneNumberRegex, message: 'Please start with a 0 and use only digits.' },
        }}
        title="Phone number"
        keyboardType="phone-pad"
        isRight
        onErrorIconClick={() => resetField('phone')}
        returnKeyType="next"
        onSubmitEditing={() => setFocus('email')}
        testID="phone"
      />
      <ControlledInputField
        control={control}
        name="email"
        rules={{ pattern: { value: emailRegex, message: 'Please enter an address such as ann@shop.com.' } }}
        title="Email (optional)"
        keyboardType="email-address"
        isRight
        onErrorIconClick={() => resetField('email')}
        returnKeyType="next"
        onSubmitEditing={() => setFocus('store')}
        testID="email"
      />
      <ControlledDropdownPicker
        control={control}
        name="store"
        rules={{ required: 'Please choose what kind of store you have.' }}
        label="Your store"
        modalTitle="What kind of store do you have?"
        placeholder="Choose one"
        items={stores}
        testID="store-kind"
      />
      <ControlledInputField
        control={control}
        name="password"
        rules={{
          required: 'Please enter a password.',
          pattern: { value: passwordRegex, message: constants.validateErrorPassword },
          // Reads the phone number from the form's values, as it serves as the user name here. A
          // later change of the phone doesn't check the password again until it is edited, left or
          // submitted.
          validate: (value, account) => usernameContainsValidation(value, account.phone),
        }}
        title="Password"
        secureTextEntry
        isRight
        onErrorIconClick={() => resetField('password')}
        onChangeText={text => setValue('password', text.replace(/\s/g, ''))}
        passwordHelp={{ enable: true, username: phone, password: confirmation, setError: setMismatch }}
        onClearError={clearMismatch}
        returnKeyType="next"
        onSubmitEditing={() => setFocus('confirmation')}
        testID="new-password"
      />
      <ControlledInputField
        control={control}
        name="confirmation"
        rules={{
          required: 'Please enter the password again.',
          // Returns a plain false on a mismatch, so this rule fails without a message of its own.
          validate: (value, account) => value === account.password,
        }}
        title="Password again"
        secureTextEntry
        isRight
        onErrorIconClick={() => resetField('confirmation')}
        passwordHelp={{ enable: true, password, setError: setMismatch }}
        passwordType={InputField.PasswordType.ConfirmPassword}
        onClearError={clearMismatch}
        testID="confirmation"
      />
      <ButtonRightArrow title="Open account" onPress={handleSubmit(({ name }) => setSavedName(name))} testID="submit" />
      {!!savedName && <Text testID="saved">Welcome, {savedName}!</Text>}
    </InMarket>
  );
}
