import type { Site } from '@sandbox/serving/site';

/** A user id is a phone number with the market's suffix, or an e-mail address. */
export const userWithId = ({ world }: Site, userId: string | undefined) =>
  world.users.find(({ customer }) => customer.userId === userId || customer.email === userId);

export const isRegistering = ({ world }: Site, userId: string) =>
  world.newcomers.some(newcomer => newcomer.userId === userId);

/** Where messages to this user id go: the number without its suffix, or the address. */
export function addressOf({ world }: Site, userId: string): string {
  const suffix = world.featureFlags['Config.MobileSuffix'];
  return userId.endsWith(suffix) ? userId.slice(0, -suffix.length) : userId;
}
