/*
 * Checks which ID types the beneficiary form offers, using a store with its own content in a fixed
 * market and language.
 */
import { renderHook } from '@testing-library/react-native';

import type { SentContent } from '@/state/global/types';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { useRewardBeneficiary } from './useRewardBeneficiary';

test('an ID type without a value in the current language is not offered, since an order would go out without it', () => {
  setMarket('Colombia');
  const tags = ['RewardBeneficiaryIDTypes'];
  // With English as the language, the first entry has neither a title nor a content to read, so
  // its value is empty and it is dropped. The second yields the label Passport from its content
  // and the value PA from its title.
  const contentData: SentContent[] = [
    { id: '1', tags, title: { es: 'CC' }, content: { es: 'Cédula' } },
    { id: '2', tags, title: { es: 'PA', en: 'PA' }, content: { es: 'Pasaporte', en: 'Passport' } },
  ];
  const { wrapper } = inScreen(createTestStore({ global: { currentLanguage: 'en', contentData } }));
  const { result } = renderHook(useRewardBeneficiary, { wrapper });
  expect(result.current.beneficiaryIDTypes).toEqual([{ label: 'Passport', value: 'PA' }]);
});
