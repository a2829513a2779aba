/*
 * Gives screens their texts by name for one market, language and translation table. useTranslation
 * compares its arguments with those of the last call and hands back the same object while they
 * match; otherwise resolveTexts builds a new one. In that object a record of keys is wrapped in a
 * proxy, which asks the lookup for a text at the first read and remembers it. The remembered texts
 * live inside the object, so a new market, language or table starts without them.
 */
import type { SiteId } from '@/config/markets';
import type { TranslationTable } from '@/state/global/types';
import { Month } from '@/translations/keys/common';
import { joinOnDemand, onDemand } from '@/utils/onDemand';
import { mapValues } from '@/utils/values';

import { emptyTable, getTranslationObject, getTranslationValue } from './lookup';
import {
  accountTexts,
  CreateSupportTranslation,
  CustomerServiceTranslation,
  CustomerSupportTab,
  FaqTranslation,
} from './texts/account';
import {
  ActivityTab,
  activitiesTexts,
  GameView,
  SurveyPromptTranslation,
  SurveyViewTranslation,
  VideoViewTranslation,
} from './texts/activities';
import { basketTexts, cardFailureTexts, DepositTranslation, PaymentMethodTranslations } from './texts/basket';
import { catalogueTexts, categoryEntries } from './texts/catalogue';
import {
  CalendarTranslation,
  commonTexts,
  ErrorTranslation,
  MonthNamesShortTranslations,
  MonthNamesTranslations,
  PermissionTranslation,
  RewardHistoryCalendarTranslation,
  TabTranslation,
  WeekDayNamesShortTranslations,
  WeekDayNamesTranslations,
} from './texts/common';
import { ordersTexts } from './texts/orders';
import { registrationTexts } from './texts/registration';
import {
  AddressViewTranslation,
  PlaceRewardOrderViewTranslation,
  RewardsViewTranslation,
  rewardOrdersTexts,
} from './texts/rewardOrders';
import { EarnPointsTranslation, RewardPointsCardTranslation, rewardsTexts } from './texts/rewards';
import { RacksAndCooler, SellMoreViewTranslation, StoreExecutionTranslation, sellMoreTexts } from './texts/sellMore';
import { ChangeEmailTranslation, ChangePhoneTranslation, signInTexts } from './texts/signIn';
import {
  NotificationTranslation,
  OffersViewTranslation,
  TargetsViewTranslation,
  targetsTexts,
  WalkThroughToolTipTranslation,
} from './texts/targets';

/** Every text of the app by the name that screens know it under, for one market and language. */
export type Translations = ReturnType<typeof resolveTexts>;

/** Looks each text up when it is first read, because a screen shows a few of the thousands. */
function textsOnDemand<Name extends string>(
  keys: Readonly<Record<Name, string>>,
  textOf: (key: string) => string,
): Record<Name, string> {
  // Remembered by key, not by name, so two names with one key share a single lookup. The map
  // belongs to this proxy alone.
  const found = new Map<string, string>();
  // Reads alone are intercepted: `in` and Object.keys still answer from the record of keys. The
  // record must not be frozen, as a proxy that reports another value for a read-only,
  // non-configurable property throws a TypeError.
  return new Proxy(keys, {
    get(record, name) {
      const key: unknown = Reflect.get(record, name);
      // Unknown names, symbols and inherited methods such as toString yield no string and go back
      // unchanged, so the lookup is not asked for them.
      if (typeof key !== 'string') return key;
      const text = found.get(key) ?? textOf(key);
      found.set(key, text);
      return text;
    },
  });
}

/** The records in `texts/` name the key of each text; here each key becomes its text. */
function resolveTexts(site_id: SiteId, currentLanguage: string, allTransData: TranslationTable) {
  // Takes the key first and the option later: a record can be mapped to functions now, and the
  // caller picks `endsWith` when it needs the text. Nothing is remembered here, so each call asks
  // the lookup again.
  const translateToWithOption =
    (placeHolder: string) =>
    ({ endsWith }: { endsWith?: string } = {}) =>
      getTranslationValue({ currentLanguage, allTransData, placeHolder, site_id, endsWith });
  // Serves the proxies as their lookup and is also handed out below; called directly, it bypasses
  // their memory of found texts.
  const translateTo = (placeHolder = '') =>
    getTranslationValue({ currentLanguage, allTransData, placeHolder, site_id });
  const texts = <Name extends string>(keys: Readonly<Record<Name, string>>) => textsOnDemand(keys, translateTo);
  return onDemand({
    // An area's keys are loaded when a name is in none before it, so those of the first screens stand first.
    Translate: () =>
      joinOnDemand([
        () => texts(commonTexts),
        () => texts(signInTexts),
        () => texts(registrationTexts),
        () => texts(accountTexts),
        () => texts(catalogueTexts),
        () => texts(rewardsTexts),
        () => texts(ordersTexts),
        () => texts(activitiesTexts),
        () => texts(basketTexts),
        () => texts(rewardOrdersTexts),
        () => texts(targetsTexts),
        () => texts(sellMoreTexts),
        () => mapValues(categoryEntries, key => getTranslationObject(allTransData, key, site_id)),
      ]),
    TargetsViewTranslation: () => texts(TargetsViewTranslation),
    RewardsViewTranslation: () => texts(RewardsViewTranslation),
    translateTo: () => translateTo,
    FaqTranslation: () => texts(FaqTranslation),
    TabTranslation: () => texts(TabTranslation),
    PlaceRewardOrderViewTranslation: () => texts(PlaceRewardOrderViewTranslation),
    RewardHistoryCalendarTranslation: () => texts(RewardHistoryCalendarTranslation),
    WeekDayNamesShortTranslations: () => texts(WeekDayNamesShortTranslations),
    WeekDayNamesTranslations: () => texts(WeekDayNamesTranslations),
    MonthNamesTranslations: () => texts(MonthNamesTranslations),
    MonthNamesShortTranslations: () => texts(MonthNamesShortTranslations),
    CalendarTranslation: () => texts(CalendarTranslation),
    ActivityTab: () => texts(ActivityTab),
    VideoViewTranslation: () => texts(VideoViewTranslation),
    AddressViewTranslation: () => texts(AddressViewTranslation),
    SurveyViewTranslation: () => texts(SurveyViewTranslation),
    RewardPointsCardTranslation: () => texts(RewardPointsCardTranslation),
    SellMoreViewTranslation: () => texts(SellMoreViewTranslation),
    PermissionTranslation: () => texts(PermissionTranslation),
    RacksAndCooler: () => texts(RacksAndCooler),
    // Goes out as imported, with no lookup, so the language has no effect on it.
    Month: () => Month,
    GameView: () => texts(GameView),
    ErrorTranslation: () => texts(ErrorTranslation),
    NotificationTranslation: () => texts(NotificationTranslation),
    DepositTranslation: () => texts(DepositTranslation),
    SurveyPromptTranslation: () => texts(SurveyPromptTranslation),
    StoreExecutionTranslation: () => texts(StoreExecutionTranslation),
    EarnPointsTranslation: () => texts(EarnPointsTranslation),
    ChangeEmailTranslation: () => texts(ChangeEmailTranslation),
    OffersViewTranslation: () => texts(OffersViewTranslation),
    // A second name for the record behind GameView, read through a proxy of its own.
    GamesViewTranslation: () => texts(GameView),
    WalkThroughToolTipTranslation: () => texts(WalkThroughToolTipTranslation),
    CustomerSupportTab: () => texts(CustomerSupportTab),
    CustomerServiceTranslation: () => texts(CustomerServiceTranslation),
    CreateSupportTranslation: () => texts(CreateSupportTranslation),
    // Spreading reads each name through the proxy, so these texts are looked up together as soon
    // as the member is built. The card failures are functions to call, not texts, and win where a
    // name stands in both records.
    PaymentMethodTranslations: () => ({
      ...texts(PaymentMethodTranslations),
      ...mapValues(cardFailureTexts, translateToWithOption),
    }),
    ChangePhoneTranslation: () => texts(ChangePhoneTranslation),
  });
}

/**
 * One slot for all callers: two that take turns with different languages replace each other's
 * entry, and each call resolves anew.
 */
let last: { siteId: SiteId; language: string; table: TranslationTable; texts: Translations } | undefined;

/** Resolves once for each market, language and table; a table must therefore never be changed in place. */
export function useTranslation(siteId: SiteId = -1, language = 'en', table = emptyTable): Translations {
  // On the first call `last` is undefined, which differs from any siteId, so the other comparisons
  // are not reached. The table is compared by identity: a copy with equal content resolves again.
  if (last?.siteId !== siteId || last.language !== language || last.table !== table) {
    last = { siteId, language, table, texts: resolveTexts(siteId, language, table) };
  }
  return last.texts;
}
