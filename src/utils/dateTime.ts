import dayjs, { type PluginFunc } from 'dayjs';
import buddhistEra from 'dayjs/plugin/buddhistEra';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';
import weekOfYear from 'dayjs/plugin/weekOfYear';

/** GGGG is always the year of the common era: for dates that leave the device or are compared. */
export const DateFormat = { DDMMYYYY: 'DD/MM/YYYY', GGGG_MM_DD: 'GGGG-MM-DD' } as const;

/** Whatever stands between the parts of a date. */
export const dateFormatRegex = /[^\w\s:]/g;

let isLunar = false;

/** In the lunar calendar, years asked for with Y are shown in the Buddhist era. */
function patternInEra(pattern: string): string {
  if (/g/i.test(pattern)) return pattern.replace(/g/gi, 'Y');
  return isLunar ? pattern.replace(/y/gi, 'B') : pattern;
}

const yearsByCalendar: PluginFunc = (_options, { prototype }) => {
  const { format } = prototype;
  prototype.format = function (pattern) {
    return format.call(this, pattern && patternInEra(pattern));
  };
};

dayjs.extend(buddhistEra);
dayjs.extend(customParseFormat);
dayjs.extend(utc);
dayjs.extend(weekOfYear);
dayjs.extend(yearsByCalendar); // last: it gives the others the pattern to format

export const DateTime = dayjs;

interface Calendar {
  currentLanguageCode?: string;
  isLunarCalendar?: boolean;
}

/** English texts keep the common era even where the lunar calendar is on. */
export function setupDateTime({ currentLanguageCode, isLunarCalendar }: Calendar): void {
  isLunar = currentLanguageCode !== 'en' && isLunarCalendar === true;
}
