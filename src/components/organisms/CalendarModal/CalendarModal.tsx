/*
 * Shows a calendar between a header and a footer, in a window over the app. `useCalendar` holds
 * the selection; each render reads its current value, shows it in the footer and hands it to
 * `applyDateFilter` on apply. While the list of months or years is open, the header names that
 * list and the footer is gone.
 */
import { useContext } from 'react';
import { SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context';

import { BlurView } from '@/components/atoms/BlurView';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { Calendar } from '@/components/molecules/Calendar';
import { WindowToasts } from '@/components/WindowToasts';
import { CalendarSelectionType } from '@/config/constants/screens';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { CalendarType, MarkedDates } from '@/filters/dateRange';
import { type CalendarOptions, useCalendar } from '@/hooks/calendar/useCalendar';
import { Window } from '@/platform/window';

import { CalendarModalFooter, type CalendarTexts } from './CalendarModalFooter';
import { CalendarModalHeader } from './CalendarModalHeader';
import { styles } from './styles';

export interface CalendarModalProps extends CalendarOptions {
  type: CalendarType;
  showCalendar: boolean;
  title?: string;
  translate: CalendarTexts;
  /** The caller hides the calendar then. */
  applyDateFilter: (start: string, end: string, period: MarkedDates) => void;
}

/** Lets the user pick a day or a range. While hidden it keeps what was tapped, applied or not. */
export function CalendarModal({ showCalendar, title, translate, applyDateFilter, ...options }: CalendarModalProps) {
  // Read without being taken out of `options`, since `useCalendar` gets the whole object.
  const { type, onCloseCalendar } = options;
  const { calendar, dateFormatter, onCloseModal } = useCalendar(options);
  // In Mexico the footer's closing button clears the selection instead of calling
  // `onCloseCalendar`, and its label changes to match.
  const { isMexico } = useLocalFeatureFlag();
  // The context is read directly because `useSafeAreaInsets` throws without a provider; here the
  // padding is merely left out.
  const insets = useContext(SafeAreaInsetsContext);

  // A single day gets a sheet at the bottom, with the top inset as padding on the backdrop; a
  // range gets a full page that minds the top edge itself.
  const isSingle = type === CalendarSelectionType.SINGLE;
  const { start, end, markedDates } = calendar.getCurrentValue();
  // False while neither list is open, which lets `title` through and keeps the footer visible.
  // Months win if both flags are set.
  const listTitle = (calendar.showMonthCalendar && 'Select Month') || (calendar.showYearCalendar && 'Select Year');
  return (
    <Window visible={showCalendar} transparent statusBarTranslucent animationType="fade" onRequestClose={onCloseModal}>
      <BlurView blurType="dark" style={[styles.backdrop, isSingle && { paddingTop: insets?.top }]}>
        <SafeAreaView edges={isSingle ? ['bottom'] : ['top', 'bottom']} style={isSingle ? styles.sheet : styles.page}>
          <CalendarModalHeader title={listTitle || title} onCloseModal={onCloseModal} />
          <WavyBorder style={styles.wavyBorder} />
          <Calendar {...calendar} type={type} dateFormatter={dateFormatter} />
          <CalendarModalFooter
            type={type}
            visible={!listTitle}
            translate={translate}
            startDate={start}
            endDate={end}
            dateFormatter={dateFormatter}
            closeTitle={isMexico ? translate.clear : translate.cancel}
            onClose={isMexico ? calendar.clearCalendar : onCloseCalendar}
            onApply={() => applyDateFilter(start, end, markedDates)}
          />
        </SafeAreaView>
      </BlurView>
      <WindowToasts />
    </Window>
  );
}

CalendarModal.Types = CalendarSelectionType;
