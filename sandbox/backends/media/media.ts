/*
 * Serves a video clip, a PDF and the HTML pages for web views. The routes look up what the address
 * names, answer in plain text when it is unknown, and leave the markup to the page builders, which
 * get a `Say` function for the site's language.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pdfOf } from '@sandbox/backends/orders/pdf';
import { backend } from '@sandbox/serving/backend';
import type { Site } from '@sandbox/serving/site';
import { earningActivities } from '@sandbox/world/activities/content';
import { games } from '@sandbox/world/activities/games';
import { inOwnLanguage, type Say } from '@sandbox/world/languages';

import { gamePage, hostPage, interactivePage, playerScript, surveyPage } from './pages';

const checklist = [
  'THE MORNING CHECKLIST',
  '',
  '[ ] Fill the gaps',
  '[ ] Oldest packs to the front',
  '[ ] Drinks cold',
];

/**
 * Binds the market first, so that a page builder needs only the text and knows nothing of sites.
 */
const languageOf =
  ({ market }: Site): Say =>
  text =>
    inOwnLanguage(market, text);

/** What the app plays and shows in its web views: games, surveys, videos and the video host. */
export const media = backend()
  // A player can seek only where it is given the parts that it asks for.
  .get('/clip.mp4', async context => {
    const clip = await readFile(join(__dirname, 'clip.mp4'));
    const headers = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes' };
    // Only a single range with a start matches. `bytes=-500` or a list of ranges doesn't, and gets
    // the whole clip with status 200.
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(context.req.header('range') ?? '') ?? [];
    // `from` is still a string here, so a range from byte "0" is not taken for a missing one.
    if (!from) return context.body(clip, 200, headers);
    // Both ends are inclusive. For a clip of 1000 bytes, `bytes=100-` gives 100 and 999, as the
    // length is capped to the last byte.
    const [first, last] = [Number(from), Math.min(Number(to || clip.length), clip.length - 1)];
    if (first > last) return context.body(null, 416, { 'content-range': `bytes */${clip.length}` });
    const range = { 'content-range': `bytes ${first}-${last}/${clip.length}` };
    // `subarray` leaves out its end, hence the 1 added: `0-1` sends two bytes.
    return context.body(clip.subarray(first, last + 1), 206, { ...headers, ...range });
  })
  .get('/checklist.pdf', context => context.body(pdfOf(checklist), 200, { 'content-type': 'application/pdf' }))
  .get('/game/:id', context => {
    const game = games.find(({ id }) => id === context.req.param('id'));
    return game ? context.html(gamePage(languageOf(context.get('site')), game)) : context.text('No such game.', 404);
  })
  .get('/survey/:slug', context => {
    const survey = earningActivities.find(({ slug }) => slug === context.req.param('slug'));
    if (!survey) return context.text('No such survey.', 404);
    if (!context.req.query('STOREID')) return context.text('STOREID is missing.', 400);
    return context.html(surveyPage(languageOf(context.get('site')), survey.title));
  })
  .get('/interactive', context => context.html(interactivePage(languageOf(context.get('site')))))
  .get('/host/video/:id', context => context.html(hostPage()))
  .get('/host/player.js', context => context.body(playerScript, 200, { 'content-type': 'text/javascript' }));
