/** How the app is registered at the identity provider. */
export interface OidcConfiguration {
  clientId: string;
  /** Where the provider leads back to. A browser page takes its own address instead. */
  redirectUri: string;
  /** The same after a sign-out on a page of the provider's; clearing the tokens needs no page. */
  endSessionRedirectUri: string;
  /** The issuer's address, without the path of its discovery document. */
  discoveryUri: string;
  scopes: readonly string[];
  requireHardwareBackedKeyStore: boolean;
}

/** What a sign-in hands out. The refresh token stays with the client. */
export interface TokenRecord {
  access_token: string;
}

/** What the provider says to a sign-in without a page of its own. */
export type ProviderAnswer =
  | { ok: true; tokens: TokenRecord }
  /** With the provider's words on it where it gave any: "LOCKED_OUT" is the status of a locked user. */
  | { ok: false; isUnreachable?: undefined; status?: string; errorSummary?: string }
  /** No refusal: the provider gave no answer, failed itself, or said what can't be read. */
  | { ok: false; isUnreachable: true; status?: undefined; errorSummary?: undefined };

type BrowserSignIn =
  | { ok: true; tokens: TokenRecord; username: string; givenName?: string; familyName?: string }
  /** Cancelled: the user closed the window, or has another one open already. */
  | { ok: false; cancelled: boolean };

/** The session at the identity provider. No call rejects. */
export interface Oidc {
  /** Whatever asks the provider needs it first; the latest one that succeeds holds. Resolves whether it did. */
  configure(configuration: OidcConfiguration): Promise<boolean>;
  /** Whether the last access token still holds. */
  isAuthenticated(): Promise<boolean>;
  /** Whether it ends within minutes, or has ended: it is time for the next one. */
  isEnding(): Promise<boolean>;
  /** A renewal is for who is signed in already. Like a refresh it changes nothing once somebody has signed in or out. */
  signIn(request: { username: string; password: string; isRenewal?: boolean }): Promise<ProviderAnswer>;
  /** Always asks who it is, also when the browser still knows someone. `idp` names another provider to sign in with. */
  signInWithBrowser(options?: { idp?: string }): Promise<BrowserSignIn>;
  /** New tokens without a password. Who has nothing to refresh with is refused. */
  refreshTokens(): Promise<ProviderAnswer>;
  /** The device forgets its tokens in any case. Resolves whether the provider has taken them back as well. */
  clearTokens(): Promise<boolean>;
}
