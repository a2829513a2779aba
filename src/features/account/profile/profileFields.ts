import { charactersNotAllowedValidation, emailRegex } from '@/config/fields/validation';
import { removeFeatureFromCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';

export interface ProfileValues {
  name: string;
  surname: string;
  secondLastName: string;
  email: string;
}

interface ProfileField {
  name: keyof ProfileValues;
  isReadOnly?: boolean;
  /** The name of the message for an empty field; without it the field may stay empty. */
  missing?: 'nameRequired' | 'lastNameRequired' | 'secondLastNameRequired';
}

/** The fields that a market shows, in their order. The others are saved as they were loaded. */
export function profileFields(siteId: SiteId): ProfileField[] {
  const { isMexico, changeEmailEnabled } = useFeatureFlags(siteId);
  const needsNames = !removeFeatureFromCountry(keysForFeatureRemoval.NameAndSurnameFieldValidation, siteId);
  const hasEmail = !removeFeatureFromCountry(keysForFeatureRemoval.EmailAddress, siteId);
  const fields: (ProfileField | false)[] = [
    { name: 'name', missing: needsNames ? 'nameRequired' : undefined },
    { name: 'surname', missing: needsNames ? 'lastNameRequired' : undefined },
    isMexico && { name: 'secondLastName', missing: 'secondLastNameRequired' },
    hasEmail && { name: 'email', isReadOnly: isMexico || changeEmailEnabled },
  ];
  return fields.filter(field => field !== false);
}

export interface ProfileRules {
  messages: Record<NonNullable<ProfileField['missing']> | 'emailInvalid', string>;
  /** What no name may hold, and the message that says so. */
  refused: { characters?: string; message: string };
}

/** What is wrong with a field's value; else true. */
export function profileFault({ name, missing }: ProfileField, value: string, rules: ProfileRules): string | true {
  const { messages, refused } = rules;
  if (!value) return missing ? messages[missing] : true;
  if (name === 'email') return emailRegex.test(value) || messages.emailInvalid;
  return charactersNotAllowedValidation(value, refused.characters, refused.message);
}
