import { isRecord } from '@/utils/isRecord';

/** The record that a page has posted as JSON; an empty one for any other message. */
export function recordIn(message: string): Readonly<Record<string, unknown>> {
  try {
    const value: unknown = JSON.parse(message);
    return isRecord(value) ? value : {};
  } catch {
    return {};
  }
}
