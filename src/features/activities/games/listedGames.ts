import { GameStatus, GamesType } from '@/config/constants/activities';
import type { ActivityGame } from '@/features/activities/types';

export interface ListedGame extends ActivityGame {
  /** It is open now. */
  enabled: boolean;
  displayLimit: number | string;
  hasLimit: boolean;
  /** A wheel whose budget can't pay its best slice. */
  disableDueToBudget: boolean;
  sliceSettingsNotFound: boolean;
}

/** No number for a time that can't be read, so that every comparison fails. */
function todayAt(time: string | null | undefined, now: Date): number {
  const [, hours, minutes] = /^(\d\d?):(\d\d?)/.exec(time ?? '') ?? [];
  return new Date(now).setHours(Number(hours), Number(minutes), 0, 0);
}

const isDisplayed = ({ DisplayStartDate, DisplayEndDate }: ActivityGame, now: Date) =>
  Date.parse(DisplayStartDate ?? '') <= now.getTime() && now.getTime() <= Date.parse(DisplayEndDate ?? '');

const isOpen = (game: ActivityGame, now: Date, weekday: string) =>
  game.Status === GameStatus.Active &&
  !game.DaysOfTheWeekUnavailable?.includes(weekday.toUpperCase()) &&
  todayAt(game.StartTime, now) < now.getTime() &&
  now.getTime() < todayAt(game.EndTime, now);

function isOutOfBudget({ GameSettings: settings }: ActivityGame): boolean {
  const topPrize = Math.max(0, ...(settings?.SliceSettings ?? []).map(({ Point }) => Number(Point) || 0));
  return !settings?.Budget || Number.parseInt(String(settings.Budget), 10) < topPrize;
}

/** The games that are shown at this moment, with what their cards say. `weekday` is today's name in the user's language. */
export const listedGames = (games: readonly ActivityGame[], now: Date, weekday: string): ListedGame[] =>
  games
    .filter(game => isDisplayed(game, now))
    .map(game => {
      const isWheel = game.GameType === GamesType.SpinTheWheel;
      return {
        ...game,
        enabled: isOpen(game, now, weekday),
        displayLimit: game.AvailableDailyLimit ?? '',
        hasLimit: Number(game.AvailableDailyLimit) > 0,
        disableDueToBudget: isWheel && isOutOfBudget(game),
        sliceSettingsNotFound: isWheel && !game.GameSettings?.SliceSettings?.length,
      };
    });
