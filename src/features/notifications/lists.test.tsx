/*
 * Runs the notification list through the shared table of list tests, with one notification as the
 * back end's answer.
 */
import { useNotificationList } from '@/features/notifications/hooks/useNotificationList';
import { testLists } from '@/testing/listTables';

// Only send is replaced, so the rest of that module runs for real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'the notifications',
    useList() {
      const { days: entries, loadState } = useNotificationList();
      return { entries, loadState };
    },
    market: 'Colombia',
    answer: { '/notification/sentMessages': [200, { notification: [{ id: 1, date: '2025-03-01' }] }] },
  },
]);
