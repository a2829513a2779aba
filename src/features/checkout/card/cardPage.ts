import * as v from 'valibot';

import { paymentTrace } from '@/api/clients/paymentTrace';
import { originOf } from '@/platform/webView/originOf';
import type { WebViewMessage } from '@/platform/webView/types';

/** How long the page may take to get ready, and to answer. */
export const PAGE_PATIENCE = 30_000;

/** What the page says without being asked. */
interface CardPageListener {
  /** Without a height it has nothing to show. */
  onReady(hasHeight: boolean): void;
  /** How high all of it is. */
  onHeight(height: number): void;
  /** The name on the saved card that was chosen; nothing for a new card. */
  onCardChosen(savedName: string | undefined): void;
  onConfigurationError(): void;
  /** It said something that tells nothing. */
  onNoise(): void;
}

interface Billing {
  name: string;
  country: string;
}

const text = v.pipe(v.string(), v.nonEmpty());
const messageShape = v.object({ eventName: v.string(), eventData: v.optional(v.unknown()) });
const errorShape = v.object({ error: v.object({ message: text }) });
const tokenShape = v.object({ confirmationToken: v.object({ id: text }) });
const heightShape = v.object({ scrollHeight: v.custom(Boolean) });
const faultShape = v.object({ error: v.custom(Boolean) });
const savedCardShape = v.object({
  value: v.object({
    payment_method: v.object({
      billing_details: v.object({ name: v.nullish(v.string()), address: v.object({ country: text }) }),
    }),
  }),
});

const postTraceId =
  "window.ReactNativeWebView.postMessage(JSON.stringify({ eventName: 'uuid', eventData: crypto.randomUUID() }))";

/** Tells how high the page is, and of each change that does not merely follow the window's own height. */
const postHeights = `(function () {
  var root = document.documentElement, body = document.body, told = 0;
  function heightNow() { return Math.ceil(Math.max(root.offsetHeight, body.scrollHeight)); }
  function tell() {
    if (heightNow() === told) return;
    told = heightNow();
    window.ReactNativeWebView.postMessage(JSON.stringify({ eventName: 'height', eventData: told }));
  }
  window.addEventListener('resize', function () { told = heightNow(); });
  if (!window.ResizeObserver) return;
  var observer = new ResizeObserver(tell);
  [body].concat([].slice.call(body.children)).forEach(function (part) { observer.observe(part); });
})()`;

/** Values travel as JSON, so that no name can end the text that it stands in. */
const call = (name: string, argument?: object) => `${name}(${argument ? JSON.stringify(argument) : ''})`;

type Question = 'stripe.validateElements' | 'stripe.confirmationToken';

const unanswered = Symbol('unanswered');

/** The talk with the card provider's page: scripts go in, and its messages come back as promises. */
export class CardPage {
  private readonly origin: string;
  private readonly waiting = new Map<Question, (answer: unknown) => void>();
  private readonly takenTokens = new Set<string>();

  constructor(
    address: string,
    private readonly inject: (script: string) => void,
  ) {
    this.origin = originOf(address);
  }

  askForTraceId(): void {
    this.run(postTraceId);
  }

  configure(options: object, padding: number): void {
    const style = JSON.stringify(`padding-left: ${padding}px; padding-right: ${padding}px; `);
    this.run(`document.body.style.cssText = ${style}; ${postHeights}; ${call('initStripe', options)}`);
  }

  /** The page marks what is wrong itself. */
  async validate(): Promise<'valid' | 'invalid' | 'silent'> {
    const answer = await this.ask('stripe.validateElements', call('validateElements'));
    if (answer === unanswered) return 'silent';
    return v.is(errorShape, answer) ? 'invalid' : 'valid';
  }

  /** Resolves the token that stands for the card; nothing when the page refuses one or keeps silent. */
  async confirm({ name, country }: Billing): Promise<string | undefined> {
    const address = { city: '', country, line1: '', line2: '', postal_code: '', state: '' };
    const details = { payment_method_data: { billing_details: { name, email: '', phone: '', address } } };
    const answer = await this.ask('stripe.confirmationToken', call('getConfirmationToken', details));
    return v.is(tokenShape, answer) && !v.is(errorShape, answer) ? answer.confirmationToken.id : undefined;
  }

  /** The page is gone: nobody waits for it any more. */
  giveUp(): void {
    for (const answer of [...this.waiting.values()]) answer(unanswered);
  }

  hear({ data, origin }: WebViewMessage, listener: CardPageListener): void {
    if (!origin || origin !== this.origin) return;
    let message: unknown;
    try {
      message = JSON.parse(data);
    } catch {
      listener.onNoise();
    }
    if (v.is(messageShape, message)) this.take(message.eventName, message.eventData, listener);
  }

  private take(eventName: string, data: unknown, listener: CardPageListener): void {
    switch (eventName) {
      case 'uuid':
        if (typeof data === 'string') paymentTrace.randomUUID = data;
        break;
      case 'stripe.event.ready':
        listener.onReady(v.is(heightShape, data));
        break;
      case 'height':
        if (typeof data === 'number') listener.onHeight(data);
        break;
      case 'stripe.event.change':
        listener.onCardChosen(
          v.is(savedCardShape, data) ? (data.value.payment_method.billing_details.name ?? '') : undefined,
        );
        break;
      case 'stripe.configuration.error':
        if (v.is(faultShape, data)) listener.onConfigurationError();
        else listener.onNoise();
        break;
      case 'stripe.validateElements':
        this.waiting.get(eventName)?.(data);
        break;
      case 'stripe.confirmationToken':
        if (!this.isRepeated(data)) this.waiting.get(eventName)?.(data);
        break;
    }
  }

  /** Each token would hold the money once more. */
  private isRepeated(data: unknown): boolean {
    if (!v.is(tokenShape, data)) return false;
    const isKnown = this.takenTokens.has(data.confirmationToken.id);
    this.takenTokens.add(data.confirmationToken.id);
    return isKnown;
  }

  private ask(question: Question, script: string): Promise<unknown> {
    return new Promise(resolve => {
      const answer = (data: unknown) => {
        clearTimeout(timer);
        this.waiting.delete(question);
        resolve(data);
      };
      const timer = setTimeout(answer, PAGE_PATIENCE, unanswered);
      this.waiting.set(question, answer);
      this.run(script);
    });
  }

  /** The web view may have been led to another site, which must get neither keys nor names. */
  private run(script: string): void {
    this.inject(`if (location.origin === ${JSON.stringify(this.origin)}) { ${script}; }`);
  }
}
