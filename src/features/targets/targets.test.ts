/*
 * Puts the two calls of the target service through the shared loader tests, each with its address
 * and an answer, and then checks the join in the reducer alone. The reducer test calls the
 * function directly, without a store.
 */
import { testLoaders } from '@/testing/loaderTables';

import { getSalesTargets, setJoinCampaign } from './actions';
import { JOIN_CAMPAIGN_SUCCESS } from './actionTypes';
import { targetReducer } from './reducer';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The ids are strings here but the number 5 in the joins below, which is the difference that the
 * last test is about.
 */
const target = { targets: [{ salesTargetId: '5' }, { salesTargetId: '6' }], loadFailed: false, loading: false };

testLoaders([
  {
    name: 'the targets',
    load: dispatchApi => dispatchApi(getSalesTargets, { storeId: '100' }),
    address: 'targets/100',
    answer: { data: [{ salesTargetId: 5, product: ['1'] }, null] },
    takes: ['{}', 'data', 'data.0.product'],
  },
  {
    name: 'joining',
    load: dispatchApi => dispatchApi(setJoinCampaign, { storeId: '100', targetId: 5 }),
    address: 'targets/100/5',
    isSentAgain: true,
    answer: { salesTargetId: 5, optedIn: true },
    takes: ['null', '{}'],
    state: { target },
  },
]);

// The number 5 finds "5" because both sides are compared as strings. Target "6" must come back
// without optedIn, so a join that marked the whole list would fail here.
test('a join patches its target, whatever the type of the id', () => {
  const { targets } = targetReducer(target, {
    type: JOIN_CAMPAIGN_SUCCESS,
    payload: { salesTargetId: 5, optedIn: true },
  });
  expect(targets).toEqual([{ salesTargetId: '5', optedIn: true }, { salesTargetId: '6' }]);
});
