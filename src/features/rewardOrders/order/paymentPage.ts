/*
 * Builds the HTML that frames the payment page, and turns what comes back over the WebView bridge
 * into events the app can act on. The page's script forwards messages of the payment origin as
 * JSON text; readPageMessage checks origin and shape again and maps the event name. When a payment
 * ends, outcomeOf reads the result and gathers the voucher codes.
 */
import * as v from 'valibot';

import type { OrderOutcome } from '@/features/rewardOrders/types';
import { originOf } from '@/platform/webView/originOf';
import type { WebViewMessage } from '@/platform/webView/types';
import { isRecord } from '@/utils/isRecord';
import { asScript, escapeMarkup } from '@/utils/texts';

/** Holds the payment page in a frame, and passes messages between that page and the app. */
export function pageAround(url: string): string {
  // An address without an origin, such as javascript:alert(1), yields an empty page, so it never
  // reaches the frame's src.
  const origin = originOf(url);
  if (!origin) return '';
  // The origin lands in a script and the address in an attribute, and each place needs its own
  // escaping. tellApp encodes once, so the payment page has to post an object: a string of JSON
  // would arrive encoded twice and be dropped.
  return `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1" />
    <script>
      var paymentOrigin = ${asScript(origin)};
      function tellApp(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
      function onLoadIFrame() { tellApp({ eventName: 'onLoadIFrame' }); }
      function initiateWebView(data) {
        document.getElementById('myiFrame').contentWindow.postMessage(data, paymentOrigin);
      }
      window.addEventListener('message', function (event) {
        if (event.origin === paymentOrigin) tellApp(event.data);
      });
    </script>
  </head>
  <body style="margin:0">
    <iframe id="myiFrame" src="${escapeMarkup(url)}" onload="onLoadIFrame()"
      style="display:block;width:100vw;height:100vh;border:0;outline:0"></iframe>
  </body>
</html>`;
}

type PageEvent =
  | { kind: 'loaded' }
  /** By its place among the sales terms. */
  | { kind: 'document'; index: number }
  | { kind: 'ended'; outcome: OrderOutcome };

/**
 * The steps build on each other: text first, then JSON, then the object. Text that is not JSON
 * becomes a failed result instead of an exception.
 */
const messageShape = v.pipe(
  v.string(),
  v.parseJson(),
  v.object({ eventName: v.string(), eventData: v.optional(v.unknown()) }),
);

/**
 * Items without a list of codes, null included, give an empty list, so flatMap simply passes over
 * them.
 */
const codesOf = (item: unknown): unknown[] =>
  isRecord(item) && Array.isArray(item.digitalCodes) ? item.digitalCodes : [];

/** The status says whether it was paid, whatever the event is called. */
function outcomeOf(eventData: unknown): OrderOutcome {
  // Anything but a record counts as empty, which leaves no status and therefore means not paid.
  const result = isRecord(eventData) ? eventData : {};
  const success = typeof result.status === 'string' && result.status.toLowerCase() === 'success';
  const codes = success && Array.isArray(result.orderItems) ? result.orderItems.flatMap(codesOf) : [];
  // Items with the codes A and B, C become the single voucherCode 'A,B,C', the comma-separated
  // form that the success message splits again. Without codes, spreading false adds nothing.
  return { success, data: { ...result, ...(codes.length > 0 && { Internal: [{ voucherCode: codes.join(',') }] }) } };
}

/**
 * Returns undefined for whatever the app need not act on: a foreign origin, a malformed message or
 * an unknown name.
 */
export function readPageMessage({ data, origin }: WebViewMessage, url: string): PageEvent | undefined {
  // A phone gives its bridge to every frame, also to one that the payment page embeds.
  if (origin !== '' && origin !== originOf(url)) return undefined;
  const message = v.safeParse(messageShape, data);
  if (!message.success) return undefined;
  // Names are compared exactly, so each accepted spelling has a case of its own.
  switch (message.output.eventName) {
    case 'onLoadIFrame':
      return { kind: 'loaded' };
    case 'showDistanceSalesContract':
      return { kind: 'document', index: 0 };
    case 'showPreliminaryInformationForm':
      return { kind: 'document', index: 1 };
    case 'success':
    case 'Success':
    case 'failure':
    case 'Failure':
      return { kind: 'ended', outcome: outcomeOf(message.output.eventData) };
    default:
      return undefined;
  }
}
