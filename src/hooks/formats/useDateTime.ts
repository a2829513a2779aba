import { useFeatureIsOn } from '@growthbook/growthbook-react';
import type { ConfigType } from 'dayjs';
import english from 'dayjs/locale/en';

import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useAppSelector } from '@/state/hooks';
import { getDiff } from '@/utils/dates';
import { DateFormat, DateTime, setupDateTime } from '@/utils/dateTime';

import { useTranslate } from './useTranslate';

type Texts = ReturnType<typeof useTranslate>;

/** Without a text in the language, a date can still be read. */
const namesOf = (texts: Readonly<Record<string, string>>, otherwise: readonly string[] = []) =>
  Object.values(texts).map((name, position) => name || (otherwise[position] ?? ''));

const shortened = (names: readonly string[]) => names.map(name => name.slice(0, 3));

function calendarNames(texts: Texts) {
  const monthNames = namesOf(texts.MonthNamesTranslations, english.months);
  const dayNames = namesOf(texts.WeekDayNamesTranslations, english.weekdays);
  return {
    monthNames,
    monthShortNames: namesOf(texts.MonthNamesShortTranslations, shortened(monthNames)),
    dayNames,
    dayShortNames: namesOf(texts.WeekDayNamesShortTranslations, shortened(dayNames)),
  };
}

let installed: { language: string; texts: Texts; names: ReturnType<typeof calendarNames> } | undefined;

/** Makes every date of the app speak the language, once for all components that ask for it. */
function installLanguage(language: string, texts: Texts) {
  if (installed?.language !== language || installed.texts !== texts) {
    const names = calendarNames(texts);
    DateTime.locale(language, {
      months: names.monthNames,
      monthsShort: names.monthShortNames,
      weekdays: names.dayNames,
      weekdaysShort: names.dayShortNames,
    });
    installed = { language, texts, names };
  }
  return installed.names;
}

/** Whether now lies between two moments, neither included. Read with "hh:mm", they are times of today. */
function isBetween(from: string, to: string, pattern: string): boolean {
  const now = DateTime();
  return now.isAfter(DateTime(from, pattern)) && now.isBefore(DateTime(to, pattern));
}

const subtractMonths = (months: number, pattern: string = DateFormat.GGGG_MM_DD) =>
  DateTime().subtract(months, 'month').format(pattern);

/** Whole days from now, negative once a full day has passed. A missing date counts as now. */
const differenceBetweenCurrentAndNextDate = (date: ConfigType) => DateTime(date ?? undefined).diff(DateTime(), 'day');

/** Dates in the user's language and calendar. */
export function useDateTime() {
  const texts = useTranslate();
  const { API_DEFAULT_LANGUAGE_CODE } = useEnv();
  const language = useAppSelector(state => state.global.currentLanguage) || API_DEFAULT_LANGUAGE_CODE;
  const isLunarCalendar = useFeatureIsOn(growthBookFeatureFlags.ENABLE_LUNAR_CALENDAR);

  // While drawing, not after it: the first dates that a screen shows must be right already.
  setupDateTime({ currentLanguageCode: language, isLunarCalendar });
  const calendarConst = installLanguage(language, texts);

  return {
    dateTime: DateTime,
    isBetween,
    subtractMonths,
    calendarConst,
    /** Changes with the language: a calendar that is on screen must be built afresh then. */
    calendarListKey: language,
    differenceBetweenCurrentAndNextDate,
    getDiff,
  };
}
