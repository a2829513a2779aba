import { useDateTime } from '@/hooks/formats/useDateTime';
import { useAccessToken } from '@/state/storage/accessToken';

function Settings() {
  useDateTime();
  return null;
}

/** Dates are in the user's language and calendar, whichever screen is the first to write one. The landing page has none. */
export function UserCalendar() {
  return useAccessToken() ? <Settings /> : null;
}
