import { refusalsAnswered } from '@/api/clients/sessionCheck';
import { type Ending, unclear } from '@/api/ending';
import { refusalOf } from '@/api/outcome';
import type { RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';
import { atMost } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { accessToken } from '@/state/storage/accessToken';
import { type KeptNote, type SentNote, type SentPart, StorageService } from '@/state/storage/StorageService';
import type { AppThunk, RootState } from '@/state/types';
import { DateTime } from '@/utils/dateTime';

// Orders and transfers have no id of their own until the back end gives them one. So when an answer gets lost, what was
// sent is the entry of the back end's list that equals it and whose id the device did not know before the call went out.
// It knows the ids of all answers, of the newest pages and of the lists on screen.
//
// A note on the device says: the user was told that this failed, or nothing, and it may have arrived. It counts for as
// long as that is what the user believes, and for exactly what was sent.
//
// `sendAndLook` takes the steps; what stands above it serves them.

export interface Listed<Entry> {
  id: string;
  /** Equal for two that the user would not tell apart. */
  content: string;
  /** The ids of all that it holds, where the content does not tell them. */
  products?: readonly string[];
  /** When it was made: a day or a moment, as the back end writes it. */
  date?: string;
  entry: Entry;
}

type Sent = Pick<SentNote, 'edition' | 'parts'>;

/** What the back end has taken. Another press may have sent it, for which something else was chosen beside it. */
export interface Taken<Answer> {
  answer: Answer;
  /** That of the press that sent it. */
  note: SentNote;
  /** Its parts that the back end's list lacks; nothing when the answer came by itself. */
  missing?: readonly SentPart[];
}

interface Running<Answer> extends Sent, Pick<SentNote, 'user'> {
  storeId: string;
  end: Promise<Ending<Taken<Answer>>>;
}

/** Where the back end lists what it was sent. */
export interface SentList<Entry, Answer = unknown> {
  name: 'orders' | 'rewardOrders' | 'transfers';
  /** For how many milliseconds a user may go on believing that it failed. */
  lifetime: number;
  /** The newest ones, nothing when they can't be had. It shows no error. */
  load(config: RequestConfig, limit: number): Promise<readonly Listed<Entry>[] | undefined>;
  /** What an answer has taken, by the list's ids, where it names them. */
  idsIn?(answer: Answer): string[];
  /** What has no answer yet. Who leaves the screen meanwhile and sends the same by a new one gets that answer. */
  underWay: Set<Running<Answer>>;
}

export interface Sending<Entry, Answer> extends Omit<SentNote, 'user' | 'known' | 'hasGaps' | 'at'> {
  /** Without it nothing is sent, and what was sent before is only looked for. */
  send?: () => Promise<Ending<Answer>>;
  /** Money is held for it: only what is in the list already keeps it from being sent. */
  isPaid?: boolean;
  /** What the back end would have answered. The entries are in the order of the note's parts, some of them missing. */
  answerOf: (found: readonly (Entry | undefined)[], note: SentNote) => Answer | Promise<Answer>;
}

export const HOUR = 60 * 60 * 1000;

/** Nothing was sent: the same may have arrived before, and the list that tells can't be had. */
const heldBack: Ending<never> = {
  kind: 'unclear',
  rejected: false,
  ...refusalOf({ msg: responseStatus.MAY_HAVE_ARRIVED, errorCode: responseStatus.MAY_HAVE_ARRIVED }),
};

const pageLength = 20;

/** By list: the last look at it since the last sending, and whether it could be had. */
const looks = new Map<string, { sentFor: RequestConfig['sentFor']; isHad: Promise<boolean> }>();

const notesKeyOf = ({ name }: SentList<unknown>, { sentFor }: RequestConfig) =>
  `unanswered.${name}.${sentFor.storeId}` as const;

const knownKeyOf = ({ name }: SentList<unknown>, { sentFor }: RequestConfig) =>
  `told.${name}.${sentFor.storeId}` as const;

const knownIds = (list: SentList<unknown>, config: RequestConfig): readonly string[] =>
  StorageService.getLocalItem(knownKeyOf(list, config)) ?? [];

/** The newest ones first: what has left the newest page is never looked for again. */
const withNewer = (ids: readonly string[], known: readonly string[]): readonly string[] =>
  [...new Set([...ids, ...known])].slice(0, 5 * pageLength);

function learn(list: SentList<unknown>, ids: readonly string[], config: RequestConfig): void {
  if (ids.length > 0) StorageService.setLocalItem(knownKeyOf(list, config), withNewer(ids, knownIds(list, config)));
}

const idsOf = (entries: readonly Listed<unknown>[]) => entries.map(({ id }) => id);

async function loadNewest<Entry>({ load }: SentList<Entry>, config: RequestConfig) {
  // Nobody waits on a page for it: its refusal opens no screens anew.
  const loadWith = (TOKEN: RequestConfig['TOKEN']) => load({ ...config, isUnasked: true, TOKEN }, pageLength);
  const token = accessToken.get();
  const page = await loadWith(token);
  if (page) return page;
  // A phone that was put away has lost the answer, and the session may have run out meanwhile.
  await refusalsAnswered();
  return accessToken.get() === token ? undefined : loadWith(accessToken.get());
}

/** The newest page, whose ids the device knows from then on. */
function newestOf<Entry>(list: SentList<Entry>, config: RequestConfig) {
  const page = atMost(loadNewest(list, config));
  const isHad = page.then(entries => {
    if (entries) learn(list, idsOf(entries), config);
    return entries !== undefined;
  });
  looks.set(list.name, { sentFor: config.sentFor, isHad });
  return page;
}

export const userOf = ({ user }: RootState) => String(user.userDetail?.customers.id ?? '');

/** For a screen that sends, when it opens, so that a press need not wait for the list. */
export const rememberList =
  (list: SentList<unknown>, config: RequestConfig): AppThunk<Promise<void>> =>
  async () => {
    await newestOf(list, config);
  };

/** What the device knows before a sending. Without the list the user can still send. */
const knownBefore =
  (list: SentList<unknown>, config: RequestConfig): AppThunk<Promise<Pick<SentNote, 'known' | 'hasGaps'>>> =>
  async (_, getState) => {
    const last = looks.get(list.name);
    const wasHad = last && isStillWanted(last, getState()) ? last.isHad : false;
    const isHad = await atMost((async () => (await wasHad) || Boolean(await newestOf(list, config)))());
    return { known: knownIds(list, config), hasGaps: !isHad };
  };

const choicesIn = ({ parts }: Sent) => parts.flatMap(({ chosen }) => chosen);

/** What has sold out since is missing the second time, and that is no change by the user. */
function isSame(again: Sent, before: Sent): boolean {
  const known = choicesIn(before);
  return again.edition === before.edition && choicesIn(again).every(choice => known.includes(choice));
}

const findRunning = <Answer>(
  { underWay }: SentList<unknown, Answer>,
  sending: Sent,
  { sentFor }: RequestConfig,
  state: RootState,
): Running<Answer> | undefined =>
  [...underWay].find(
    running => running.user === userOf(state) && running.storeId === sentFor.storeId && isSame(sending, running),
  );

/** Before an update of the app `known` was missing where it had gaps, and `told` stood in its place. */
const upToDate = ({ known, told = [], ...note }: KeptNote): SentNote =>
  known ? { ...note, known } : { ...note, known: told, hasGaps: true };

const notesOf = (list: SentList<unknown>, config: RequestConfig): SentNote[] =>
  (StorageService.getLocalItem(notesKeyOf(list, config)) ?? [])
    .filter(({ at }) => Date.now() - at <= list.lifetime)
    .map(upToDate);

/** Puts a note in the place of the one for the same, or takes that one away. */
export function replaceNote(
  list: SentList<unknown>,
  config: RequestConfig,
  old: SentNote,
  note?: SentNote,
): Promise<unknown> {
  const others = notesOf(list, config).filter(each => each.user !== old.user || !isSame(old, each));
  const notes = note ? [...others, note] : others;
  const key = notesKeyOf(list, config);
  return atMost(notes.length > 0 ? StorageService.setLocalItem(key, notes) : StorageService.removeLocalItem(key));
}

/** What this user has sent and may have arrived. */
export const ownNotes = (list: SentList<unknown>, config: RequestConfig, state: RootState): SentNote[] =>
  notesOf(list, config).filter(({ user }) => user === userOf(state));

/** The note of an equal sending of this user. With another choice it is something new. */
const earlierNote = (
  list: SentList<unknown>,
  sending: Sent,
  config: RequestConfig,
  state: RootState,
): SentNote | undefined => ownNotes(list, config, state).find(note => isSame(sending, note));

/**
 * Whether an entry came after the sending. Where the device may not have known all from before, its day decides too:
 * some back ends write no time, and a phone's clock can be hours off.
 */
const isLater = ({ known, hasGaps, at }: SentNote, { id, date }: Listed<unknown>): boolean =>
  !known.includes(id) && !(hasGaps && DateTime(date ?? '').isBefore(at, 'day'));

/** For each part the entry that it has become. Another one's can have the same content and other products. */
function entriesFor<Entry>({ parts }: Sent, added: readonly Listed<Entry>[]): (Entry | undefined)[] {
  const left = [...added];
  return parts.map(({ content, products = [] }) => {
    const place = left.findIndex(
      each => each.content === content && (!each.products?.length || products.every(id => each.products?.includes(id))),
    );
    return place < 0 ? undefined : left.splice(place, 1)[0]?.entry;
  });
}

interface Look<Entry> {
  found: (Entry | undefined)[];
  isThere: boolean;
  /** What to look for from now on. */
  left: Pick<SentNote, 'parts' | 'known' | 'hasGaps'>;
}

/** Nothing when the list can't be had. */
async function lookFor<Entry>(
  list: SentList<Entry>,
  note: SentNote,
  config: RequestConfig,
): Promise<Look<Entry> | undefined> {
  const page = await newestOf(list, config);
  if (!page) return undefined;
  // In a full page, what follows the known ones is older: it moved up when one of them went.
  const lastKnown = page.findLastIndex(({ id }) => note.known.includes(id));
  const isCut = page.length >= pageLength && !note.hasGaps && lastKnown >= 0;
  const newer = isCut ? page.slice(0, lastKnown) : page;
  const found = entriesFor(
    note,
    newer.filter(entry => isLater(note, entry)),
  );
  return {
    found,
    isThere: found.some(entry => entry !== undefined),
    left: {
      parts: note.parts.filter((_, place) => found[place] === undefined),
      // Not all that the device knows by now: another page may have shown what this one lacks.
      known: withNewer(idsOf(page), note.known),
      hasGaps: false,
    },
  };
}

/** Whether the same was sent before and may have arrived: it is on its way or in the list, or the list can't be had. */
export const mayHaveArrived =
  (list: SentList<unknown>, sending: Sent, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    if (findRunning(list, sending, config, getState())) return true;
    const note = earlierNote(list, sending, config, getState());
    if (!note) return false;
    const look = await lookFor(list, note, config);
    return !look || look.isThere;
  };

/** What one of the notes has become, whatever was chosen since. Unknown when the list can't be had. */
export async function findArrived<Entry>(
  list: SentList<Entry>,
  notes: readonly SentNote[],
  config: RequestConfig,
): Promise<{ note: SentNote; entry: Entry } | 'unknown' | undefined> {
  for (const note of notes) {
    const look = await lookFor(list, note, config);
    if (!look) return 'unknown';
    const entry = look.found.find(each => each !== undefined);
    if (entry) return { note, entry };
  }
  return undefined;
}

/** For a list on screen: who sees there what was sent no longer takes it for failed. */
export const forgetShown =
  ({ list, shown }: { list: SentList<unknown>; shown: readonly Listed<unknown>[] }, config: RequestConfig): AppThunk =>
  (_, getState) => {
    // The list on screen may go on with old ones, or begin with them.
    const shownSince = (time: number) => shown.filter(({ date }) => Date.parse(date ?? '') > time - 48 * HOUR);
    for (const note of ownNotes(list, config, getState())) {
      // Who holds points for an order that waits for its payment has to settle it, seen or not.
      if (note.points !== undefined) continue;
      const later = shownSince(note.at).filter(entry => isLater(note, entry));
      if (!entriesFor(note, later).includes(undefined)) replaceNote(list, config, note);
    }
    learn(list, idsOf(shownSince(Date.now())), config);
  };

/** Looks before and after for what was sent and not answered. */
const sendAndLook =
  <Entry, Answer>(
    list: SentList<Entry, Answer>,
    { send, isPaid, answerOf, ...sent }: Sending<Entry, Answer>,
    config: RequestConfig,
  ): AppThunk<Promise<Ending<Taken<Answer>>>> =>
  async (dispatch, getState) => {
    async function arrived({ found, left }: Look<Entry>, note: SentNote): Promise<Ending<Taken<Answer>>> {
      const answer = await answerOf(found, note);
      // The other half of a split order may still be on its way.
      const rest = left.parts.length > 0 ? { ...note, ...left } : undefined;
      // Who has signed out meanwhile hears of nothing, and looks for it again.
      if (isStillWanted(config, getState(), 'signIn')) await replaceNote(list, config, note, rest);
      return { kind: 'done', data: { answer, note, missing: left.parts } };
    }

    const earlier = earlierNote(list, sent, config, getState());
    const before = earlier && (await lookFor(list, earlier, config));
    if (earlier && before?.isThere) return arrived(before, earlier);
    if (earlier && !before && !(send && isPaid)) return heldBack;
    if (!send) return unclear;
    const { known, hasGaps } = earlier ? (before?.left ?? earlier) : await dispatch(knownBefore(list, config));
    if (!isStillWanted(config, getState(), 'signIn')) return unclear;
    // What is sent now will be in the list, and another one like it would be taken for it.
    looks.delete(list.name);

    const note = { ...sent, user: userOf(getState()), known, hasGaps, at: Date.now() };
    // On the device before the call goes out: the app may end before the answer.
    await replaceNote(list, config, note, note);
    const end = await send();
    // Who has signed out meanwhile hears of no success, and may send the same after the next sign-in.
    const isHeard = isStillWanted(config, getState(), 'signIn');
    if (end.kind !== 'unclear') {
      if (isHeard || end.kind === 'refused') await replaceNote(list, config, note);
      if (end.kind === 'done') learn(list, list.idsIn?.(end.data) ?? [], config);
      return end.kind === 'done' ? { kind: 'done', data: { answer: end.data, note } } : end;
    }
    const look = isHeard ? await lookFor(list, note, config) : undefined;
    return look?.isThere ? arrived(look, note) : end;
  };

/**
 * Sends what must not arrive twice. An unclear end is one that the user may be told as a failure: the next press looks
 * for what was sent before it sends.
 */
export const sendOnce =
  <Entry, Answer>(
    list: SentList<Entry, Answer>,
    sending: Sending<Entry, Answer>,
    config: RequestConfig,
  ): AppThunk<Promise<Ending<Taken<Answer>>>> =>
  (dispatch, getState) => {
    const earlier = findRunning(list, sending, config, getState());
    if (earlier) return earlier.end;
    const running: Running<Answer> = {
      ...sending,
      user: userOf(getState()),
      storeId: config.sentFor.storeId,
      end: dispatch(sendAndLook(list, sending, config)).finally(() => list.underWay.delete(running)),
    };
    list.underWay.add(running);
    return running.end;
  };
