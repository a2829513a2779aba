/*
 * Checks the address form's rules and its way from a stored address to the values and back. The
 * message texts are replaced by their names, so a verdict can be compared by key.
 */
import { named } from '@/testing/namedTexts';
import { validationTexts } from '@/translations/texts/validation';

import { addressChecks, customAddressOf, formValuesOf } from './addressForm';

// With a length of 11, ten digits are too few, and eleven characters with a letter fail as well.
// Without a length even an empty id passes.
test.each([
  ['socialId', '1234567890', 11, 'socialIdNumberRequired'],
  ['socialId', '1234567890a', 11, 'socialIdNumberRequired'],
  ['socialId', '', 11, 'idRequired'],
  ['socialId', '', undefined, true],
  ['phone', '+90532', 11, 'phoneInvalid'],
  ['name', 'Ana <b>', 11, 'Error_Characters_Not_Allowed'],
  ['name', 'Ayşe Öz', 11, true],
] as const)('the %s "%s"', (field, value, socialIdLength, verdict) => {
  expect(addressChecks(named(validationTexts), '<>', socialIdLength)[field](value)).toBe(verdict);
});

test('an edited address keeps its place and what the form does not show; a chosen place travels as its id', () => {
  // The number 12 comes back as the text "12", and the chosen city travels as "34", its id.
  const edited = { buildingNumber: 12, socialId: '123', district: 'Moda', position: 0 };
  const values = { ...formValuesOf(edited), city: { id: 34, label: 'İstanbul', value: 'ist' } };
  expect(customAddressOf(values, 'TR', edited)).toMatchObject({ ...edited, buildingNumber: '12', city: '34' });
  expect(customAddressOf(values, 'TR')).not.toHaveProperty('position');
});
