/*
 * Pins down the rules around placing a reward order, one table for each: when terms must be
 * accepted, when the button works, what stands in the way, which card ids pass, who needs an
 * address, and what failure and success say. The texts pass through named, so the expectations
 * look for text keys rather than wording. The tables share no changing state and can be read on
 * their own.
 */
import { named } from '@/testing/namedTexts';
import { useTranslation as translations } from '@/translations/useTranslation';

import { addressOptions, needsAddress } from './addressOptions';
import { placeOrderFailure } from './failure';
import { canPlaceOrder, cardIdFault, isTermsGateOn, obstacleOf } from './gates';
import { type OrderedReward, successMessage } from './successMessage';

/**
 * successMessage takes one text more than this translation group holds, so its key is added here.
 */
const texts = named({ ...translations().PlaceRewardOrderViewTranslation, YourRewardsView_Site_Link: '' });

// With a top-up the gate stays on only while no money is due; without one the amount makes no
// difference.
test.each([
  [true, false, 5, true],
  [true, true, 0, true],
  [true, true, 5, false],
  [false, false, 0, false],
])('terms wanted %p, top-up %p, money due %p: gate %p', (isWanted, withTopUp, due, isOn) => {
  expect(isTermsGateOn(isWanted, withTopUp, due)).toBe(isOn);
});

const ticks = (...all: boolean[]) => all.map(isSelected => ({ isSelected }));
const digital = { kind: 'visa card', format: 'digital' } as const;

// Each row lists just what differs from a plain cash order. A visa card without a format is
// refused even with all terms ticked. A digital one needs a valid form, plus ticked terms if the
// card has its own; with the gate on, ticked terms are enough, as the last row shows.
test.each<[Partial<Parameters<typeof canPlaceOrder>[0]>, boolean]>([
  [{}, true],
  [{ isGateOn: true, terms: ticks(true, false) }, false],
  [{ isGateOn: true, terms: ticks(true, true) }, true],
  [{ kind: 'visa card', format: undefined }, false],
  [{ kind: 'visa card', format: undefined, isGateOn: true, terms: ticks(true, true) }, false],
  [{ kind: 'visa card' }, true],
  [digital, false],
  [{ ...digital, isFormValid: true }, true],
  [{ ...digital, isFormValid: true, hasCardTerms: true }, false],
  [{ ...digital, isFormValid: true, hasCardTerms: true, terms: ticks(true) }, true],
  [{ ...digital, isGateOn: true, terms: ticks(true) }, true],
])('the button with %j: %p', (entries, canPlace) => {
  // The single term is left unticked, so the empty row proves that ticks do not matter while the
  // gate is off. A format of undefined in a row still overwrites 'physical', because the spread
  // copies the key.
  const plain = { kind: 'cash', isGateOn: false, hasCardTerms: false, terms: ticks(false), isFormValid: false };
  expect(canPlaceOrder({ ...plain, format: 'physical', ...entries })).toBe(canPlace);
});

// The balance only counts until the catalogue is loaded: 99 points are an obstacle before that and
// none after. An address without a usable origin stops the order even when the points suffice.
test.each([
  ['https://pay.example', 99, false, 'noPointValue'],
  ['https://pay.example', 100, false, undefined],
  ['https://pay.example', 99, true, undefined],
  ['javascript:alert(1)', 100, true, 'noPaymentPage'],
])('100 points at %s with %i, catalogue %p: %p', (URL, balance, isCatalogueLoaded, obstacle) => {
  // Two pieces at 50 points make the 100 that the balance is held against.
  const lines = [{ id: 1, quantity: 2, points: 50 }];
  expect(obstacleOf({ enabled: true, URL }, { lines, balance, isCatalogueLoaded })).toBe(obstacle);
});

// The accepted ids have nine characters, either eight digits and a letter or a letter, seven
// digits and a letter, in upper or lower case. The refused ones lack a digit or the closing
// letter.
test.each([
  ['k2946318q', true],
  ['47261839M', true],
  ['4726183M', 'invalid'],
  ['472618390', 'invalid'],
  ['', 'required'],
])('the id "%s" of a card holder: %p', (id, verdict) => {
  expect(cardIdFault(id, { idRequired: 'required', idInvalid: 'invalid' })).toBe(verdict);
});

// The physical format alone asks for no address: the kind 'digital' comes with it too and needs
// none. Cash in the Turkish row does need one.
test.each([
  ['dalvero voucher', 'physical', false, true],
  ['visa card', 'physical', false, true],
  ['visa card', 'digital', false, false],
  ['digital', 'physical', false, false],
  ['cash', 'physical', true, true],
] as const)('%s as %s, Turkey %p: address %p', (kind, format, isTurkey, isNeeded) => {
  expect(needsAddress(kind, format, isTurkey)).toBe(isNeeded);
});

// Without a preferred address there is a single option, and it is selected although the other one
// was chosen.
test.each([
  [undefined, 'PreferredAddress', [true]],
  [{ name: 'Ana' }, 'PreferredAddress', [false, true]],
  [{ name: 'Ana' }, 'DefaultAddress', [true, false]],
] as const)('with the address %j and %s chosen: %j', (preferred, chosen, selected) => {
  const options = addressOptions({ fullName: 'Eva', store: {}, preferred, chosen, canEdit: true }, texts);
  expect(options.map(({ isSelected }) => isSelected)).toEqual(selected);
});

// The code 409 counts as a number or as text, but the nested 450 only as text. A null among the
// errors, or errors that are no list, must not break the reading.
test.each([
  [{ errorCode: 409 }, true, false],
  [{ errorCode: '409' }, true, false],
  [{ errors: [null, { statusCode: '450' }] }, true, false],
  [{ errors: [{ statusCode: 450 }] }, false, false],
  [{ errorCode: 460 }, false, true],
  [{ errorCode: '460', errors: 'none' }, false, true],
])('the failure %j: sold out %p, over the quota %p', (response, isSoldOut, isOverQuota) => {
  // Sold out changes the title alone and the quota the description alone, so each flag is checked
  // against its own text.
  expect(placeOrderFailure(response, texts)).toEqual({
    errorTitle: expect.stringMatching(isSoldOut ? /Out_Of_Stock/ : /Sorry/),
    errorDesc: expect.stringMatching(isOverQuota ? /Quota/ : /try_again/),
    isOverQuota,
  });
});

const deliveryDate = '2024-05-07';

// The rows cover which text wins when several could apply: a CE store sees no date, and the coupon
// kind 'digital' falls back to the product text in Turkey. The code 'A&B*' must come out escaped,
// since it is put into markup.
test.each<[Partial<OrderedReward>, RegExp, RegExp]>([
  [{ kind: 'cash' }, /Catalogue_Redeem_Modal_Title/, /^Rewards_Catalogue_Redeem_Modal_Description$/],
  [{ kind: 'cash', goesElsewhere: true }, /Catalogue_Redeem/, /^RewardOrderSummary_ArrivedAsFirstChosen\n\nRewards/],
  [{ kind: 'product', deliveryDate }, /Catalogue_Product/, /Description_Date 07\/05\/2024$/],
  [{ kind: 'product', deliveryDate, storePermissions: 'CE' }, /Catalogue_Product/, /Description$/],
  [{ kind: 'product', isFreeGood: true }, /Catalogue_Product/, /FreeGood/],
  [{ kind: 'physical' }, /Tangible/, /^<div .*Tangible/],
  [{ kind: 'digital pre-order' }, /PreOrder/, /^<div .*PreOrder/],
  [{ kind: 'digital', voucherCode: 'A&B*' }, /Coupon/, /Domine-Bold;">A&amp;B&#42;<\/span><br\/><br\/><span>.*Coupon/],
  [{ kind: 'digital' }, /Coupon/, /<div [^>]*><span>Rewards_Catalogue_Coupon/],
  [{ kind: 'digital', isTurkey: true }, /Catalogue_Product/, /Description$/],
  [{ kind: 'qel voucher', isTurkey: true, voucherCode: 'A,b.example' }, /voucher/, /Regular;">A,b.example</],
  [
    { kind: 'dalvero voucher', voucherCode: 'a.example/1, http://b.example' },
    /voucher/,
    /Code<span><a [^>]*href="https:\/\/a.example\/1">.*<\/span>,<span><a [^>]*href="http:\/\/b.example">/,
  ],
  [{ kind: 'visa card', format: 'physical', deliveryDate }, /Catalogue_Redeem/, />in 3 days</],
  [{ kind: 'visa card', format: 'physical' }, /Catalogue_Redeem/, /Product_Redeem_Modal_Description</],
  [{ kind: 'visa card', format: 'digital', deliveryDate }, /Catalogue_Redeem/, /VisaCards_Digital/],
])('the success of %j', (reward, title, text) => {
  // The card text gets a real placeholder because a bare key has none to fill. Months count from
  // zero, so now is 4 May 2024 at 18:00; 7 May must read as 3 days although fewer than three full
  // days are left.
  const { header, message, secondaryMsg } = successMessage(
    { kind: null, isTurkey: false, isFreeGood: false, ...reward },
    { ...texts, Rewards_Catalogue_VisaCards_Physical_Modal_Description: 'in {deliveryDate} days' },
    new Date(2024, 4, 4, 18),
  );
  expect(header).toMatch(title);
  // Joining both parts lets one pattern cover them: a pattern that starts with the div also proves
  // that the plain message is absent.
  expect([message, secondaryMsg].join('')).toMatch(text);
});
