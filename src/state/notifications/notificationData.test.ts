/*
 * Checks which text wins when a push message carries one in two places, and what is left when it
 * carries none.
 */
import { getNotificationData } from './notificationData';

const empty = {
  isUnread: true,
  id: '',
  type: '',
  title: '',
  subTitle: '',
  description: '',
  imageURL: '',
  landingPage: '',
};

test("the sender's texts win over those of the message", () => {
  // The empty ALERT gives way to the alert "Now", and the empty executionId adds no key, which
  // toStrictEqual would notice.
  const extras = { 'com.urbanairship.title': 'Sale', 'com.urbanairship.push.ALERT': '', executionId: '' };
  expect(getNotificationData({ title: 'App', alert: 'Now', extras })).toStrictEqual({
    ...empty,
    title: 'Sale',
    description: 'Now',
  });
  expect(getNotificationData({ extras: { messageId: '7', executionId: '8' } })).toStrictEqual({
    ...empty,
    id: '7',
    executionId: '8',
  });
  expect(getNotificationData(undefined)).toStrictEqual(empty);
});
