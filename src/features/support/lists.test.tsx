/*
 * Runs the support lists through one shared table of tests. Each row wraps a hook so that it
 * returns just its entries and load state, and gives the answers its calls receive. The network
 * function is mocked, while the hooks, actions and reducers are the real ones.
 */
import { useFAQ } from '@/features/support/hooks/faq/useFAQ';
import { useCreateSupport } from '@/features/support/hooks/tickets/useCreateSupport';
import { type TicketTab, useTicketList } from '@/features/support/hooks/tickets/useTicketList';
import { type ListRow, testLists } from '@/testing/listTables';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * Also serves as a side answer for the tickets and the units, whose hooks load the topics as well.
 */
const topics: ListRow['answer'] = {
  'issue-types': [200, { data: { issueTypes: [{ issueTypeId: 1, issueName: 'Mi pedido' }] } }],
};
const units: ListRow['answer'] = {
  'business-units': [200, { catalogoBUResult: { value: { keyValueOfintstring: [{ key: 1, value: 'Unit' }] } } }],
};

/**
 * The one ticket bears the tab's own status, or the tab would filter it out and show nothing. The
 * state is for the tab that doesn't load: it gets a loader only when the store already says that
 * the tickets have failed.
 */
const tickets = (tab: TicketTab, state?: ListRow['state']): ListRow => ({
  name: `the tickets that are "${tab.status}"`,
  useList() {
    const { customerSupportList: entries, loadState } = useTicketList(tab);
    return { entries, loadState };
  },
  answer: { tickets: [200, [{ ticketId: '7', status: tab.status }]] },
  others: topics,
  market: 'Mexico',
  state,
});

testLists([
  tickets({ status: 'Abierto', loads: true }),
  // The other tab has asked for them.
  tickets({ status: 'Cerrado', loads: false }, { customerService: { haveTicketsFailed: true } }),
  {
    name: 'the topics of a new ticket',
    // The same hook loads topics and units, so this row and the next each watch one list and have
    // the other answered on the side.
    useList() {
      const { issueTypes: entries, loadState } = useCreateSupport();
      return { entries, loadState };
    },
    answer: topics,
    others: units,
    market: 'Mexico',
  },
  {
    name: 'the units of a new ticket',
    useList() {
      const { businessUnitsWithImages: entries, loadState } = useCreateSupport();
      return { entries, loadState };
    },
    answer: units,
    others: topics,
    market: 'Mexico',
  },
  {
    name: 'the questions and answers',
    useList() {
      const { contentData: entries, loadState } = useFAQ();
      return { entries, loadState };
    },
    answer: { faqs: [200, { data: [{ id: '1' }] }] },
  },
]);
