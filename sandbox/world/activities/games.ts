/*
 * Defines the games of the activities page and derives from a store's recorded plays what it may
 * still play and how it ranks. The catalogue is fixed and shared by all markets; texts, pictures
 * and addresses are filled in per market when the list is asked for. Both the remaining plays and
 * the leader boards read the same progress record, the first by day and the second over all days.
 */
import { picture } from '@sandbox/world/content/picture';
import { inDays } from '@sandbox/world/inDays';
import { byLocale, type Text, textIn, written } from '@sandbox/world/languages';
import { neighbourhoods } from '@sandbox/world/stores/neighbourhoods';
import { translationsIn } from '@sandbox/world/translations/translations';
import type { World } from '@sandbox/world/world';

import { GameStatus, GamesType, ActivitySlugTypes as Slug } from '@/config/constants/activities';
import type { Market } from '@/config/markets';
import type { ActivityGame, LeaderBoardResponse } from '@/features/activities/types';
import type { Store } from '@/features/session/types';

import { mediaOf } from './media';
import { progressOf } from './progress';
import { shelfTexts, gameTexts as texts } from './texts';

/**
 * The three kinds hold what their games share; each game spreads one and adds its own id, title
 * and limits.
 */
const kick = { type: GamesType.FreeKick, tag: Slug.FreeKickGameActivity, about: texts.kickAbout, drawing: 'free-kick' };
const dice = {
  type: GamesType.Backgammon,
  tag: Slug.BackgammonGameActivity,
  about: texts.diceAbout,
  drawing: 'backgammon',
};
const wheel = { type: GamesType.SpinTheWheel, tag: Slug.LuckyGameActivity, about: texts.wheelAbout, drawing: 'wheel' };

export interface Game {
  id: string;
  type: string;
  /** Of its entries in the points history. */
  tag: string;
  title: Text;
  about: Text;
  drawing: string;
  /**
   * Zero makes a game that is listed but can't be played.
   */
  playsPerDay: number;
  /** Of a wheel. */
  budget?: number;
  /**
   * Puts a question in the settings of the wheel.
   */
  hasQuiz?: true;
  isClosedToday?: true;
}

/**
 * Properties after the spread win, which is how the quiz wheel gets its own drawing. The last
 * three show the cases of a closed day, no plays and a budget that is too small.
 */
export const games: readonly Game[] = [
  { ...kick, id: 'free-kick', title: texts.freeKick, playsPerDay: 3 },
  { ...dice, id: 'backgammon', title: texts.backgammon, playsPerDay: 3 },
  { ...wheel, id: 'quiz-wheel', title: texts.quizWheel, playsPerDay: 5, budget: 5000, hasQuiz: true, drawing: 'quiz' },
  { ...wheel, id: 'wheel', title: texts.wheel, playsPerDay: 5, budget: 5000 },
  { ...dice, id: 'masters', title: texts.masters, playsPerDay: 3, isClosedToday: true },
  { ...kick, id: 'penalties', title: texts.penalties, playsPerDay: 0 },
  { ...wheel, id: 'golden-wheel', title: texts.goldenWheel, playsPerDay: 1, budget: 50 },
];

/** The points of every wheel, clockwise. */
export const slices = [10, 0, 25, 5, 100, 0, 50, 20];
/**
 * Matched to the slices by place, so both lists need the same length. Both slices worth 0 share a
 * grey.
 */
const colours = ['#0073DA', '#6C767F', '#6100D4', '#009639', '#DA291C', '#6C767F', '#B47600', '#00529C'];

/**
 * The local calendar day as text. Plays are compared with it, so their day must be written in this
 * same form.
 */
export const today = () => new Date().toDateString();

/**
 * Two plays today out of three a day leave one; plays of earlier days don't count.
 */
function playsLeft(world: World, storeId: string, game: Game): number {
  const used = progressOf(world, storeId).plays.filter(({ gameId, day }) => gameId === game.id && day === today());
  return game.playsPerDay - used.length;
}

/**
 * The budget must cover the highest slice, 100 points. The golden wheel with its 50 is therefore
 * never playable, while a game without a budget passes this check.
 */
export const isPlayable = (world: World, storeId: string, game: Game) =>
  playsLeft(world, storeId, game) > 0 && !game.isClosedToday && (game.budget ?? Infinity) >= Math.max(...slices);

/** As the app's own texts name it, in each of the market's languages. */
function todaysNames(market: Market): string[] {
  // `getDay` counts from 0 for Sunday and the keys from 1, so Sunday is "weekDay.1" and Saturday
  // "weekDay.7".
  const key = `weekDay.${new Date().getDay() + 1}`;
  const names = written(market, (_, locale) => translationsIn(locale, market)[key]?.[locale] ?? '');
  return Object.values(names).map(name => name.toUpperCase());
}

function wheelSettings(market: Market, { budget, hasQuiz }: Game): ActivityGame['GameSettings'] {
  const SliceText = byLocale(market, texts.points);
  // The answers and the correct one go through the same translation, so the correct answer equals
  // one of the choices in each language.
  const quizIn = (locale: string) => {
    const say = (text: Text) => textIn(market, locale, text);
    const { where, eyeLevel, floor, storeroom } = shelfTexts;
    return [{ Question: say(where), answers: [eyeLevel, floor, storeroom].map(say), correctAnswer: say(eyeLevel) }];
  };
  // Without a quiz, `Quiz` is undefined. With one, it has an entry for each locale that the points
  // text has.
  return {
    Budget: budget,
    SliceSettings: slices.map((Point, place) => ({ Point, SliceColor: colours[place], SliceText })),
    Quiz: hasQuiz && Object.fromEntries(Object.keys(SliceText).map(locale => [locale, quizIn(locale)])),
  };
}

export function gamesOf(world: World, storeId: string): ActivityGame[] {
  // Games that can't be played stay in the list: the app learns of it from the daily limit, the
  // unavailable days and the budget. Display dates reach 30 days to either side of now, so no game
  // runs out.
  const { market } = world;
  return games.map(game => ({
    Id: game.id,
    GameType: game.type,
    Status: GameStatus.Active,
    Title: byLocale(market, game.title),
    Description: byLocale(market, game.about),
    Image: picture(`activity-${game.drawing}`),
    DisplayStartDate: inDays(-30),
    DisplayEndDate: inDays(30),
    StartTime: '00:00',
    EndTime: '24:00',
    DaysOfTheWeekUnavailable: game.isClosedToday ? todaysNames(market) : [],
    AvailableDailyLimit: playsLeft(world, storeId, game),
    ...(game.type === GamesType.SpinTheWheel
      ? { GameSettings: wheelSettings(market, game) }
      : {
          // Without the ground that its card is filled with.
          LogoImage: picture(`game-${game.drawing}`),
          LogoDescription: byLocale(market, game.about),
          HowToPlayRule: byLocale(market, texts.rules),
          Url: mediaOf(market, `game/${game.id}`),
        }),
  }));
}

/** The store stands among its neighbours with the sum of its scores. */
export function leaderBoardsOf(world: World, store: Store, game: Game): LeaderBoardResponse {
  const { shops, streets } = neighbourhoods[world.market];
  const plays = progressOf(world, store.storeId).plays.filter(({ gameId }) => gameId === game.id);
  // A play without a score counts as 0, and a store that never played stands at 0.
  const own = { storeName: store.name, value: plays.reduce((sum, { score = 0 }) => sum + score, 0) };
  // Eight values fall evenly from the best: 240, 210, 180 and so on down to 30. Shops and streets
  // start over when their lists are shorter than that.
  const neighbours = (best: number) =>
    Array.from({ length: 8 }, (_, place) => ({
      storeName: `${shops[(place + 1) % shops.length]}, ${streets[place % streets.length]} ${place + 2}`,
      value: Math.round(best * (1 - place / 8)),
    }));
  // The store goes in first and sorting is stable, so on a tie it stands above the neighbour.
  const ranking = (best: number) => [own, ...neighbours(best)].sort((one, other) => other.value - one.value);
  // The monthly prizes are four times the weekly ones: 400 points for the first place and 20 for
  // the last.
  const prizes = (factor: number) => [100, 75, 50, 30, 20, 10, 5].map(points => ({ points: points * factor }));
  return {
    WeeklyPrizes: prizes(1),
    MonthlyPrizes: prizes(4),
    WeeklyRanking: ranking(240),
    MonthlyRanking: ranking(960),
    WinnerOfPreviousWeek: neighbours(320),
    WinnerOfPreviousMonth: neighbours(1280),
  };
}
