/*
 * Runs the mail branch of `useRewardCodeStep` against a mocked sender, once for a sent code, once
 * for a lock and once for no answer. Each run opens the phone step, switches to mail, sends an
 * address and then completes, checking the modal's props and the overlay on the way.
 */
import { act, renderHook } from '@testing-library/react-native';

import { responseStatus } from '@/config/codes/responseStatus';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useRewardCodeStep } from './useRewardCodeStep';

const mockSend = jest.fn();
// The factory is hoisted above the constants, so `mockSend` is touched only inside the innermost
// function, which runs later.
jest.mock('@/features/codes/phoneCodes', () => ({ sendMailCode: (request: object) => async () => mockSend(request) }));
jest.mock('@/hooks/formats/useTranslate', () => ({
  useTranslate: () => ({ Translate: { Authentication_default_email_confirmation_code_info: 'Sent to {phone}' } }),
}));

test.each([
  { answer: true, isSent: true, isLocked: false, hasFailed: false },
  { answer: responseStatus.LOCKED_OTP_VERIFICATION, isSent: false, isLocked: true, hasFailed: false },
  { answer: undefined, isSent: false, isLocked: false, hasFailed: true },
])('a code by mail that is answered with $answer', async ({ answer, isSent, isLocked, hasFailed }) => {
  mockSend.mockReturnValue(answer);
  const onVerified = jest.fn();
  const store = createTestStore();
  const { result } = renderHook(() => useRewardCodeStep(onVerified), { wrapper: appProviders(store) });
  act(() => result.current.start());
  act(() => result.current.modal.onPressEmailVerify?.());
  // The address carries a tag, to show that it is sent as typed but does not reach the description
  // as markup.
  await act(async () => result.current.modal.onEmailVerification({ email: '<b>@mail.test' }));

  expect(mockSend).toHaveBeenLastCalledWith(expect.objectContaining({ email: '<b>@mail.test' }));
  expect(result.current.modal).toMatchObject({
    startVerificationFlow: false,
    isEmailVerification: true,
    verifyRequestCodeVisible: isSent,
    showLockedErrorModalView: isLocked,
    emailDescription: expect.not.stringContaining('<b>'),
  });
  expect(onVerified).not.toHaveBeenCalled();
  // The overlay opens after a delay, so its absence proves nothing until that time has passed.
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(store.getState().overlay.showOverlay).toBe(hasFailed);

  act(() => result.current.modal.onEmailVerificationComplete?.());
  expect(onVerified).toHaveBeenCalledTimes(1);
  expect(result.current.modal.isEmailVerification).toBe(false);
});
