/** @jest-environment node */

import axios from 'axios';

import { noBody, outcome } from '@/api/outcome';
import { AccountAPI } from '@/api/services/AccountAPI';
import { ActivityAPI } from '@/api/services/ActivityAPI';
import type { RequestConfig } from '@/api/types';

import { ApiRequest } from './ApiRequest';
import { getApiResponseRef } from './sessionCheck';
import { startBackEnd } from './testBackEnd';

let backEnd: Awaited<ReturnType<typeof startBackEnd>>;
/**
 * Takes the place of the app's session check, so that the tests see when a call asks for it and
 * with what.
 */
const sessionCheck = jest.fn();

beforeAll(async () => {
  backEnd = await startBackEnd();
});
// The reset also drops a rejection that an earlier test gave the mock. The requests are emptied in
// place, so `requests[0]` is the first of the current test.
beforeEach(() => {
  sessionCheck.mockReset();
  getApiResponseRef.authenticationCheck(sessionCheck);
  backEnd.requests.length = 0;
});
afterAll(() => backEnd.stop());

describe('the end of a call', () => {
  const wholeAnswer = (status: number, data: unknown) => expect.objectContaining({ status, data });
  const refused = { message: 'No', errorCode: '127' };

  // `with` names what the promise carries, `check` says whether the session check runs, and `code`
  // is what `outcome` reads. The status alone does not decide: code 128 resolves with 400 but
  // rejects with 422, and a 401 skips the session check when its code is 114.
  test.each`
    status | body                    | resolves | with        | check    | code
    ${200} | ${{ name: 'Ana' }}      | ${true}  | ${'answer'} | ${false} | ${''}
    ${200} | ${{ errorCode: '117' }} | ${true}  | ${'answer'} | ${false} | ${''}
    ${200} | ${'not JSON'}           | ${true}  | ${'answer'} | ${false} | ${''}
    ${201} | ${{ id: 1 }}            | ${true}  | ${'""'}     | ${false} | ${''}
    ${204} | ${undefined}            | ${true}  | ${'""'}     | ${false} | ${''}
    ${401} | ${{ errorCode: '118' }} | ${true}  | ${'answer'} | ${true}  | ${'118'}
    ${401} | ${{ errorCode: '114' }} | ${true}  | ${'answer'} | ${false} | ${'114'}
    ${401} | ${{ errorCode: 100 }}   | ${true}  | ${'answer'} | ${true}  | ${''}
    ${401} | ${'Unauthorized'}       | ${true}  | ${'answer'} | ${true}  | ${''}
    ${400} | ${{ errorCode: '128' }} | ${true}  | ${'answer'} | ${false} | ${'128'}
    ${400} | ${refused}              | ${false} | ${'answer'} | ${false} | ${'127'}
    ${422} | ${{ errorCode: '420' }} | ${true}  | ${'answer'} | ${false} | ${'420'}
    ${422} | ${{ errorCode: '128' }} | ${false} | ${'answer'} | ${false} | ${'128'}
    ${403} | ${refused}              | ${false} | ${'body'}   | ${false} | ${'127'}
    ${404} | ${{ statusCode: 404 }}  | ${false} | ${'body'}   | ${false} | ${''}
    ${500} | ${'<h1>Sorry</h1>'}     | ${false} | ${'body'}   | ${false} | ${''}
  `('$status $body', async ({ status, body, resolves, with: value, check, code }) => {
    backEnd.answerWith({ status, body });
    // Turns the word in `with` into a value: for the 403 row `body` is the bare `refused` object,
    // while `answer` in the 400 row is a response that holds its status and data.
    const expected = { answer: wholeAnswer(status, body), body, '""': '' }[String(value)];

    const call = ApiRequest.get(backEnd.configuration(), 'account');
    // Both ends become plain values under different keys, so a call that resolves where it should
    // reject fails the comparison instead of throwing.
    const end = await call.then(
      resolved => ({ resolved }),
      rejected => ({ rejected }),
    );
    expect(end).toEqual(resolves ? { resolved: expected } : { rejected: expected });
    // Compares the whole list of calls, so a second check for the same answer would fail as well.
    expect(sessionCheck.mock.calls).toEqual(check ? [[expected, 'token']] : []);
    // Reads the same promise again, without a second request. Only 200 is a success: the 401 with
    // code 118 resolves, yet its outcome is `ok: false` with `rejected: false`, while the 400 with
    // code 127 has `rejected: true`.
    expect(await outcome(call, noBody)).toMatchObject(
      status === 200 ? { ok: true, data: body } : { ok: false, rejected: !resolves, code },
    );
  });

  // A server that stays silent past 50 ms and a port that refuses the connection must look the
  // same to a caller: rejected, with status 0 and no data.
  test('no answer in time, and no back end at all', async () => {
    backEnd.answerWith('silence');
    const late = outcome(ApiRequest.get(backEnd.configuration({ timeout: 50 }), 'account'), noBody);
    const nowhere = outcome(
      ApiRequest.get(backEnd.configuration({ API_URL: 'http://127.0.0.1:1/' }), 'account'),
      noBody,
    );
    for (const end of await Promise.all([late, nowhere])) {
      expect(end).toMatchObject({ ok: false, rejected: true, status: 0, code: '', data: undefined });
    }
  });

  // Limits in milliseconds: one minute by default, five minutes for a photo, and a `timeout` in
  // the configuration goes before the default.
  test.each([
    ['a call', ActivityAPI.getGamesListData, {}, 60_000],
    ['a call with a limit of its own', ActivityAPI.getGamesListData, { timeout: 20_000 }, 20_000],
    ['a photo', (sent: RequestConfig) => AccountAPI.userImageUploadDetails({}, sent), {}, 300_000],
  ])('%s is given up some time', async (_, send, changes, limit) => {
    // The spy lets the request through to the test server, and the limit is read from its options,
    // so no test has to wait for it.
    const request = jest.spyOn(axios, 'request');
    backEnd.answerWith({ status: 200, body: {} });
    await send(backEnd.configuration(changes));
    expect(request).toHaveBeenCalledWith(expect.objectContaining({ timeout: limit }));
  });

  // The check rejects here, and the call must still resolve with its 401.
  test('the session check gets the address of the request, and its failure stays its own', async () => {
    backEnd.answerWith({ status: 401, body: {} });
    sessionCheck.mockRejectedValue(new Error('no sign-in service'));
    const configuration = backEnd.configuration();
    expect(await ApiRequest.get(configuration, '/account', { params: { a: 'b c' } })).toMatchObject({ status: 401 });
    // The slash before `account` must not be doubled, and the space in `b c` arrives as a plus
    // sign.
    expect(sessionCheck.mock.calls[0][0].request.url).toBe(`${configuration.API_URL}account?a=b+c`);
  });
});

describe('what is sent', () => {
  beforeEach(() => backEnd.answerWith({ status: 200, body: {} }));

  const main = { 'okta-accesstoken': 'token', platform: 'mobile' };
  const bearer = { authorization: 'Bearer token' };
  const both = { 'okta-accesstoken': 'token', authorization: 'Bearer token' };
  const always = { 'content-type': 'application/json', 'x-api-key': 'key', siteid: '25' };
  // Only these headers are compared, so what the HTTP client adds by itself does not matter. One
  // of them that is sent without being expected fails the row, such as `platform` beside a bearer
  // token.
  const named = [...Object.keys(always), 'storeid', 'locale', 'country-name', ...Object.keys({ ...main, ...both })];

  // The flags decide how the token travels. Without one it goes in `okta-accesstoken`, together
  // with `platform`; `bff-call` or a `country-name` moves it to `authorization`; the last two
  // flags send it in both.
  test.each<[Partial<RequestConfig>, Record<string, string>]>([
    [{}, { ...main, storeid: '100' }],
    [
      { STOREID: '', locale: 'pl_PL' },
      { ...main, locale: 'pl_PL' },
    ],
    [
      { STOREID: '', TOKEN: null },
      { ...main, 'okta-accesstoken': '' },
    ],
    [{ 'bff-call': true }, { ...bearer, storeid: '100' }],
    [{ 'country-name': 'Poland' }, { ...bearer, storeid: '100', 'country-name': 'Poland' }],
    [{ 'products-b2b-bff': true }, { ...both, storeid: '100' }],
    [{ 'bff-with-accessToken': true }, { ...both, storeid: '100' }],
  ])('headers for %j', async (changes, expected) => {
    await ApiRequest.get(backEnd.configuration(changes), 'product');
    // When no request has arrived, the empty object makes the comparison below fail with a
    // readable difference.
    const sent = Object.entries(backEnd.requests[0]?.headers ?? {}).filter(([name]) => named.includes(name));
    expect(Object.fromEntries(sent)).toEqual({ ...always, ...expected });
  });

  // The calls wait for each other, because the expected list depends on their order. The letter Ż
  // shows that text beyond ASCII arrives whole, and the POST that it needs its content type even
  // without a body.
  test('bodies, and the content type without one', async () => {
    const configuration = backEnd.configuration();
    await ApiRequest.put(configuration, 'account', { name: 'Żabka' });
    await ApiRequest.del(configuration, 'cart', { data: { id: 1 } });
    await ApiRequest.post(configuration, 'auth/deactivate');
    const sent = backEnd.requests.map(({ method, body, headers }) => [method, body, headers['content-type']]);
    expect(sent).toEqual([
      ['PUT', '{"name":"Żabka"}', 'application/json'],
      ['DELETE', '{"id":1}', 'application/json'],
      ['POST', '', 'application/json'],
    ]);
  });

  // Neither call waits for the other, so a store, token or address kept in shared state would show
  // up in the wrong request.
  test('two calls at once keep their own configuration', async () => {
    const version2 = backEnd.configuration({ STOREID: '2', TOKEN: 'second' });
    // Picks version 2 by its address alone, which is why the path must arrive as `/v2/order`.
    version2.API_URL = version2.API_URL_V2;
    await Promise.all([
      ApiRequest.get(backEnd.configuration({ STOREID: '1' }), 'order'),
      ApiRequest.get(version2, 'order'),
    ]);
    const sent = backEnd.requests.map(({ path, headers }) => [path, headers.storeid, headers['okta-accesstoken']]);
    // Either request may arrive first. Sorting compares the rows as text, which puts `/v1/order`
    // before `/v2/order`.
    expect(sent.sort()).toEqual([
      ['/v1/order', '1', 'token'],
      ['/v2/order', '2', 'second'],
    ]);
  });
});
