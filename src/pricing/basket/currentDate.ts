import { getFormattedDate } from '@/utils/dates';

/** Today on the device as day, month and year: "07/03/2026". The function of this name in `utils` takes a pattern. */
export const GetCurrentDate = (separator = '/', today = new Date()) =>
  getFormattedDate(today).split('/').join(separator);
