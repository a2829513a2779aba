/*
 * Supplies the pictures and the step-by-step lists of a loyalty club, with isWhole deciding for
 * both what the wholesaler's market goes without. Texts come in pairs of English and Spanish and
 * are turned into markup per locale by written.
 */
import { written } from '@sandbox/world/languages';

import { contentID } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { ContentList } from '@/state/global/types';

import { picture } from './picture';

/** The wholesaler's club has no announcement and no challenges to sell more. */
const isWhole = (market: Market) => market !== 'MexicoWholesaler';

export const clubPictures = (market: Market) => [
  { id: contentID.CLUB_LOYALTY_ANNOUNCEMENT_BANNER, image: picture('banner-points') },
  { id: contentID.LOYALTY_CLUB_MENU_LOGO, image: picture('club-emblem') },
  { id: contentID.LOYALTY_CLUB_LOGO, image: picture('club-logo') },
  { id: contentID.DRAWER_CLUB_LOYALTY_LOGO, image: picture('club-logo') },
  { id: contentID.POINTS_BANNER_CLUB_LOGO, image: picture('points_earned_image') },
  ...(isWhole(market) ? [{ id: contentID.LOYALTY_CLUB_CUSTOM_BANNER, image: picture('banner-rewards') }] : []),
];

/**
 * The order counts: both are strings, so the compiler would not notice a swapped pair.
 */
type Wording = [english: string, spanish: string];

/** How the club's members earn points. Only Mexico has a club. */
export function clubLists(market: Market): ContentList[] {
  // Any locale starting with "es" gets Spanish, and all others get English.
  const markup = ([english, spanish]: Wording) =>
    written(market, (_, locale) => `<p>${locale.startsWith('es') ? spanish : english}</p>`);
  // Numbers follow the order of the arguments, starting at 1, so inserting a step renumbers those
  // after it.
  const list = (id: string, title: Wording, ...steps: Wording[]) => ({
    id,
    title: markup(title),
    items: steps.map((step, place) => ({
      number: written(market, () => `<p>${place + 1}</p>`),
      content: markup(step),
    })),
  });
  const targets = list(
    contentID.LOYALTY_CLUB_TARGET,
    ['Reach your targets', 'Cumple tus metas'],
    ['See your <b>targets</b> of the month.', 'Consulta tus <b>metas</b> del mes.'],
    ['Order the products that count.', 'Pide los productos participantes.'],
    ['Get your points when you reach a target.', 'Recibe tus puntos al cumplir una meta.'],
  );
  const sellMore = list(
    contentID.LOYALTY_CLUB_SELL_MORE,
    ['Sell more', 'Vende más'],
    ['Choose a <b>challenge</b> for your store.', 'Elige un <b>reto</b> para tu tienda.'],
    ['Send a photo and get your points.', 'Envía una foto y recibe tus puntos.'],
  );
  // The wholesaler gets the targets alone, just as clubPictures leaves out its custom banner.
  return isWhole(market) ? [targets, sellMore] : [targets];
}
