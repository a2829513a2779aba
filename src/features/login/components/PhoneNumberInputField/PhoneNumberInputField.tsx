/*
 * Wraps the controlled input as a phone field whose keyboard depends on the market. The props it
 * decides itself are taken out of the accepted type, so callers can't pass them by mistake.
 */
import type { ComponentProps } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { ControlledInputField } from '@/components/molecules/InputField';
import { useEnv } from '@/config/build';
import { getPhoneNumberKeyboardType } from '@/config/fields/fieldRules';
import { siteNumber } from '@/config/markets';
import { fieldStyles } from '@/features/login/components/fieldStyles';
import { color } from '@/theme';

type FieldProps<Values extends FieldValues, Name extends FieldPath<Values>> = ComponentProps<
  typeof ControlledInputField<Values, Name>
>;

/**
 * Reads the environment with a hook, so it must be rendered as a component and not called like a
 * plain function.
 */
export const PhoneNumberInputField = <Values extends FieldValues, Name extends FieldPath<Values>>(
  props: Omit<FieldProps<Values, Name>, 'isRight' | 'secureTextEntry' | 'keyboardType' | 'placeholderTextColor'>,
) => (
  <View style={fieldStyles.field} testID="vw_input_field_phone">
    <ControlledInputField
      {...props}
      isRight
      keyboardType={getPhoneNumberKeyboardType(siteNumber(useEnv().API_SITE_ID))}
      placeholderTextColor={color._Disable_Text}
    />
  </View>
);
