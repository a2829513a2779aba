/*
 * Renders the popup with a small set of translations and checks which texts appear, for a code
 * that has its own text and for one that has none.
 */
import { render, screen } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { RefusalPopup } from './RefusalPopup';

const translation = {
  'error.error_title_103': { en: 'You have an account' },
  'error.error_title_general': { en: 'Something went wrong' },
  'error.error_description_general': { en: 'Please try again' },
};

test.each([
  { code: '103', says: ['You have an account'] },
  { code: '104', says: ['Something went wrong', 'Please try again'] },
])('$code, of which the market has texts for 103 alone: $says', ({ code, says }) => {
  const store = createTestStore({ global: { currentLanguage: 'en', translation } });
  render(<RefusalPopup code={code} onClose={() => {}} />, { wrapper: appProviders(store) });
  const texts = Object.values(translation).map(({ en }) => en);
  // The filter keeps the order of `translation`, so `says` must follow it too. Comparing the whole
  // list also proves that the remaining texts are absent.
  expect(texts.filter(text => screen.queryByText(text))).toEqual(says);
});
