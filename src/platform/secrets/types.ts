/** Every secret that the app keeps. Phones can't list their encrypted entries, so clearing goes by these names. */
export const secretNames = [
  'accessToken',
  'rememberMe.password',
  'reservedOrders',
  'oidc.refreshToken',
  'oidc.expiry',
] as const;

type SecretName = (typeof secretNames)[number];

/** What became of a read. What is "unreadable" may still be there: nobody deletes it or signs a user out for that. */
export type Found<Value = string> =
  { kind: 'found'; value: Value } | { kind: 'absent' | 'unreadable'; value?: undefined };

/** Texts that stay on the device encrypted. Calls take effect in their order. */
export interface Secrets {
  /** Never rejects. */
  read(name: SecretName): Promise<Found>;
  write(name: SecretName, value: string): Promise<void>;
  remove(name: SecretName): Promise<void>;
  clear(): Promise<void>;
}
