/** Every secret that the app keeps. Phones can't list their encrypted entries, so clearing goes by these names. */
export const secretNames = [
  'accessToken',
  'rememberMe.password',
  'reservedOrders',
  'oidc.refreshToken',
  'oidc.expiry',
] as const;

type SecretName = (typeof secretNames)[number];

/** Texts that stay on the device encrypted. Calls take effect in their order. */
export interface Secrets {
  read(name: SecretName): Promise<string | null>;
  write(name: SecretName, value: string): Promise<void>;
  remove(name: SecretName): Promise<void>;
  clear(): Promise<void>;
}
