/*
 * Checks the whole chain from the records of keys through the texts of each area to the resolved
 * texts. Most tests use a table in which each text is its own key, so a resolved text tells which
 * key its name is bound to. The rest look for missing English wording, for names lost when the
 * areas are merged, and for the moment at which texts are resolved again. `useTranslation` is
 * called here outside a component, which works only while it uses no React hook.
 */
import { translationsIn } from '@sandbox/world/translations/translations';

import { CountrySiteId } from '@/config/markets';

import * as account from './keys/account';
import * as activities from './keys/activities';
import * as basket from './keys/basket';
import * as catalogue from './keys/catalogue';
import * as common from './keys/common';
import * as orders from './keys/orders';
import * as registration from './keys/registration';
import * as rewardOrders from './keys/rewardOrders';
import * as rewards from './keys/rewards';
import * as sellMore from './keys/sellMore';
import * as signIn from './keys/signIn';
import * as targets from './keys/targets';
import { accountTexts } from './texts/account';
import { activitiesTexts } from './texts/activities';
import { basketTexts } from './texts/basket';
import { catalogueTexts, categoryEntries } from './texts/catalogue';
import { commonTexts } from './texts/common';
import { ordersTexts } from './texts/orders';
import { registrationTexts } from './texts/registration';
import { rewardOrdersTexts } from './texts/rewardOrders';
import { rewardsTexts } from './texts/rewards';
import { sellMoreTexts } from './texts/sellMore';
import { signInTexts } from './texts/signIn';
import { targetsTexts } from './texts/targets';
import { useTranslation as textsFor } from './useTranslation';

/**
 * Flattens two levels, the exports of a module and then the values of each record, so a new export
 * is covered without a change here.
 */
const keys = [
  account,
  activities,
  basket,
  catalogue,
  common,
  orders,
  registration,
  rewardOrders,
  rewards,
  sellMore,
  signIn,
  targets,
].flatMap(file => Object.values<Readonly<Record<string, string>>>(file).flatMap(record => Object.values(record)));

/** Each text is its own key. */
const table = Object.fromEntries(keys.map(key => [key, { en: key }]));
/**
 * Colombia's keys have no prefix, so whole entries are found as well; for Mexico the general entry
 * would not stand in for them.
 */
const texts = textsFor(CountrySiteId.Colombia, 'en', table);
/**
 * What is taken out by name here is not in `views`, so the comparison of shared names below leaves
 * it out.
 */
const { Translate, translateTo, Month, GamesViewTranslation, ...views } = texts;

test('every text has wording: without it a screen shows an empty row', () => {
  // The other languages fall back on English.
  const wording = translationsIn('en');
  const names = Object.keys(wording);
  // A key that ends with a full stop is the beginning of others.
  const isWorded = (key: string) => (key.endsWith('.') ? names.some(name => name.startsWith(key)) : wording[key]?.en);
  // Comparing with an empty list makes a failure print the keys that lack wording.
  expect(keys.filter(key => !isWorded(key))).toEqual([]);
});

test('no text is lost because two areas give the same name', () => {
  const areas = [
    accountTexts,
    activitiesTexts,
    basketTexts,
    catalogueTexts,
    categoryEntries,
    commonTexts,
    ordersTexts,
    registrationTexts,
    rewardOrdersTexts,
    rewardsTexts,
    sellMoreTexts,
    signInTexts,
    targetsTexts,
  ];
  // A name given by two areas stands twice on the left but once in the merged record, so the lists
  // differ.
  expect(areas.flatMap(area => Object.keys(area)).sort()).toEqual(Object.keys(Translate).sort());
});

test('a name that two records share has one text, so screens may lay one over the other', () => {
  const flat: Readonly<Record<string, unknown>> = Translate;
  const shared = Object.values(views).flatMap(view => Object.entries(view).filter(([name]) => name in flat));
  // Without a shared name the next check would pass with nothing compared.
  expect(shared.length).toBeGreaterThan(0);
  expect(shared.filter(([name, text]) => flat[name] !== text)).toEqual([]);
});

test.each([
  [Translate.Helpline_number_call, 'helpline.call'],
  [Translate.Product_label, 'product_label'],
  [Translate.product_label, 'Product'],
  [Translate.Authentication_web_sap_number_required, 'authentication.phone_number_invalid_length_error'],
  [Translate.Authentication_didnt_get_it_label, "authentication.didn't_get_it_label"],
  [Translate.Authentication_confirm_password, 'Confirm Password'],
  [Translate.Authentication_empty_email, 'authentication.empty_email_error'],
  [Translate.Checkout_order_note, 'basket.on_input_title'],
  [Translate.AboutLumora_drawer_moreInfo_btnText, 'about_club.drawer_more_info_button'],
  [Translate.footerNeedHelp, ''],
  [Translate.OrderView_swap_to_snacks_category, { en: 'order.swap_to_snacks_category' }],
  [texts.CalendarTranslation.clear, 'Clear'],
  [texts.ErrorTranslation.error_title, 'Error'],
  [texts.SurveyViewTranslation.Points_Tag, 'home.points'],
])('odd binding %#: %p', (text, expected) => {
  // `toEqual` compares by content, which the row with a whole entry needs, since its expected
  // object is a new one.
  expect(text).toEqual(expected);
});

test('months stand in the order of the calendar', () => {
  const months = Array.from({ length: 12 }, (_, index) => `month.${index + 1}`);
  expect(Object.values(texts.MonthNamesTranslations)).toEqual(months);
});

test('a card failure has a text for each reason', () => {
  const title = 'payment_method.stripe_card_verify_error_title';
  const { stripe_card_verify_error_title } = textsFor(CountrySiteId.Mexico, 'en', {
    [title]: { en: 'Not accepted' },
    [`MX.${title}.card_declined`]: { en: 'Declined' },
  }).PaymentMethodTranslations;
  // Tries the title's key with ".card_declined" after it; without an ending the general entry
  // answers.
  expect(stripe_card_verify_error_title({ endsWith: 'card_declined' })).toBe('Declined');
  expect(stripe_card_verify_error_title()).toBe('Not accepted');
});

test('resolves again only for another market, language or table', () => {
  const first = textsFor('21', 'en', table);
  // `toBe` asks for the very same object, so code that compares the texts by reference sees no
  // change.
  expect(textsFor('21', 'en', table)).toBe(first);
  // The table has English only, and a missing language gives the empty text.
  expect(textsFor('21', 'es', table).Translate.HomeView_order).toBe('');
  expect(textsFor('21', 'en', { ...table, 'MX.home.order': { en: 'Buy' } }).Translate.HomeView_order).toBe('Buy');
  // The first result still answers from its own table after the later calls.
  expect(first.translateTo('home.order')).toBe('home.order');
});
