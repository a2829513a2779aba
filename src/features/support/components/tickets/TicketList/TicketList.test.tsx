/*
 * Tests the ticket list inside a navigation container, with a test store and canned answers.
 * openTab renders the tab and waits for the ticket's card, so both tests start from a list that is
 * filled.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { setRefreshTicketsAction } from '@/features/support/tickets/actions';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { TicketList } from './TicketList';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

async function openTab(refreshTickets: boolean) {
  // The answer says ABIERTO while the tab asks for Abierto, so the card appears only if the
  // difference in case does not matter.
  const backEnd = answerCalls({
    tickets: [200, [{ ticketId: 7, status: 'ABIERTO', createdDate: '2026-03-01T12:00' }]],
  });
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100' } },
    customerService: { refreshTickets },
  });
  render(
    <NavigationContainer>
      <TicketList status="Abierto" loads />
    </NavigationContainer>,
    { wrapper: appProviders(store) },
  );
  await screen.findByTestId('pressable_customer_support_card_7');
  return { store, backEnd };
}

test('a mark that stands at the start costs no second load, and an open ticket has no closing date', async () => {
  const { store, backEnd } = await openTab(true);
  // The first load has to count as the refresh that the mark asks for: one call, and the mark is
  // taken down.
  expect(backEnd.mock.calls.filter(([{ url }]) => url === 'tickets')).toHaveLength(1);
  expect(store.getState().customerService.refreshTickets).toBe(false);
  // getByTestId throws on two matches, and a closing date would carry the same id, so this also
  // proves that there is none.
  expect(screen.getByTestId('vw_customer_supportCard_description_7')).toHaveTextContent(/01\/03\/2026/);
});

test('a failed pull leaves the tickets; a failed load after a new ticket leaves none, and no loader', async () => {
  const { store } = await openTab(false);
  // Both later loads, the pull and the one set off by the mark, get this answer.
  answerCalls({ tickets: [500] });
  await act(() => fireEvent(screen.getByTestId('vw_sectionList_customer_support_list'), 'refresh'));
  // The store's list is empty while the card still stands, so the rows on screen do not come
  // straight from customerSupportData.
  expect(store.getState().customerService.customerSupportData).toEqual([]);
  expect(screen.getByTestId('pressable_customer_support_card_7')).toBeTruthy();

  await act(async () => store.dispatch(setRefreshTicketsAction(true)));
  expect(screen.queryByTestId('pressable_customer_support_card_7')).toBeNull();
  expect(store.getState().global.loading).toBe(false);
});
