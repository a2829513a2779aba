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

const refusedToken: CardFailure = { kind: 'card', code: '' };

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
  const [isLoading, setLoading] = useState(true);
  const [isReady, setReady] = useState(false);
  const [failure, setFailure] = useState<CardFailure>();

  function failConfiguration() {
    keys.current = undefined;
    setLoading(false);
    setFailure({ kind: 'configuration' });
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
    failure,
    initPaymentGateway,

    handleOnMessage: (message: WebViewMessage) =>
      page.hear(message, {
        onReady(hasHeight) {
          setLoading(false);
          if (hasHeight) setReady(true);
        },
        onCardChosen: holder.onCardChosen,
        onConfigurationError: failConfiguration,
        onNoise: () => setLoading(false),
      }),

    handlePageFailure() {
      page.giveUp();
      if (isReady) setFailure(refusedToken);
      else failConfiguration();
    },

    handleCloseErrorPopup() {
      setFailure(undefined);
      if (failure?.kind === 'configuration') onCloseError();
    },

    /** Whether name and card are complete. A press while the page is asked counts as none. */
    async validate(): Promise<boolean> {
      if (isValidating.current) return false;
      isValidating.current = true;
      const hasName = holder.isSaved || (await holder.form.trigger());
      const verdict = hasName ? await page.validate() : 'invalid';
      isValidating.current = false;
      if (verdict === 'silent') setFailure(refusedToken);
      return verdict === 'valid';
    },

    /** Resolves the payment; nothing when there is none, which the user has been told then. */
    async authorise(totalAmount: number): Promise<CardPayment | undefined> {
      const token = await page.confirm({
        name: holder.form.getValues('nameOnCard'),
        country: billingCountryOf(siteId),
      });
      const { sentFor } = requestConfig(getState());
      const answer = token
        ? await dispatchApi(paymentCheckoutAction, { totalAmount, currency, confirmationTokenId: token })
        : undefined;
      if (answer?.success === false && answer.failure === 'signedOut') {
        await tellOnceRenewed(sentFor);
        return undefined;
      }
      if (!answer?.success) {
        setFailure({ kind: 'card', code: answer?.code ?? '' });
        return undefined;
      }
      const integrationType = typeof keys.current === 'object' ? keys.current.integrationType : undefined;
      return { ...answer.payment, integrationType };
    },
  };
}

export type Gateway = ReturnType<typeof useStripePaymentGateway>;
