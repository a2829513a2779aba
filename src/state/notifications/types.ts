/** A notification of the back end's list; one that is made from a push message has no date. */
export interface NotificationData {
  id: string | number;
  /** A text of `NOTIFICATION_TYPE`, or one that the app does not know yet. */
  type: string;
  title: string;
  subTitle?: string | null;
  description?: string | null;
  imageURL?: string;
  /** Where a push message that was written by hand leads: a text of `NOTIFICATION_LANDING_PAGE`. */
  landingPage?: string;
  isUnread?: boolean;
  /** YYYY-MM-DD. */
  date?: string | null;
  /** The photo task that the notification is about. */
  executionId?: string | number;
}

/** The notifications of one day. */
export interface NotificationGroup {
  date: string;
  data: NotificationData[];
}
