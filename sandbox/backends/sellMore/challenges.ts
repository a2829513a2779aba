/*
 * Lists the three kinds of challenge of a store: first position visits, must-have products and
 * displays. Each route takes the store that forStore has put in the context, reads its part of
 * challengesOf and answers with pictures. Displays go out as they are, must-haves are settled
 * first, and visits are wrapped in one challenge with totals.
 */
import { forStore } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { noBodyWhenEmpty } from '@sandbox/serving/noBody';
import { picture } from '@sandbox/world/content/picture';
import { byLocale } from '@sandbox/world/languages';
import { challengesOf } from '@sandbox/world/sellMore/challenges';
import { settleMustHave } from '@sandbox/world/sellMore/mustHaves';
import { challengeTexts } from '@sandbox/world/sellMore/texts';

/** What a store is asked to stock and to show. */
export const challenges = backend()
  .get('/firstposition/:storeId', noBodyWhenEmpty, forStore, context => {
    const { market, world } = context.get('site');
    const { visits } = challengesOf(world, context.get('store').storeId);
    // Sums one field over the visits, with a missing value as 0: visits of 50, none and 30 give
    // 80.
    const total = (name: 'pointAvailable' | 'pointAwarded') =>
      visits.reduce((sum, visit) => sum + (visit[name] ?? 0), 0);
    const challenge = {
      targetName: byLocale(market, challengeTexts.firstPosition),
      targetDescription: byLocale(market, challengeTexts.byTheDoor),
      targetImage: picture('rack-floor'),
      store: {
        visits,
        totalVisit: visits.length,
        totalPointAvailable: total('pointAvailable'),
        totalPointAwarded: total('pointAwarded'),
      },
    };
    // The challenge has texts and a picture even without visits, so it is left out on purpose then
    // and the list is empty.
    return answerWithPictures(context, { data: visits.length > 0 ? [challenge] : [] });
  })
  .get('/musthaveproducts/:storeId', noBodyWhenEmpty, forStore, context => {
    const { world } = context.get('site');
    const store = context.get('store');
    // Each must-have goes through settleMustHave with the world and the store, and what that
    // returns is sent. Reading this list is therefore also the moment at which they are settled.
    const data = challengesOf(world, store.storeId).mustHaves.map(challenge => settleMustHave(world, store, challenge));
    return answerWithPictures(context, { data });
  })
  .get('/racksandcoolers/:storeId', noBodyWhenEmpty, forStore, context => {
    // The displays need no market texts and no totals, so they are passed on unchanged.
    const { displays } = challengesOf(context.get('site').world, context.get('store').storeId);
    return answerWithPictures(context, { data: displays });
  });
