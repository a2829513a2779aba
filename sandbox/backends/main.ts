/*
 * Joins a few handlers of its own and a row of routers into one API. Hono tries handlers in the
 * order in which they are registered, so a place in the chain is part of the behaviour: the header
 * check comes first, then the routes that need no valid token, then `validToken` and what depends
 * on it. The handlers here take the market's data from the `site` in the context and shape it for
 * the answer.
 */
import { credentials, validToken } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { activityContentOf } from '@sandbox/world/activities/content';
import { bannersOf } from '@sandbox/world/catalogue/promotions';
import { featureFlagList } from '@sandbox/world/flags/featureFlags';
import { sellMoreContentOf } from '@sandbox/world/sellMore/content';
import { registrationWording } from '@sandbox/world/translations/registrationWording';
import { translationsIn } from '@sandbox/world/translations/translations';

import type { SentContent, TextByLanguage } from '@/state/global/types';

import { activities } from './activities/activities';
import { catalogue } from './catalogue/catalogue';
import { notifications } from './notifications/notifications';
import { orders } from './orders/orders';
import { perfectStore } from './photoTasks/perfectStore';
import { points } from './points/points';
import { rewardOrderDetail, rewardOrders } from './rewardOrders/rewardOrders';
import { rewards } from './rewards/rewards';
import { challenges } from './sellMore/challenges';
import { accounts } from './session/accounts';
import { registration } from './session/registration';
import { signInHelp } from './session/signInHelp';
import { surveys } from './session/surveys';
import { addStore } from './stores/addStore';
import { orderCredit } from './stores/credit';
import { targets } from './targets/targets';

/**
 * A missing language gives an empty object, not the text of another language. From `{ en: 'Hi',
 * es: 'Hola' }`, 'es' leaves `{ es: 'Hola' }` and 'fr' leaves `{}`. An empty text counts as
 * present, since only undefined is missing.
 */
const oneLocale = (texts: TextByLanguage | undefined, locale: string): TextByLanguage =>
  texts?.[locale] === undefined ? {} : { [locale]: texts[locale] };

/** A call that names a language gets the texts of no other one. */
const inLocale = (item: SentContent, locale: string): SentContent => ({
  ...item,
  title: oneLocale(item.title, locale),
  content: oneLocale(item.content, locale),
  contentWithTags: oneLocale(item.contentWithTags, locale),
});

/** The maker's main API, the same in both versions. */
export const main = backend()
  .use(credentials('x-api-key', 'siteId', 'platform', 'okta-accesstoken'))
  .get('/featuresList', context => {
    const { market, world } = context.get('site');
    const { origin } = new URL(context.req.url);
    return context.json({ featureFlags: featureFlagList(market, world.featureFlags, origin) });
  })
  .get('/translation', context => {
    const { market, world } = context.get('site');
    // With `||` an empty header falls back to English as well as an absent one.
    const language = context.req.header('locale') || 'en';
    // The registration wording is spread last, so its text wins where both have the same key.
    return context.json({ ...translationsIn(language, market), ...registrationWording(world, language) });
  })
  .get('/content', context => {
    const { world } = context.get('site');
    const { everyone, stores } = world.content;
    const { storeId } = context.req.query();
    // Repeated parameters add up: `tags[]=a&tags[]=b` gives both tags.
    const tags = context.req.queries('tags[]') ?? [];
    const locale = context.req.header('locale');
    const own = storeId
      ? [
          ...bannersOf(world, storeId),
          ...activityContentOf(world, storeId),
          ...sellMoreContentOf(world.market, storeId),
        ]
      : [];
    // Without a store and without tags only the content for everyone is sent. Tags alone also open
    // the stores' content, and a store's id adds its own items. One common tag is enough to pass:
    // for tags a and b, an item with b alone stays, and an item without tags drops out.
    const found = (storeId || tags.length > 0 ? [...everyone, ...stores, ...own] : everyone).filter(
      item => tags.length === 0 || item.tags?.some(tag => tags.includes(tag)),
    );
    const { origin } = new URL(context.req.url);
    // A path of the sandbox gets the origin under which the client called, so that the client can
    // open it as it stands. The item is copied, because the world's own item is used again for
    // later requests, perhaps under another origin.
    const items = found.map(item => (item.url?.startsWith('/') ? { ...item, url: origin + item.url } : item));
    return answerWithPictures(context, { data: locale ? items.map(item => inLocale(item, locale)) : items });
  })
  .get('/faqs', context => {
    const tags = context.req.queries('tags[]') ?? [];
    const { faqs } = context.get('site').world;
    // Here a category must carry all the tags asked for, unlike the content above, where one will
    // do. With no tags `every` is true, so all categories are sent.
    return answerWithPictures(context, {
      data: faqs.filter(category => tags.every(tag => category.tags?.includes(tag))),
    });
  })
  .route('/', signInHelp)
  .route('/', registration)
  // What stands above is answered whatever the token: the app asks for it before it knows whether its session holds.
  .use(validToken)
  // Before the accounts, which would take "transfer" for a store's id.
  .route('/', points)
  .route('/', accounts)
  .route('/', addStore)
  .route('/', orderCredit)
  .route('/', catalogue)
  .route('/', rewardOrderDetail)
  .route('/', orders)
  .route('/', rewards)
  // After the desks for products and offers, which pass the bag's orders on.
  .route('/', rewardOrders)
  .route('/', surveys)
  .route('/', targets)
  .route('/', activities)
  .route('/perfectstore', challenges)
  .route('/perfectstore', perfectStore)
  .route('/notification', notifications({ list: '/sentMessages', read: '/processRead' }));
