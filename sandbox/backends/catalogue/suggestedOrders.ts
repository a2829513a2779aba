/*
 * Works out a suggested order for the store named inside a query text, and hands out earlier
 * results again by digest. The POST route computes and may fill the cache, while the GET route
 * only reads it, so a GET succeeds only after a matching POST. The cache lives in the world of the
 * market.
 */
import { createHash } from 'node:crypto';
import { credentials, signedIn } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { suggestedOrderOf } from '@sandbox/world/catalogue/habits';
import { ownStore } from '@sandbox/world/session/users';

import type { SuggestedOrderProduct } from '@/features/catalogue/types';

/**
 * The caller has to hash exactly this JSON text, without spaces; one different character in the
 * query gives another key.
 */
const digestOf = (query: string) =>
  createHash('sha256')
    .update(JSON.stringify({ data: { query } }))
    .digest('hex');

/**
 * The status sits inside the body. A refused store is therefore sent as HTTP 200 with statusCode
 * 404 within.
 */
const result = (statusCode: number, responseMessage: string, products: SuggestedOrderProduct[] = []) => ({
  data: { productsByQuery: { responseMessage, statusCode, products } },
});

/** The suggested-order service, and the cache in front of it. */
export const suggestedOrders = backend()
  .use(credentials('authorization'))
  .get('/so', signedIn, context => {
    if (!context.req.header('country-name'))
      return context.json({ message: 'The header "country-name" is missing.' }, 400);
    const lines = context.get('site').world.catalogue.suggestedOrders.get(context.req.query('sha256hash') ?? '');
    // An empty list is truthy, so a stored order without lines still counts as a hit.
    return lines ? context.json(result(200, 'Success', lines)) : context.json({ statusCode: 404 }, 404);
  })
  .post('/suggestedorder', signedIn, async context => {
    const { world } = context.get('site');
    const { query = '' } = await context.req.json<{ query?: string }>();
    // StoreID:"123" yields 123. Without a match, undefined goes on to ownStore.
    const named = /StoreID:"([^"]*)"/.exec(query)?.[1];
    const store = ownStore(context.get('user'), named);
    if (!store) return context.json(result(404, 'This store is not one of the user.'));

    // The flag is taken off each line and put back only if the query mentions it.
    const lines = suggestedOrderOf(world, store).map(({ herosFlag, ...line }) =>
      query.includes('herosFlag') ? { ...line, herosFlag } : line,
    );
    const digest = context.req.query('sha256hash');
    // With any other digest the caller still gets the lines, but nothing is cached. What is stored
    // has already been cut to the query, so a hit repeats the direct answer.
    if (digest === digestOf(query)) world.catalogue.suggestedOrders.set(digest, lines);
    return context.json(result(200, 'Success', lines));
  });
