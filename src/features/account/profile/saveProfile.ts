import { changeFromNewest, updateAccountAction } from '@/features/session/account/account';
import type { Customer } from '@/features/session/types';

import type { ProfileValues } from './profileFields';

export const profileValuesOf = (customer: Customer | undefined): ProfileValues => ({
  name: customer?.firstName ?? '',
  surname: customer?.lastName ?? '',
  secondLastName: customer?.secondLastName ?? '',
  email: customer?.email ?? '',
});

/** Saves what the user has typed. All values travel, and the others go as the account holds them now. */
export const saveProfileAction = changeFromNewest(updateAccountAction, (typed: ProfileValues, { loaded, newest }) => {
  const [before, now] = [profileValuesOf(loaded), profileValuesOf(newest)];
  const toSend = (name: keyof ProfileValues) => (typed[name] === before[name] ? now : typed)[name];
  return {
    firstName: toSend('name'),
    lastName: toSend('surname'),
    secondLastName: toSend('secondLastName'),
    email: toSend('email'),
  };
});
