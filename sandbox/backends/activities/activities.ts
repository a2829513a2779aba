/*
 * Lets a store play games and complete activities, and hands out the points. `forStore` runs
 * before every handler and supplies the store that the call is for. Plays, open wins and completed
 * activities are kept per store in what `progressOf` gives, and points are handed out through
 * `award`. A wheel takes two calls: the spin notes what was won, and the quiz pays it out or drops
 * it.
 */
import { forStore } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { noBodyWhenEmpty } from '@sandbox/serving/noBody';
import { activitiesFor } from '@sandbox/world/activities/content';
import { games, gamesOf, isPlayable, leaderBoardsOf, slices, today } from '@sandbox/world/activities/games';
import { award, progressOf } from '@sandbox/world/activities/progress';

import { GamesType } from '@/config/constants/activities';

const gameWith = (id: string) => games.find(game => game.id === id);
const noSuchGame = { message: 'There is no such game.' };
const noPlay = { message: 'This game can not be played now.' };

/** Games, videos and surveys, and the points that they earn. */
export const activities = backend()
  .get('/game', noBodyWhenEmpty, forStore, context =>
    answerWithPictures(context, { data: gamesOf(context.get('site').world, context.get('store').storeId) }),
  )
  .get('/games/leaderboard/:id', forStore, context => {
    const game = gameWith(context.req.param('id'));
    if (!game) return context.json(noSuchGame, 404);
    return context.json(leaderBoardsOf(context.get('site').world, context.get('store'), game));
  })
  .post('/games/score/:id/:storeId', forStore, async context => {
    const { world } = context.get('site');
    const store = context.get('store');
    const game = gameWith(context.req.param('id'));
    const { score } = await context.req.json<{ score?: unknown }>();
    // The wheel is refused here because its result is drawn by the sandbox, not reported by the
    // app.
    if (!game || game.type === GamesType.SpinTheWheel) return context.json(noSuchGame, 404);
    if (context.req.param('storeId') !== store.storeId) return context.json({ message: 'This is another store.' }, 400);
    if (typeof score !== 'number') return context.json({ message: 'The score is no number.' }, 400);
    if (!isPlayable(world, store.storeId, game)) return context.json(noPlay, 400);
    // Noted even when the score is too low for a point, so that the play counts.
    progressOf(world, store.storeId).plays.push({ gameId: game.id, day: today(), score });
    // One point for each full ten of the score, in place of the game's own points: 57 earns 5.
    award(world, store, { ...game, points: Math.floor(score / 10) });
    return context.json({ success: true });
  })
  .get('/games/spin/:id', forStore, context => {
    const { world } = context.get('site');
    const { storeId } = context.get('store');
    const game = gameWith(context.req.param('id'));
    if (game?.type !== GamesType.SpinTheWheel) return context.json(noSuchGame, 404);
    if (!isPlayable(world, storeId, game)) return context.json({ success: false, ...noPlay });
    // Slices count from 1: of eight, a random 0.5 gives 1 + 4 = 5, and the prize is `slices[4]`. A
    // slice set beforehand goes first, and is cleared below so that it decides one spin only.
    const sliceWon = world.activities.nextSlice ?? 1 + Math.floor(Math.random() * slices.length);
    world.activities.nextSlice = undefined;
    const { plays, wins } = progressOf(world, storeId);
    plays.push({ gameId: game.id, day: today() });
    // Not awarded yet. A further spin of the same game replaces a win that was not claimed.
    wins.set(game.id, slices[sliceWon - 1] ?? 0);
    return context.json({ success: true, data: { sliceWon } });
  })
  .post('/games/quiz/:id', forStore, async context => {
    const { world } = context.get('site');
    const store = context.get('store');
    const game = gameWith(context.req.param('id'));
    const { quizPassed } = await context.req.json<{ quizPassed?: unknown }>();
    if (!game) return context.json(noSuchGame, 404);
    const { wins } = progressOf(world, store.storeId);
    const points = wins.get(game.id);
    // Removed before the answer is looked at: a win can be claimed once, and a failed quiz
    // forfeits it.
    wins.delete(game.id);
    if (points && quizPassed === true) award(world, store, { ...game, points });
    // Tells whether there was a win to claim, not whether the quiz was passed.
    return context.json({ success: Boolean(points) });
  })
  .post('/activity', forStore, async context => {
    const { world } = context.get('site');
    const store = context.get('store');
    const report = await context.req.json<{ activitySlug?: string; tag?: string }>();
    const activity = activitiesFor(store.storeId).find(
      ({ slug, tag }) => slug === report.activitySlug && tag === report.tag,
    );
    const { completed } = progressOf(world, store.storeId);
    // An activity pays once per store; a repeated report gets no points and no error status.
    if (!activity || completed.has(activity.slug)) return context.json({ success: false });
    completed.add(activity.slug);
    award(world, store, activity);
    // Read after the award, so that the app gets the new balance.
    return context.json({ success: true, point: store.points, pointsAwarded: activity.points });
  });
