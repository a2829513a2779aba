/*
 * Builds the plain settings object for the provider's card form out of keys, locale, currency,
 * theme colours and fonts, and apart from that turns a site id into a two-letter country code.
 * Nothing is kept between calls. With billingDetails set to 'never' the form asks for no name or
 * country, so both have to be handed over when the card is confirmed.
 */
import { type ByMarket, marketOf, type SiteId } from '@/config/markets';
import { isIPhone } from '@/platform/isIPhone';
import { color, SourceSansProBold, SourceSansProRegular, share } from '@/theme';

import type { GatewayKeys } from './actions';

/**
 * Two markets can share one country, as both Mexican ones give MX, so a code can't be turned back
 * into a market.
 */
const billingCountries: ByMarket<string> = {
  Colombia: 'CO',
  Brazil: 'BR',
  Spain: 'ES',
  Turkey: 'TR',
  Russia: 'RU',
  Portugal: 'PT',
  NewZealand: 'NZ',
  DominicanRepublic: 'DO',
  Romania: 'RO',
  Mexico: 'MX',
  MexicoWholesaler: 'MX',
  Thailand: 'TH',
  Poland: 'PL',
  Chile: 'CL',
  Argentina: 'AR',
};

export function billingCountryOf(siteId: SiteId): string {
  const market = marketOf(siteId);
  // A site that belongs to no market gives an empty code instead of undefined, which keeps the
  // result a plain string.
  return market ? billingCountries[market] : '';
}

function fontOf(family: string) {
  // Android needs the full path into the app's assets, while on an iPhone the bare file name is
  // enough: family X gives url('X.ttf') there. The local() source comes first, so an installed
  // font wins over the file.
  const folder = isIPhone() ? '' : 'file:///android_asset/fonts/';
  return { family, src: `local('${family}'), url('${folder}${family}.ttf') format('truetype')` };
}

interface PageSettings {
  locale: string;
  currency: string;
  maxVisiblePaymentMethods: number;
}

/** What the card page is set up with. It never learns the amount. */
export const pageOptions = (keys: GatewayKeys, { locale, currency, maxVisiblePaymentMethods }: PageSettings) => ({
  stripe: {
    publishableKey: keys.publishableKey,
    options: { betas: ['blocked_card_brands_beta_2', 'deferred_intent_pe_optional_amount_beta_0'], locale },
    elementOptions: {
      appearance: {
        theme: 'stripe',
        variables: { colorPrimary: color._0073da, fontSizeBase: '1rem' },
        rules: {
          '.AccordionItem': { fontSize: share(4.5) },
          '.Label': { fontSize: share(4) },
          '.Input:disabled': { backgroundColor: color._E0E4E8 },
        },
      },
      customerSessionClientSecret: keys.clientSecret,
      currency,
      allowedCardBrands: ['visa', 'mastercard'],
      fonts: [SourceSansProRegular, SourceSansProBold].map(fontOf),
    },
    paymentElementOptions: { fields: { billingDetails: 'never' }, savePaymentMethod: { maxVisiblePaymentMethods } },
  },
});
