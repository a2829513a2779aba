/*
 * Lists notifications and marks them as read, in whichever of two services `sourceOf` picks from
 * the two switches. Both operations follow the same steps: pick the source, answer with an empty
 * string if there is none, otherwise send to the main back end or redirect the configuration to
 * the BFF and send there.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { toBff } from '@/api/clients/backEnds';
import { soon } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { ApiOutcome, RequestConfig } from '@/api/types';

interface Switches {
  /** The experiment feature. */
  isWMRNotificationEnabled: boolean;
  /** The market's switch. */
  wmrNotifications: boolean;
}

interface ReadNotification extends Switches {
  notificationID?: string | number;
}

/** The service that keeps the market's notifications; none while experiment and market disagree. */
function sourceOf({ isWMRNotificationEnabled, wmrNotifications }: Switches): 'bff' | 'main' | undefined {
  // Both true gives "bff" and both false gives "main"; after this line either switch alone would
  // tell which.
  if (isWMRNotificationEnabled !== wmrNotifications) return undefined;
  return wmrNotifications ? 'bff' : 'main';
}

export const NotificationAPI = {
  getNotificationList: async <T>(params: Switches, configuration: RequestConfig): Promise<ApiOutcome<T>> => {
    const source = sourceOf(params);
    if (!source) return '';
    if (source === 'main') return ApiRequest.get<T>(soon(configuration), '/notification/sentMessages');
    // Writes into the caller's object, so whatever is sent with it next also goes to the BFF. The
    // main branch above makes no such change.
    Object.assign(configuration, toBff(configuration, 'bff-with-accessToken'));
    return ApiRequest.get<T>(soon(configuration), path`wmr-service?storeId=${configuration.STOREID}`);
  },
  setNotificationStatus: async <T>(body: ReadNotification, configuration: RequestConfig): Promise<ApiOutcome<T>> => {
    const source = sourceOf(body);
    if (!source) return '';
    if (source === 'main') return ApiRequest.post<T>(configuration, '/notification/processRead', body);
    Object.assign(configuration, toBff(configuration, 'bff-with-accessToken'));
    // The BFF gets the id as text, 17 becoming "17"; the optional call leaves a missing id
    // undefined. In the body it must follow the spread, or the original number would replace it.
    const notificationID = body.notificationID?.toString();
    return ApiRequest.post<T>(configuration, 'wmr-service/processRead', { ...body, notificationID });
  },
};
