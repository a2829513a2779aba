import { responseStatus } from '@/config/codes/responseStatus';
import { passwordRefusals } from '@/features/passwords/passwordFault';

export interface PasswordChange {
  currentPassword: string;
  newPassword: string;
  confirmPassword: string;
}

type TextName =
  NonNullable<(typeof passwordRefusals)[string]> | 'Error_title_130' | 'AccountView_NewPassword_sameAs_OldPassword';

/** The fields that a business code marks as wrong, each with the name of its text where it has one. */
export function passwordRefusal(code: string): { field: keyof PasswordChange; text?: TextName }[] {
  if (code === responseStatus.INCORRECT_CURRENT_PASSWORD)
    return [{ field: 'currentPassword', text: 'Error_title_130' }];
  const text = passwordRefusals[code];
  if (text) {
    return [
      { field: 'newPassword', text },
      { field: 'confirmPassword', text },
    ];
  }
  return [
    { field: 'currentPassword' },
    { field: 'newPassword' },
    { field: 'confirmPassword', text: 'AccountView_NewPassword_sameAs_OldPassword' },
  ];
}
