/*
 * Answers what a store may ask about products: lists, stock, categories, delivery routes,
 * promotions and habits. The handlers read the market, the world and the store from the context,
 * so forStore has to run before them; they work out each answer afresh and keep nothing. Answers
 * with images go out through answerWithPictures, the others as plain JSON. The main API and the
 * aggregation back end get separate exports, because the latter wants two tokens and returns
 * priced products.
 */
import { credentials, forStore } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { favouriteIdsOf, returnableIdsOf, suggestedSkusOf } from '@sandbox/world/catalogue/habits';
import { roundSum, routesOf } from '@sandbox/world/catalogue/marketTerms';
import { pricedProductsOf } from '@sandbox/world/catalogue/pricedProducts';
import { categoriesOf, depositsOf, metadataOf, productsOf } from '@sandbox/world/catalogue/products';
import { rulesOf } from '@sandbox/world/catalogue/promotions';
import { picture } from '@sandbox/world/content/picture';
import { byLocale, written } from '@sandbox/world/languages';
import { deliveryDay, routeIdOf } from '@sandbox/world/orders/deliveries';
import dayjs from 'dayjs';

import { CountrySiteId } from '@/config/markets';

/** What the main API knows of the products that a store can order. */
export const catalogue = backend()
  .get('/product', forStore, context => {
    const { world, market } = context.get('site');
    const store = context.get('store');
    // Asking for productType=deposit gives the market's deposits alone. Otherwise the store's own
    // products come first, and deposits are appended only for an afhStore.
    const products =
      context.req.query('productType') === 'deposit'
        ? depositsOf(market)
        : [...productsOf(world, store), ...(store.afhStore ? depositsOf(market) : [])];
    return answerWithPictures(context, { products, metadata: metadataOf(market) });
  })
  .get('/product/inventory', forStore, context => {
    const products = productsOf(context.get('site').world, context.get('store'));
    // Built from the same productsOf list as /product, so the ids agree, but deposits are not
    // added here.
    return context.json({ products: products.map(({ id, outStock }) => ({ id, outStock })) });
  })
  .get('/products/categories', forStore, context =>
    answerWithPictures(context, { categories: categoriesOf(context.get('site').market) }),
  )
  .get('/categories/list', forStore, context => {
    const { world, market } = context.get('site');
    const { storeId, location } = context.get('store');
    // The amounts and dates grow with place, the position of the route. The minimum is 20, 22, 24
    // before rounding. A planned route closes 5.5 hours from now at place 0, and 3 days and 5.5
    // hours from now at place 1. Unplanned routes get neither date, though they still take up a
    // place. When there are more routes than delivery rounds, the extra ones use the day of the
    // first round.
    const data = routesOf(market).map((route, place) => ({
      siteId: String(CountrySiteId[market]),
      routeTypeId: route.id,
      routeId: routeIdOf(storeId),
      locationId: location?.[0]?.locationId,
      minimumOrderAmount: roundSum(market, 20 + 2 * place),
      nextVisitDate: route.isUnplanned
        ? undefined
        : deliveryDay(world.deliveryRounds[place] ?? world.deliveryRounds[0]),
      // The first route closes within hours, the others days ahead.
      cutoffDate: route.isUnplanned
        ? undefined
        : dayjs()
            .add(5.5 * 60 + place * 3 * 24 * 60, 'minute')
            .toISOString(),
      image: picture(route.picture),
      thumbnail: written(market, () => picture(route.picture)),
      title: byLocale(market, route.name),
      shortTitle: byLocale(market, route.name),
    }));
    return answerWithPictures(context, { success: true, data });
  })
  .get('/promotion/rule', forStore, context => {
    const { world, market } = context.get('site');
    const promotions = rulesOf(world, context.get('store').storeId);
    // The flag is true for Spain alone; the rules themselves depend on the store.
    return context.json({ promotions, metadata: { IsPromotionPurchaseAmountWithVAT: market === 'Spain' } });
  })
  .get('/favorites', forStore, context => {
    const store = context.get('store');
    // Indexed by id so that the answer can follow the order of the favourites. A favourite that
    // the store cannot order now stays in the list with nothing but its id, so a reader must not
    // count on the other fields.
    const sold = new Map(productsOf(context.get('site').world, store).map(product => [product.id, product]));
    const products = favouriteIdsOf(store.storeId).map(id => sold.get(id) ?? { id });
    return answerWithPictures(context, { products });
  })
  .get('/suggested-sku', forStore, context => context.json(suggestedSkusOf(context.get('site').market)))
  .get('/returnable/products', forStore, context =>
    context.json({ products: returnableIdsOf(context.get('store').storeId) }),
  );

/** The aggregation back end prices the products itself. */
export const productsService = backend().get(
  '/products',
  credentials('okta-accesstoken', 'authorization'),
  forStore,
  context => {
    // The metadata has the same source as that of /product, so both lists describe the market
    // alike; only the products are built differently.
    const { world, market } = context.get('site');
    return answerWithPictures(context, {
      products: pricedProductsOf(world, context.get('store')),
      metadata: metadataOf(market),
    });
  },
);
