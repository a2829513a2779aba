/*
 * Renders a screen under the client that useGrowthBookFeatureFlags returns, with definitions in
 * the store and a faked answer from the server. The stored ones give credit to customer 7 alone,
 * so the word on the screen tells which definitions are in force.
 */
import { GrowthBookProvider, useFeatureIsOn } from '@growthbook/growthbook-react';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { send } from '@/api/clients/send';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useGrowthBookFeatureFlags } from './useGrowthBookFeatureFlags';

// Only send is faked; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

function Screen() {
  return <Text>{useFeatureIsOn('credit-management') ? 'credit' : 'cash'}</Text>;
}

function Root() {
  const { growthBook } = useGrowthBookFeatureFlags();
  return (
    <GrowthBookProvider growthbook={growthBook}>
      <Screen />
    </GrowthBookProvider>
  );
}

/**
 * Customer and country must both match: with creditFor('7'), customer 7 in Poland gets true, while
 * customer 8 falls to the default false and sees cash.
 */
const creditFor = (customerId: string) => ({
  'credit-management': { defaultValue: false, rules: [{ condition: { customerId, country: 'Poland' }, force: true }] },
});

function open(customerId: string) {
  const store = createTestStore({
    user: { userDetail: { customers: { id: customerId } } },
    global: { growthBookFeatureFlags: creditFor('7') },
  });
  render(<Root />, { wrapper: appProviders(store) });
}

beforeEach(() => setMarket('Poland', { ENVIRONMENT: 'production' }));

test('without a connection the definitions of the last run hold', async () => {
  jest.mocked(send).mockRejectedValue(new Error('Network Error'));
  open('7');
  // The hook passes on definitions and customer in effects, after the first drawing, so the text
  // has to be waited for.
  expect(await screen.findByText('credit')).toBeTruthy();
  expect(globalThis.monitoringReports).toContainEqual(['setUserData', 'GrowthBook API', 'Failed']);
});

test('new definitions replace them', async () => {
  jest.mocked(send).mockResolvedValue({
    status: 200,
    data: { features: creditFor('8') },
    headers: {},
    request: { url: 'https://experiments.test/', method: 'GET' },
  });
  // For customer 8 the stored definitions give cash, so credit can come only from the loaded ones.
  open('8');
  expect(await screen.findByText('credit')).toBeTruthy();
  expect(globalThis.monitoringReports).toContainEqual(['setUserData', 'GrowthBook API', 'Success']);
});
