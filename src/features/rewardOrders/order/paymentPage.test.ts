import { runInNewContext } from 'node:vm';

import { asScript } from '@/utils/texts';

import { pageAround, readPageMessage } from './paymentPage';

const url = 'https://pay.example/start';
const event = (eventName: string, eventData?: unknown) => JSON.stringify({ eventName, eventData });
const ended = (success: boolean, data: object) => ({ kind: 'ended', outcome: { success, data } });
const orderItems = [{ digitalCodes: ['A'] }, null, { digitalCodes: ['B', 'C'] }];

// A message encoded twice parses to a string instead of an object, so it is dropped like plain
// garbage. SUCCESS in capitals is no known event name, while the same word as a status does count.
test.each([
  ['not JSON', undefined],
  [JSON.stringify(event('success')), undefined],
  ['null', undefined],
  [event('SUCCESS', { status: 'success' }), undefined],
  [event('onLoadIFrame'), { kind: 'loaded' }],
  [event('showPreliminaryInformationForm'), { kind: 'document', index: 1 }],
  [event('success'), ended(false, {})],
  [event('success', { status: 'failed', orderItems }), ended(false, { status: 'failed', orderItems })],
  [event('Failure', { status: 'SUCCESS' }), ended(true, { status: 'SUCCESS' })],
  [
    event('Success', { status: 'success', orderItems }),
    ended(true, { status: 'success', orderItems, Internal: [{ voucherCode: 'A,B,C' }] }),
  ],
])('the message %s', (data, read) => {
  // The empty origin passes the origin check, so the content alone decides here.
  expect(readPageMessage({ data, origin: '' }, url)).toEqual(read);
});

test('another origin is not heard, through the page or past it', () => {
  const postMessage = jest.fn();
  const addEventListener = jest.fn();
  // The s flag lets the dot run over line breaks. Loading the script touches nothing but window,
  // so the context needs no document.
  const script = /<script>(.*)<\/script>/s.exec(pageAround(url))?.[1] ?? '';
  runInNewContext(script, { window: { addEventListener, ReactNativeWebView: { postMessage } } });
  const [[, hear]] = addEventListener.mock.calls;
  hear({ origin: 'https://other.example', data: { eventName: 'success' } });
  hear({ origin: 'https://pay.example', data: { eventName: 'failure' } });
  // JSON leaves out an undefined eventData, which is why the forwarded object and event('failure')
  // give the same string.
  expect(postMessage.mock.calls).toEqual([[event('failure')]]);
  expect(readPageMessage({ data: event('success'), origin: 'https://other.example' }, url)).toBeUndefined();
});

test('neither the address nor the order can put script into the page', () => {
  expect(pageAround('javascript:alert(1)')).toBe('');
  expect(pageAround(`${url}?"><script>`)).toContain(`src="${url}?&quot;&gt;&lt;script&gt;"`);
  expect(asScript({ name: '</script>' })).toBe('{"name":"\\u003c/script>"}');
});
