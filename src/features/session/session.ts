import { refusalsAnswered } from '@/api/clients/sessionCheck';
import type { ApiResponse } from '@/api/types';
import { accessToken } from '@/state/storage/accessToken';

/** How a silent sign-in ended. Only a refusal says that the credentials no longer hold. */
export type Renewal = 'renewed' | 'refused' | 'failed';

export type RefusedRequest = ApiResponse['request'];

/** What begins or ends a sign-in, and takes a while. */
type Passage = 'signInByHand' | 'signOut';

const minute = 60_000;

/** Calls that differ in their query alone are refused for the same reason. */
const withoutQuery = (address: string) => address.replace(/\?.*/, '');

/**
 * The one owner of what is going on with the session. Which sign-in holds is a fact of the state store, and
 * `isStillWanted` asks it.
 */
class Session {
  private readonly passages: Passage[] = [];
  /** By access token: the refusal that is being dealt with, and the requests for which it has been refused so far. */
  private readonly refusals = new Map<string | null, RefusedRequest[]>();
  private renewal?: { token: string | null; end: Promise<Renewal> };
  /** By address: when its refusal last led to a silent sign-in. */
  private readonly renewedFor = new Map<string, number>();

  async during<Result>(passage: Passage, work: () => Promise<Result>): Promise<Result> {
    this.renewedFor.clear();
    this.passages.push(passage);
    try {
      return await work();
    } finally {
      this.passages.splice(this.passages.indexOf(passage), 1);
    }
  }

  isIn(passage: Passage): boolean {
    return this.passages.includes(passage);
  }

  /** One refusal of the current token is dealt with; the other calls that went out with it are only added. */
  async answerRefusal(
    request: RefusedRequest,
    answer: (refused: readonly RefusedRequest[]) => Promise<void>,
  ): Promise<void> {
    const token = accessToken.get();
    const running = this.refusals.get(token);
    if (running) {
      running.push(request);
      return;
    }
    const refused = [request];
    this.refusals.set(token, refused);
    await answer(refused).finally(() => this.refusals.delete(token));
  }

  /** Resolves when the refusals so far have been dealt with, whatever came of it. */
  refusalsAnswered(): Promise<void> {
    return refusalsAnswered();
  }

  /** Who asks while a silent sign-in runs waits for that one. */
  renew(signInAgain: () => Promise<Renewal>): Promise<Renewal> {
    this.renewal ??= {
      token: accessToken.get(),
      end: signInAgain()
        .catch((): Renewal => 'failed')
        .finally(() => {
          this.renewal = undefined;
        }),
    };
    return this.renewal.end;
  }

  /** The silent sign-in that is about to replace the current access token. */
  runningRenewal(): Promise<Renewal> | undefined {
    return this.renewal?.token === accessToken.get() ? this.renewal.end : undefined;
  }

  /** Runs the renewal that an address asked for by its refusal. */
  async renewFor(address: string, renew: () => Promise<Renewal>): Promise<Renewal> {
    // Noted first: the screen that the renewal opens asks the address again before the renewal has ended.
    this.renewedFor.set(withoutQuery(address), Date.now());
    const end = await renew();
    if (end === 'renewed') this.renewedFor.set(withoutQuery(address), Date.now());
    else this.renewedFor.delete(withoutQuery(address));
    return end;
  }

  /** An address that refuses a token which it has just had renewed would refuse the next one too. */
  wasJustRenewedFor(address: string): boolean {
    const time = this.renewedFor.get(withoutQuery(address));
    return time !== undefined && Date.now() - time < minute;
  }
}

export const session = new Session();
