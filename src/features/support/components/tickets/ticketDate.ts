import { DateFormat, DateTime } from '@/utils/dateTime';

/** Nothing for a date that is missing, which would be read as today. */
export const ticketDate = (date: string | null | undefined) =>
  date ? DateTime(date).format(DateFormat.DDMMYYYY) : undefined;
