import { useEnv } from '@/config/build';
import { removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import { getAirshipSiteID } from '@/config/markets';
import { type PushMessage, push } from '@/platform/push';

/** A market without push messages never reaches the service. */
const hasPush = () => !removeFeatureFromCountry(keysForFeatureRemoval.PushNotifications, useEnv().API_SITE_ID);

/** Never fails: the app runs on without push messages. */
export async function initializeAirShip(): Promise<void> {
  if (!hasPush()) return;
  const { AIRSHIP_APP_KEY: key, AIRSHIP_SECRET_KEY: secret, API_SITE_ID } = useEnv();
  await push.start({ key, secret, region: getAirshipSiteID(API_SITE_ID) }).catch(() => {});
}

/** Also lets the service show messages, which may ask the user. */
export const getChannelID = async (): Promise<string | undefined> => (hasPush() ? push.channelId() : undefined);

function setUser(name: string | null): void {
  if (hasPush()) push.setUser(name).catch(() => {});
}

/** From now on this phone gets the messages for a phone number or mail address. */
export const registeredUserOnAirship = (namedUser: string) => setUser(namedUser);

export const signoutUserFromAirship = () => setUser(null);

/** Whoever uses the phone next would read what was sent to the last user. */
export function clearPushMessages(): void {
  if (hasPush()) push.clearMessages().catch(() => {});
}

/** Hears the messages that the user taps. */
export const onPushTap = (listener: (message: PushMessage) => void): (() => void) =>
  hasPush() ? push.listen(listener) : () => {};
