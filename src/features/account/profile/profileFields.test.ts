/*
 * Checks which fields a market shows and which values profileFault lets pass. The first table
 * packs the fields into one text, with "!" after a name that must be filled and brackets around
 * one that is read-only, so their order is checked too.
 */
import { CountrySiteId } from '@/config/markets';

import { profileFault, profileFields } from './profileFields';

const rules = {
  messages: { nameRequired: 'name', lastNameRequired: 'last', secondLastNameRequired: 'second', emailInvalid: 'mail' },
  refused: { characters: '<>', message: 'characters' },
};

test.each([
  ['Colombia', 'name! surname! email'],
  ['Mexico', 'name! surname! secondLastName! (email)'],
  ['Poland', 'name! surname! (email)'],
  ['NewZealand', 'name! surname!'],
  ['Russia', 'name surname email'],
] as const)('%s shows %s', (market, shown) => {
  const fields = profileFields(CountrySiteId[market]).map(field => {
    // An empty value is a fault only where the field has a missing message, which tells required
    // fields from optional ones.
    const name = profileFault(field, '', rules) === true ? field.name : `${field.name}!`;
    return field.isReadOnly ? `(${name})` : name;
  });
  expect(fields.join(' ')).toBe(shown);
});

test.each([
  ['surname', "O'Neil", true],
  ['surname', 'a<b', 'characters'],
  ['email', 'A@SHOP.CO', true],
  ['email', 'a@shop.c', 'mail'],
] as const)('%s "%s": %s', (name, value, fault) => {
  expect(profileFault({ name }, value, rules)).toBe(fault);
});
