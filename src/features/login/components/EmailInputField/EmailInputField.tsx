/*
 * An email field for react-hook-form that fixes the look and leaves value, rules and handlers to
 * the caller.
 */
import type { ComponentProps } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { ControlledInputField } from '@/components/molecules/InputField';
import { fieldStyles } from '@/features/login/components/fieldStyles';
import { color } from '@/theme';

/**
 * Only these props can be passed; Name must be a path within Values, so a misspelt field fails to
 * compile.
 */
type FieldProps<Values extends FieldValues, Name extends FieldPath<Values>> = Pick<
  ComponentProps<typeof ControlledInputField<Values, Name>>,
  | 'control'
  | 'name'
  | 'rules'
  | 'testID'
  | 'title'
  | 'placeholder'
  | 'onChangeText'
  | 'onFocus'
  | 'length'
  | 'onErrorIconClick'
>;

/**
 * Automatic capitals are off, as they would alter a typed address.
 */
export const EmailInputField = <Values extends FieldValues, Name extends FieldPath<Values>>(
  props: FieldProps<Values, Name>,
) => (
  <View style={fieldStyles.field} testID="vw_input_field_email">
    <ControlledInputField {...props} isRight autoCapitalize="none" placeholderTextColor={color._Disable_Text} />
  </View>
);
