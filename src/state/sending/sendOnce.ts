import { type Ending, unclear } from '@/api/ending';
import type { RequestConfig } from '@/api/types';
import { atMost } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { accessToken } from '@/state/storage/accessToken';
import { type SentNote, StorageService } from '@/state/storage/StorageService';
import type { AppThunk, RootState } from '@/state/types';

// Orders and transfers have no id of their own until the back end gives them one. So when an answer gets lost, the list
// of what the back end has taken is compared with that list from before.

export interface Listed<Entry> {
  id: string;
  /** Equal for two that the user would not tell apart. */
  content: string;
  entry: Entry;
}

/** Where the back end lists what it was sent. */
export interface SentList<Entry> {
  name: 'orders' | 'rewardOrders' | 'transfers';
  /** The newest page, nothing when it can't be had. It shows no error. */
  load(config: RequestConfig): Promise<readonly Listed<Entry>[] | undefined>;
}

export interface Sending<Entry, Answer> extends Pick<SentNote, 'parts' | 'points'> {
  /** Without it nothing is sent, and what was sent before is only looked for. */
  send?: () => Promise<Ending<Answer>>;
  /**
   * What the back end would have answered. The entries are in the order of the parts, some of them missing; the points
   * are those of the press that sent it.
   */
  answerOf: (found: readonly (Entry | undefined)[], points: SentNote['points']) => Answer | Promise<Answer>;
}

/** By then the goods are there: who presses again wants more of them. */
const lifetime = 48 * 60 * 60 * 1000;

/** The lists as they were when the screens that send were opened. */
const opened = new Map<string, { sentFor: RequestConfig['sentFor']; known?: SentNote['known'] }>();

const newestOf = <Entry>({ load }: SentList<Entry>, config: RequestConfig) =>
  atMost(load({ ...config, TOKEN: accessToken.get() }));

const idsOf = (page: readonly Listed<unknown>[]) => page.map(({ id }) => id);

const keyOf = ({ name }: Pick<SentList<unknown>, 'name'>, { sentFor }: RequestConfig) =>
  `sent.${name}.${sentFor.storeId}` as const;

const userOf = ({ user }: RootState) => String(user.userDetail?.customers.id ?? '');

/** For a screen that sends, when it opens. Nobody waits for it: a list that comes after the sending is of no use. */
export const rememberList =
  (list: SentList<unknown>, config: RequestConfig): AppThunk<Promise<void>> =>
  async () => {
    const memory: { sentFor: RequestConfig['sentFor']; known?: SentNote['known'] } = { sentFor: config.sentFor };
    opened.set(list.name, memory);
    const page = await newestOf(list, config);
    memory.known = page && idsOf(page);
  };

const choiceIn = ({ parts }: Pick<SentNote, 'parts'>) =>
  parts
    .flatMap(({ chosen }) => chosen)
    .sort()
    .join();

/** The note of an equal sending of this user. With another choice it is something new. */
function earlierNote(
  list: SentList<unknown>,
  sending: Pick<SentNote, 'parts'>,
  config: RequestConfig,
  state: RootState,
): SentNote | undefined {
  const note = StorageService.getLocalItem(keyOf(list, config));
  if (!note || note.user !== userOf(state) || Date.now() - note.at > lifetime) return undefined;
  return choiceIn(note) === choiceIn(sending) ? note : undefined;
}

interface Look<Entry> {
  found: (Entry | undefined)[];
  isThere: boolean;
  /** What to look for from now on. */
  left: Pick<SentNote, 'parts' | 'known'>;
}

/** Nothing when the list can't be had. */
async function lookFor<Entry>(
  list: SentList<Entry>,
  { parts, known }: SentNote,
  config: RequestConfig,
): Promise<Look<Entry> | undefined> {
  const page = await newestOf(list, config);
  if (!page) return undefined;
  const isKnown = ({ id }: Listed<Entry>) => known.includes(id);
  // In a page that has not grown, what follows the known ones is older: it moved up when one of them went.
  const end = page.length > known.length ? page.length : page.map(isKnown).lastIndexOf(true) + 1;
  const added = page.slice(0, end).filter(each => !isKnown(each));
  const found = parts.map(({ content }) => {
    const place = added.findIndex(each => each.content === content);
    return place < 0 ? undefined : added.splice(place, 1)[0]?.entry;
  });
  return {
    found,
    isThere: found.some(entry => entry !== undefined),
    left: { parts: parts.filter((_, place) => found[place] === undefined), known: idsOf(page) },
  };
}

/** Whether the same was sent before and may have arrived: it stands in the list, or the list can't be had. */
export const mayHaveArrived =
  (list: SentList<unknown>, sending: Pick<SentNote, 'parts'>, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    const note = earlierNote(list, sending, config, getState());
    if (!note) return false;
    const look = await lookFor(list, note, config);
    return !look || look.isThere;
  };

/**
 * Sends what must not arrive twice. Before and after, it looks for what was sent and not answered, so an unclear end is
 * one that the user may be told as a failure: the next press looks again before it sends.
 */
export const sendOnce =
  <Entry, Answer>(
    list: SentList<Entry>,
    { parts, points, send, answerOf }: Sending<Entry, Answer>,
    config: RequestConfig,
  ): AppThunk<Promise<Ending<Answer>>> =>
  async (_, getState) => {
    const key = keyOf(list, config);
    const user = userOf(getState());
    const keep = (note: SentNote | undefined) =>
      atMost(note ? StorageService.setLocalItem(key, note) : StorageService.removeLocalItem(key));

    async function arrived({ found, left }: Look<Entry>, note: SentNote): Promise<Ending<Answer>> {
      const data = await answerOf(found, note.points);
      opened.delete(list.name);
      // The other half of a split order may still be on its way.
      await keep(left.parts.length > 0 ? { ...note, ...left } : undefined);
      return { kind: 'done', data };
    }

    const memory = opened.get(list.name);
    let known: SentNote['known'] | undefined = memory && isStillWanted(memory, getState()) ? memory.known : undefined;
    const earlier = earlierNote(list, { parts }, config, getState());
    if (earlier) {
      const look = await lookFor(list, earlier, config);
      if (look?.isThere) return arrived(look, earlier);
      if (!look) return unclear;
      known = look.left.known;
    }
    if (!send) return unclear;

    const note = known && { user, parts, points, known, at: Date.now() };
    // On the device before the call goes out: the app may end before the answer.
    await keep(note);
    const end = await send();
    if (end.kind !== 'unclear') {
      // It is in the list now, and another one like it would be taken for it.
      if (end.kind === 'done') opened.delete(list.name);
      await keep(undefined);
      return end;
    }
    const look = note && isStillWanted(config, getState(), 'signIn') ? await lookFor(list, note, config) : undefined;
    return note && look?.isThere ? arrived(look, note) : end;
  };
