/*
 * Puts the sell-more tab through the shared list tests, one row for each section. A row answers
 * the section's own request with data, gives bare answers to the quiet paths, and has a display
 * order with that section alone.
 */
import { useActivitySellMore } from '@/features/sellMore/hooks/tab/useActivitySellMore';
import { type ListRow, testLists } from '@/testing/listTables';

// Only `send` is replaced; the rest of the client module stays real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const featureFlags = ['Activities.StoreExecutionEnabled', 'Targets.Vistrel'].map(name => ({
  uid: `FF.Poland.${name}`,
  enable: 'true',
}));

const quiet: NonNullable<ListRow['others']> = {
  'storeexecution/100': [200, {}],
  'perfectstore/storeexecution/100': [200, { data: [] }],
};

/** The tab of a store that has this section alone. */
function section(id: string, path: string, body: object): ListRow {
  // Takes the section's own path out of the quiet answers, so that it has one answer and not two.
  // A path that is not among them leaves both in place.
  const { [path]: _, ...others } = quiet;
  return {
    name: `the section "${id}"`,
    useList() {
      const { sellMoreList: entries, loadState } = useActivitySellMore();
      return { entries, loadState };
    },
    answer: { [path]: [200, body] },
    others,
    state: {
      global: {
        featureFlags,
        contentDataWithToken: [{ id, tags: ['SellMoreDisplayOrder'] }],
        storeContentLoad: 'loaded',
      },
    },
  };
}

// The last two rows are the ones whose path is also a quiet one: each keeps only the other's empty
// answer.
testLists([
  section('musthaves', 'perfectstore/musthaveproducts/100', { data: [{}] }),
  section('availability', 'perfectstore/racksandcoolers/100', { data: [{}] }),
  section('firstpositionchallenge', 'perfectstore/firstposition/100', { data: [{ store: { visits: [{}] } }] }),
  section('StoreExecution', 'perfectstore/storeexecution/100', { data: [{ id: 'T', store: { id: 'E' } }] }),
  section('vistrel', 'storeexecution/100', { data: { tasks: [{ executionId: 1 }] } }),
]);
