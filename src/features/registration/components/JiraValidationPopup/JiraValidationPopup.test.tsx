/*
 * Renders the popup over a test store and checks which button each status brings up, then which
 * address the check button opens. Both tables build their state through show().
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { Store } from '@/features/session/types';
import { links } from '@/platform/links';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';

import { JiraValidationPopup } from './JiraValidationPopup';

/**
 * The tests find the buttons by these texts, so a changed label has to change in the expectations
 * too.
 */
const translation = {
  'authentication.validate_label': { en: 'Validate' },
  'authentication.verification_check_validation_status': { en: 'Check' },
};

/**
 * Only the number of stores varies, as the entries all share one id. The defaults are one store
 * and a called API, so a row names just what differs.
 */
function show(current: Partial<Store>, { jiraApiCalled = true, stores = 1 } = {}) {
  const store = createTestStore({
    global: { translation, currentLanguage: 'en' },
    modal: { jiraApiCalled },
    store: { currentStore: current, allStores: Array.from({ length: stores }, () => ({ storeId: '1' })) },
  });
  render(
    <InSafeArea>
      <JiraValidationPopup />
    </InSafeArea>,
    { wrapper: appProviders(store) },
  );
}

// The two cancelled rows differ only in the number of stores: one store offers Validate, two offer
// Check.
test.each([
  ['In Progress', {}, ['Check']],
  ['Cancel', {}, ['Validate']],
  ['Cancel', { stores: 2 }, ['Check']],
  ['Done', {}, []],
  [null, {}, []],
  ['Missing', { jiraApiCalled: false }, []],
] as const)('a store that is %s, with %j', (enrolledJiraStatus, options, buttons) => {
  show({ enrolledJiraStatus }, options);
  expect(['Check', 'Validate'].filter(text => screen.queryByText(text))).toEqual(buttons);
});

// A null link has to open nothing, hence an empty list of calls and not a call with null.
test.each([
  ['https://tracker.test/7', [['https://tracker.test/7']]],
  [null, []],
])('without an address in the flags, the link %s opens %j', (issueLink, opened) => {
  // If the spy of the previous row is still in place, spyOn returns that one, and the reset drops
  // its recorded calls. Otherwise the null row could see the first row's address.
  const open = jest.spyOn(links, 'open').mockReset().mockResolvedValue(true);
  show({ enrolledJiraStatus: 'Missing', issueLink });
  fireEvent.press(screen.getByText('Check'));
  expect(open.mock.calls).toEqual(opened);
});
