/*
 * Drives the date field as a user does: open the calendar, tap days, press the footer, then check
 * what the owner was told and what the field shows. `Owner` keeps the applied range in state, so a
 * test also sees the value come back down through `dateObject`. The clock and the market are set
 * before each test, because the expected months, limits and button behaviour depend on them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import type { DateRange } from '@/filters/dateRange';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { DatePicker, type DatePickerProps } from './DatePicker';

/**
 * Records what the owner is told. The period is reduced to its keys, the days, so the tests don't
 * depend on the marks stored under them.
 */
const changed = jest.fn();
const translate = { apply: 'Apply', cancel: 'Cancel', clear: 'Clear', ending_date: 'Ending date' };
const born = { start: '1990-05-12', end: '1990-05-12' };
const heldRange = { type: DatePicker.Types.MULTIPLE, dateObject: { start: '2025-03-20', end: '2025-03-22' } };

/**
 * `dateObject` is only the starting value here. It and `onChange` come after the spread, so the
 * state always wins over what a test passes.
 */
function Owner({ dateObject = {}, ...props }: Partial<DatePickerProps>) {
  const [range, setRange] = useState<DateRange>(dateObject);
  const change: DatePickerProps['onChange'] = (start, end, period) => {
    setRange({ start, end, period });
    changed(start, end, Object.keys(period));
  };
  return (
    <DatePicker type={DatePicker.Types.SINGLE} translate={translate} {...props} dateObject={range} onChange={change} />
  );
}

/**
 * The market must be set before this call, since it renders at once. It leaves the calendar open.
 */
function open(props: Partial<DatePickerProps>, language = 'en') {
  const store = createTestStore({ global: { currentLanguage: language } });
  render(<Owner {...props} />, { wrapper: appProviders(store, [growthBookFeatureFlags.ENABLE_LUNAR_CALENDAR]) });
  press('txt_date_picker-container');
}

// The grid hides the parts of its header from screen readers.
const get = (id: string) => screen.getByTestId(id, { includeHiddenElements: true });
const press = (id: string) => fireEvent.press(get(id));
const tap = (day: string) => press(`calendar.day_${day}`);
const shownMonth = () => get('calendar.header');

// Months count from zero, so today is 31 March 2025. Noon keeps that date the same in UTC for
// nearly every time zone. Setting Thailand each time also undoes the Mexico of an earlier test.
beforeEach(() => {
  setMarket('Thailand');
  jest.useFakeTimers({ now: new Date(2025, 2, 31, 12) });
  changed.mockClear();
});

// 1990 + 543 = 2533 is what the user reads, while the owner still gets 1990-05-14. The period
// names today as well as the chosen day.
test('users read Buddhist years while the owner gets those of the common era', () => {
  open({ dateObject: born }, 'th_TH');
  expect(shownMonth()).toHaveTextContent(/May.*2533/);
  tap('1990-05-14');
  expect(shownMonth()).toHaveTextContent(/May.*2533/);
  press('vw_filter_footer');
  expect(changed.mock.calls).toEqual([['1990-05-14', '1990-05-14', ['2025-03-31', '1990-05-14']]]);
  expect(screen.getByDisplayValue('14/05/2533')).toBeTruthy();
});

// April 1990 is on show when 2025 is picked. April 2025 would lie after today, so the calendar
// falls back to March 2025 and the way forward is disabled. The footer is gone while the list of
// years is open.
test('a stored date does not keep the user from this year and this month', () => {
  open({ dateObject: born });
  press('Text_With_Icon_Month');
  press('radioButton_March');
  expect(shownMonth()).toHaveTextContent(/March.*1990/);
  press('calendar.header.rightArrow');
  expect(shownMonth()).toHaveTextContent(/April.*1990/);
  press('Text_With_Icon_Year');
  expect(screen.queryByTestId('vw_filter_footer')).toBeNull();
  press('radioButton_2025');
  expect(shownMonth()).toHaveTextContent(/March.*2025/);
  expect(get('calendar.header.rightArrow')).toBeDisabled();
});

// The first cross leads from the list of years to the calendar, the second closes it. The tapped
// day is still there on reopening, though it was never applied.
test('closing steps back from a list first, and keeps the tapped day from the owner', () => {
  open({ modalTitle: 'Birthday' });
  tap('2025-03-03');
  press('Text_With_Icon_Year');
  expect(screen.getByText('Select Year')).toBeTruthy();
  press('btn_cross_icon_close');
  expect(screen.getByText('Birthday')).toBeTruthy();
  press('btn_cross_icon_close');
  expect(screen.queryByText('Birthday')).toBeNull();
  expect(changed).not.toHaveBeenCalled();
  press('txt_date_picker-container');
  expect(screen.getByText('03/03/2025')).toBeTruthy();
});

// Covers an empty text, a word, a day that doesn't exist, and real days too early or too late to
// open on.
test.each(['', 'soon', '1990-02-31', '1900-01-01', '2031-01-01'])('a start of "%s" opens on this month', start => {
  open({ dateObject: { start, end: start } });
  expect(shownMonth()).toHaveTextContent(/March.*2025/);
  expect(screen.queryByText(/NaN|Invalid/)).toBeNull();
  expect(screen.queryByDisplayValue(/NaN|Invalid/)).toBeNull();
});

// The first tap drops 20 to 22 March and starts anew with the 5th. The second tap, on the 3rd, is
// earlier, so the ends are swapped and the period runs over 3, 4 and 5 March.
test('a new range replaces the held one, and needs both ends', () => {
  open(heldRange);
  tap('2025-03-05');
  expect(screen.getByText('Ending date')).toBeTruthy();
  expect(get('vw_filter_footer')).toBeDisabled();
  tap('2025-03-03');
  press('vw_filter_footer');
  expect(changed.mock.calls).toEqual([['2025-03-03', '2025-03-05', ['2025-03-03', '2025-03-04', '2025-03-05']]]);
  expect(screen.getByDisplayValue('03/03/2025 - 05/03/2025')).toBeTruthy();
});

// With a preselected day, clearing goes back to 31 March instead of leaving nothing chosen.
test('in Mexico the left button selects the preselected day again', () => {
  setMarket('Mexico');
  open({ initialSelectedDate: '2025-03-31' });
  tap('2025-03-03');
  fireEvent.press(screen.getByText('Clear'));
  expect(screen.getByText('31/03/2025')).toBeTruthy();
});

// A range has no such day to return to, so both ends go and the footer stays disabled until new
// ones are tapped.
test('in Mexico the left button empties a range', () => {
  setMarket('Mexico');
  open(heldRange);
  fireEvent.press(screen.getByText('Clear'));
  expect(screen.getByText('Ending date')).toBeTruthy();
  expect(get('vw_filter_footer')).toBeDisabled();
});
