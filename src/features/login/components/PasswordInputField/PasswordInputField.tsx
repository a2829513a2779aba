/*
 * Wraps the controlled input as a password field with fixed masking and placeholder colour. Those
 * two props are removed from the accepted type, and are also set after the spread, so a caller
 * can't override them.
 */
import type { ComponentProps } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { ControlledInputField } from '@/components/molecules/InputField';
import { fieldStyles } from '@/features/login/components/fieldStyles';
import { color } from '@/theme';

/**
 * Keeps the field's name tied to the paths of the form's own values.
 */
type FieldProps<Values extends FieldValues, Name extends FieldPath<Values>> = ComponentProps<
  typeof ControlledInputField<Values, Name>
>;

/** Its eye toggle gives way to the icon of an error; `isRight` false draws neither. */
export function PasswordInputField<Values extends FieldValues, Name extends FieldPath<Values>>({
  isRight = true,
  ...others
}: Omit<FieldProps<Values, Name>, 'secureTextEntry' | 'placeholderTextColor'>) {
  return (
    <View style={fieldStyles.field} testID="vw_input_field_password">
      <ControlledInputField {...others} isRight={isRight} secureTextEntry placeholderTextColor={color._Disable_Text} />
    </View>
  );
}
