/*
 * Checks that a failed conversion ends in an alert and clears the loading flag, and that a missing
 * document never reaches the converter. The converter is a mock whose promise the test rejects by
 * hand, which gives it time to see the flag while it is still set.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { createPdf } from '@/platform/pdf';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { LegalPolicyView } from '@/translations/keys/registration';

import { useCreatePDF } from './useCreatePDF';

jest.mock('@/platform/permissions/permissions', () => jest.requireActual('@/platform/permissions/permissions.web'));
jest.mock('@/platform/pdf', () => ({ createPdf: jest.fn() }));

// Only one key has a text in each run, so the second run proves the fallback to the general
// message.
test.each([LegalPolicyView.pdf_download_failed, 'authenticate.something_went_wrong'])(
  'a document that can’t be converted is reported by %s, and the screen is free again',
  async key => {
    jest.clearAllMocks();
    const alert = jest.spyOn(Alert, 'alert').mockImplementation();
    const store = createTestStore({ global: { currentLanguage: 'en', translation: { [key]: { en: 'Failed' } } } });
    const { result } = renderHook(useCreatePDF, { wrapper: appProviders(store) });

    await act(() => result.current.downloadCreatePDF('Terms', undefined));
    expect(createPdf).not.toHaveBeenCalled();

    // Replaced as soon as the promise below is constructed, since its executor runs at once.
    let fail = () => {};
    jest.mocked(createPdf).mockReturnValue(
      new Promise((_, reject) => {
        fail = () => reject(new Error('No room'));
      }),
    );
    // The `void` keeps `act` from waiting for the download, which can't finish before `fail` is
    // called.
    await act(async () => void result.current.downloadCreatePDF('Terms', '<p>All</p>'));
    expect(result.current.isDownloadLoading).toBe(true);
    await act(async () => fail());
    expect(result.current.isDownloadLoading).toBe(false);
    expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['', 'Failed']);
  },
);
