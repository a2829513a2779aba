import { useMemo, useState } from 'react';

const firstYear = 1951;

/** `month` counts from 0. */
const monthOf = (day: string) => ({ year: Number(day.slice(0, 4)), month: Number(day.slice(5, 7)) - 1 });

interface ShownMonthOptions {
  today: string;
  /** The day to open on, or the empty text. It is taken over once, and again whenever it changes. */
  start: string;
  /** A caller may let go of its day when the user taps another; the month of that tap has to stay. */
  hasTapped: boolean;
  monthNames: readonly string[];
}

/** The month that a calendar for a single date shows, with its arrows and its lists of months and years. */
export function useShownMonth({ today, start, hasTapped, monthNames }: ShownMonthOptions) {
  const now = monthOf(today);
  const opening = monthOf(start >= String(firstYear) && start <= today ? start : today);
  const [shown, setShown] = useState(opening);
  const [takenStart, setTakenStart] = useState(start);
  const [list, setList] = useState<'months' | 'years'>();

  if (start !== takenStart) {
    setTakenStart(start);
    if (start || !hasTapped) setShown(opening);
  }

  const isThisYear = shown.year === now.year;
  const monthCount = isThisYear ? now.month + 1 : 12;
  const months = useMemo(() => monthNames.slice(0, monthCount), [monthNames, monthCount]);
  const years = useMemo(() => Array.from({ length: now.year - firstYear + 1 }, (_, ago) => now.year - ago), [now.year]);
  const hideList = () => setList(undefined);

  return {
    firstDay: `${shown.year}-${String(shown.month + 1).padStart(2, '0')}-01`,
    hideList,
    controls: {
      months,
      years,
      selectedMonth: shown.month,
      /** A position in `years`. */
      selectedYear: now.year - shown.year,
      showMonthCalendar: list === 'months',
      showYearCalendar: list === 'years',
      disableArrowLeft: shown.year === firstYear && shown.month === 0,
      disableArrowRight: isThisYear && shown.month >= now.month,
      onPressMonthDropDown: () => setList('months'),
      onPressYearnDropDown: () => setList('years'),
      onSelectMonth: (month: number) => {
        setShown(({ year }) => ({ year, month }));
        hideList();
      },
      onSelectYear: (index: number, adjust = true) => {
        setShown(({ month }) => ({
          year: now.year - index,
          month: adjust && index === 0 ? Math.min(month, now.month) : month,
        }));
        hideList();
      },
      /** From the month grid, whose months count from 1. */
      onMonthChange: ({ year, month }: { year: number; month: number }) => setShown({ year, month: month - 1 }),
    },
  };
}
