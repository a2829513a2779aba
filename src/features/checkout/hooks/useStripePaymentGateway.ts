import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import type { RequestConfig } from '@/api/types';
import { useEnv } from '@/config/build';
import { useLanguage } from '@/content/useLanguage';
import {
  type GatewayKeys,
  noteCustomer,
  paymentCheckoutAction,
  paymentConfigAction,
  paymentCustomerAction,
} from '@/features/checkout/card/actions';
import { CardPage, PAGE_PATIENCE } from '@/features/checkout/card/cardPage';
import { billingCountryOf, pageOptions } from '@/features/checkout/card/pageOptions';
import type { CardPayment } from '@/features/orders/placing/types';
import { session } from '@/features/session/session';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { WebViewHandle, WebViewMessage } from '@/platform/webView';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import { useAppStore } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';
import { share } from '@/theme';

/** The form can't be set up, or a card was not accepted: for the provider's reason, '' without one. */
export type CardFailure = { kind: 'configuration' } | { kind: 'card'; code: string };

function useCardHolder() {
  const form = useForm({ mode: 'onSubmit', defaultValues: { nameOnCard: '' } });
  const typed = useRef('');
  const [isSaved, setSaved] = useState(false);
  function onType(name: string) {
    typed.current = name;
    form.clearErrors('nameOnCard');
  }
  return {
    form,
    isSaved,
    onType,
    onCardChosen(savedName: string | undefined) {
      setSaved(savedName !== undefined);
      form.setValue('nameOnCard', savedName ?? typed.current);
      if (savedName !== undefined) form.clearErrors();
    },
    onErrorIconClick() {
      onType('');
      form.resetField('nameOnCard');
    },
  };
}

/** The card form: sets the provider's page up, and turns the card in it into an authorised amount. */
export function useStripePaymentGateway(onCloseError: () => void) {
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const { currentLanguageCode: locale } = useLanguage();
  const flags = useFeatureFlagHook();
  const { API_SITE_ID: siteId } = useEnv();
  const address = String(flags.Config_StripePaymentGatewayUri);
  const currency = String(flags.Config_CurrencyCode).toLowerCase();
  const webViewRef = useRef<WebViewHandle>(null);
  const [page] = useState(() => new CardPage(address, script => webViewRef.current?.inject(script)));
  const holder = useCardHolder();
  const keys = useRef<GatewayKeys | 'asked'>(undefined);
  const isValidating = useRef(false);
  /** The card is being held, or is held for an order that is on its way: neither needs the page. */
  const isHeld = useRef(false);
  /** The page is set up once: without it the form can only be closed. */
  const isPageGone = useRef(false);
  const [isLoading, setLoading] = useState(true);
  const [isReady, setReady] = useState(false);
  const [pageHeight, setPageHeight] = useState(0);
  const [failure, setFailure] = useState<CardFailure>();

  function failConfiguration() {
    keys.current = undefined;
    setLoading(false);
    setFailure({ kind: 'configuration' });
  }

  /** The page gave no card. That is not the card's fault where the page is gone. */
  function failCard() {
    if (isPageGone.current) failConfiguration();
    else setFailure({ kind: 'card', code: '' });
  }

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => {
      setLoading(false);
      setFailure({ kind: 'configuration' });
    }, PAGE_PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading]);

  useEffect(() => () => page.giveUp(), [page]);

  /** To renew the session can open the tabs anew, without this form: the error shows on what is open then. */
  async function tellOnceRenewed(sentFor: RequestConfig['sentFor']) {
    await session.refusalsAnswered();
    if (isStillWanted({ sentFor }, getState())) dispatch(showOverlayAction());
  }

  async function initPaymentGateway() {
    page.askForTraceId();
    if (keys.current || failure) return;
    keys.current = 'asked';
    setLoading(true);
    const { sentFor } = requestConfig(getState());
    const configuration = await dispatchApi(paymentConfigAction, { applicationName: 'dalvero' });
    const customer = typeof configuration === 'object' ? await dispatchApi(paymentCustomerAction) : configuration;
    noteCustomer(typeof customer === 'object' ? customer.customerId : undefined);
    if (typeof configuration === 'object' && typeof customer === 'object') {
      keys.current = { ...configuration, clientSecret: customer.clientSecret };
      const maxVisiblePaymentMethods = Number(flags.Config_Stripe_MaxVisiblePaymentMethods);
      page.configure(pageOptions(keys.current, { locale, currency, maxVisiblePaymentMethods }), share(4));
    } else if (customer === 'signedOut') {
      keys.current = undefined;
      setLoading(false);
      await tellOnceRenewed(sentFor);
    } else failConfiguration();
  }

  return {
    address,
    webViewRef,
    holder,
    isLoading,
    isReady,
    pageHeight,
    failure,
    initPaymentGateway,

    handleOnMessage: (message: WebViewMessage) =>
      page.hear(message, {
        onReady(hasHeight) {
          setLoading(false);
          if (hasHeight) setReady(true);
        },
        onHeight: setPageHeight,
        onCardChosen: holder.onCardChosen,
        onConfigurationError: failConfiguration,
        onNoise: () => setLoading(false),
      }),

    /** It did not come, led to one that didn't, or was ended by the phone. */
    handlePageGone() {
      isPageGone.current = true;
      page.giveUp();
      if (!isHeld.current) failConfiguration();
    },

    handleCloseErrorPopup() {
      setFailure(undefined);
      if (failure?.kind === 'configuration' || isPageGone.current) onCloseError();
    },

    /** Whether name and card are complete. A press while the page is asked counts as none. */
    async validate(): Promise<boolean> {
      if (isValidating.current) return false;
      isValidating.current = true;
      const hasName = holder.isSaved || (await holder.form.trigger());
      const ask = () => (isPageGone.current ? 'silent' : page.validate());
      const verdict = hasName ? await ask() : 'invalid';
      isValidating.current = false;
      if (verdict === 'silent') failCard();
      return verdict === 'valid';
    },

    /** Resolves the payment; nothing when there is none, which the user has been told then. */
    async authorise(totalAmount: number): Promise<CardPayment | undefined> {
      const billing = { name: holder.form.getValues('nameOnCard'), country: billingCountryOf(siteId) };
      const token = isPageGone.current ? undefined : await page.confirm(billing);
      if (!token) {
        failCard();
        return undefined;
      }
      const { sentFor } = requestConfig(getState());
      isHeld.current = true;
      const answer = await dispatchApi(paymentCheckoutAction, {
        totalAmount,
        currency,
        confirmationTokenId: token,
      });
      isHeld.current = answer.success;
      if (!answer.success) {
        if (answer.failure === 'signedOut') await tellOnceRenewed(sentFor);
        else setFailure({ kind: 'card', code: answer.code });
        return undefined;
      }
      const integrationType = typeof keys.current === 'object' ? keys.current.integrationType : undefined;
      return { ...answer.payment, integrationType };
    },
  };
}

export type Gateway = ReturnType<typeof useStripePaymentGateway>;
