/** @jest-environment node */
import * as v from 'valibot';

import { ApiRequest } from './clients/ApiRequest';
import { startBackEnd } from './clients/testBackEnd';
import { ending } from './ending';

let backEnd: Awaited<ReturnType<typeof startBackEnd>>;

beforeAll(async () => {
  backEnd = await startBackEnd();
});
afterAll(() => backEnd.stop());

/**
 * A literal, not a boolean: a body `{}` then fits neither verdict and ends as unclear.
 */
const says = (success: boolean) => v.object({ success: v.literal(success) });

// The client hands over a 400 or 422 whole, whether it returns or throws it, so the status proves
// the refusal. Of a 403 or 502 only the body is left, and neither its `success` nor its
// `statusCode` counts. A 204 arrives as an empty text.
test.each([
  { kind: 'done', status: 200, body: { success: true } },
  { kind: 'refused', status: 200, body: { success: false } },
  { kind: 'refused', status: 400, body: { errorCode: '127' } },
  { kind: 'refused', status: 401, body: { errorCode: '100' } },
  { kind: 'refused', status: 422, body: { errorCode: '420' } },
  { kind: 'unclear', status: 200, body: {} },
  { kind: 'unclear', status: 200, body: '<h1>Back soon</h1>' },
  { kind: 'unclear', status: 204 },
  { kind: 'unclear', status: 403, body: { success: true } },
  // A gateway that tells of another's status.
  { kind: 'unclear', status: 502, body: { statusCode: 400 } },
])('$status with $body is $kind', async ({ kind, ...answer }) => {
  // One back end serves all the tests, so each sets its answer before it calls.
  backEnd.answerWith(answer);
  const call = ApiRequest.post(backEnd.configuration(), 'order', {});
  expect(await ending(call, { done: says(true), refused: says(false) })).toMatchObject({ kind });
});

test('without an answer it is unclear', async () => {
  backEnd.answerWith('silence');
  // The server never replies, so only this timeout of 50 ms ends the call.
  const call = ApiRequest.post(backEnd.configuration({ timeout: 50 }), 'order', {});
  expect(await ending(call, { done: says(true), refused: says(false) })).toMatchObject({ kind: 'unclear' });
});
