/*
 * Keeps a list of entries for each store that explains its points balance, and changes both
 * together. createPointsAccounts builds the lists for the start from invented months, past reward
 * orders and recent earnings, and openAccount puts one entry in front for the part of store.points
 * that these leave unexplained. A later change is described by adjustment, targetReward or
 * redemption and booked by changePoints, which appends it and moves store.points by the same
 * amount. The entries thus add up to the balance, as long as nothing else writes store.points.
 */
import { randomUUID } from 'node:crypto';
import { inDays } from '@sandbox/world/inDays';
import { byLocale, inLanguages, inOwnLanguage, type Text } from '@sandbox/world/languages';
import type { RewardOrder } from '@sandbox/world/orders/orders';
import type { User } from '@sandbox/world/session/users';
import type { World } from '@sandbox/world/world';

import { ActivitySlugTypes as Slug } from '@/config/constants/activities';
import type { Market } from '@/config/markets';
import type { PointsBreakdownEntry } from '@/features/rewards/types';
import type { Store } from '@/features/session/types';
import { mapValues } from '@/utils/values';

/**
 * Points are signed: above zero they are given, below zero taken. A Change lacks the id and the
 * date because these are stamped only when it is booked.
 */
type Entry = PointsBreakdownEntry & { created: string; points: number };
export type Change = Omit<Entry, 'id' | 'created'>;

/** By store id, oldest first. */
export type PointsAccounts = Map<string, Entry[]>;

/**
 * The keys are the reasons that adjustment accepts. The translations stand in one fixed order of
 * languages, so a new text has to keep that order and its nine places.
 */
const texts = {
  opening: inLanguages(
    'Opening balance|Saldo inicial|Saldo początkowe|Saldo inicial|Sold inițial|Начальный баланс|ยอดยกมา|Açılış bakiyesi|期初余额',
  ),
  signIn: inLanguages(
    'First sign-in|Primer inicio de sesión|Pierwsze logowanie|Primeiro acesso|Prima autentificare|Первый вход|เข้าสู่ระบบครั้งแรก|İlk giriş|首次登录',
  ),
  order: inLanguages(
    'Order delivered|Pedido entregado|Zamówienie dostarczone|Pedido entregue|Comandă livrată|Заказ доставлен|จัดส่งคำสั่งซื้อแล้ว|Sipariş teslim edildi|订单已送达',
  ),
  returned: inLanguages(
    'Goods returned|Devolución de productos|Zwrot towaru|Devolução de produtos|Retur de marfă|Возврат товара|คืนสินค้า|Ürün iadesi|退货',
  ),
  drinks: inLanguages(
    'Our new drinks|Nuestras nuevas bebidas|Nasze nowe napoje|As nossas novas bebidas|Noile noastre băuturi|Наши новые напитки|เครื่องดื่มใหม่ของเรา|Yeni içeceklerimiz|我们的新饮料',
  ),
  week: inLanguages(
    'Challenge of the week|Reto de la semana|Wyzwanie tygodnia|Desafio da semana|Provocarea săptămânii|Задание недели|ภารกิจประจำสัปดาห์|Haftanın görevi|本周挑战',
  ),
  shelf: inLanguages(
    'Photo of the shelf|Foto del estante|Zdjęcie półki|Foto da prateleira|Fotografia raftului|Фото полки|ภาพชั้นวาง|Raf fotoğrafı|货架照片',
  ),
  target: inLanguages(
    'Monthly target|Meta mensual|Cel miesięczny|Meta mensal|Obiectiv lunar|Цель месяца|เป้าหมายรายเดือน|Aylık hedef|月度目标',
  ),
};

/** Points that the maker adds or takes, with the reason. */
export const adjustment = (market: Market, points: number, reason: keyof typeof texts): Change => ({
  points,
  type: 'activity',
  tags: points < 0 ? Slug.SubtractRewardActivity : Slug.AddRewardActivity,
  metadata: { operation_response: { Description: inOwnLanguage(market, texts[reason]) } },
});

/** Points for a target or a challenge that was reached, with its title by locale. */
export const targetReward = (titles: Record<string, string>, points: number): Change => ({
  type: 'target',
  tags: 'target',
  points,
  display_content: mapValues(titles, title => ({ title, description: title })),
  metadata: { ActivitySlug: 'reward-points::target-achieved' },
});

/** Begins with what makes the entries sum to the store's balance. */
function openAccount(market: Market, store: Store, entries: Entry[] = []): Entry[] {
  // With a balance of 500 and entries of 300 and -20, the rest is 220 and becomes the opening
  // entry. A rest below zero is booked too, and adjustment then tags it as points taken. Its date
  // of 245 days ago lies before the oldest entry of busyMonths, which is about 230 days back.
  const rest = entries.reduce((left, { points }) => left - points, store.points ?? 0);
  return rest === 0
    ? entries
    : [
        { ...adjustment(market, rest, 'opening'), id: randomUUID(), created: inDays(entries.length > 0 ? -245 : -1) },
        ...entries,
      ];
}

export function pointsAccountOf({ market, pointsAccounts }: World, store: Store): Entry[] {
  // Stores without entries at the start are missing from the map and get their account here, at
  // first need. The array is stored even when empty, so that later calls return the same one and
  // changePoints can push into it.
  const account = pointsAccounts.get(store.storeId) ?? openAccount(market, store);
  pointsAccounts.set(store.storeId, account);
  return account;
}

/** The one way in which a balance changes. */
export function changePoints(world: World, store: Store, change: Change): void {
  // The entry has to be booked before the balance moves, because a missing account is opened from
  // store.points. With 100 points and a change of -30, the account opens at 100 and ends at 70;
  // the other way round it would open at 70 and add up to 40.
  pointsAccountOf(world, store).push({ ...change, id: randomUUID(), created: inDays(0) });
  store.points = (store.points ?? 0) + change.points;
}

/** Eight months of all kinds of entries. Those of rewards come with their orders. */
function busyMonths(market: Market): Entry[] {
  // Title and description are joined by locale, which works because byLocale is asked for the same
  // market both times.
  const shown = (title: Text, description = title) => {
    const descriptions = byLocale(market, description);
    return Object.fromEntries(
      Object.entries(byLocale(market, title)).map(([locale, text]) => [
        locale,
        { title: text, description: descriptions[locale] },
      ]),
    );
  };
  const activity = (tags: string, points: number, title: Text, description?: Text): Change => ({
    type: 'activity',
    tags,
    points,
    event_name: title.en,
    display_content: shown(title, description),
  });
  const named = (type: string, points: number, key: string, title: Text): Change => ({
    type,
    tags: type,
    points,
    display_content: shown(title),
    metadata: { ActivitySlug: `reward-points::${key}` },
  });
  // One round adds up to 238 points. It is repeated five times below, which gives 48 entries with
  // the three single ones and the surplus order.
  const round: Change[] = [
    activity(Slug.VideoActivity, 10, texts.drinks),
    named('target', 120, 'target-achieved', texts.target),
    activity(Slug.SurveyActivity, 20, texts.drinks),
    adjustment(market, -15, 'returned'),
    activity(Slug.LuckyGameActivity, 5, texts.week),
    adjustment(market, 48, 'order'),
    activity(Slug.FreeKickGameActivity, 15, texts.week),
    activity(Slug.StoreExecutionVistrel, 30, texts.shelf, texts.week),
    activity(Slug.BackgammonGameActivity, 5, texts.week),
  ];
  const newestFirst: Change[] = [
    ...round,
    adjustment(market, 12.5, 'order'),
    ...round,
    ...round,
    ...round,
    // With a store that has been sold since.
    { type: 'activity', tags: Slug.TransferOut, points: -60, metadata: { ToStoreUser: '1000000000' } },
    { type: 'activity', tags: Slug.TransferIn, points: 100, metadata: { FromStoreUser: '1000000000' } },
    ...round,
  ];
  // Entries lie 4.9 days apart, from today back to 47 × 4.9 = 230.3 days ago. Each copy gets its
  // own id, since the rounds repeat the same objects, and the reversal gives the oldest-first
  // order of an account.
  return newestFirst.map((change, place) => ({ ...change, id: randomUUID(), created: inDays(place * -4.9) })).reverse();
}

/** What an order of rewards costs. */
export const redemption = ({ items }: RewardOrder): Change => ({
  type: 'redemption',
  tags: 'redemption',
  points: -items.reduce((total, { points }) => total + points, 0),
  display_content: Object.fromEntries(
    Object.entries(items[0]?.name ?? {}).map(([locale, title]) => [
      locale,
      { title: title ?? '', description: title ?? '' },
    ]),
  ),
  metadata: { ActivitySlug: 'reward-points::redeem-product' },
});

/** `earnedLately` gives what a store was paid in the days before the start: its balance holds that already. */
export function createPointsAccounts(
  market: Market,
  users: readonly User[],
  rewardOrders: World['rewardOrders'],
  earnedLately: (market: Market, storeId: string) => Change[],
): PointsAccounts {
  const accountOf = (store: Store, isBusy: boolean) => {
    // The points of an order line already include its quantity, so redemption only adds the lines
    // up: lines of 300 and 200 give an entry of -500.
    const redeemed = (rewardOrders.get(store.storeId) ?? []).map(order => ({
      ...redemption(order),
      id: randomUUID(),
      created: order.orderDate ?? '',
    }));
    // The first change is dated six days ago, the second seven, so the list is read as newest
    // first.
    const earned = earnedLately(market, store.storeId).map((change, place) => ({
      ...change,
      id: randomUUID(),
      created: inDays(-6 - place),
    }));
    // The dates are compared as text, which needs inDays to return strings that sort by time.
    // openAccount must come after the sort, as it puts its entry in front.
    const entries = [...(isBusy ? busyMonths(market) : []), ...redeemed, ...earned].sort((a, b) =>
      a.created.localeCompare(b.created),
    );
    return entries.length > 0 ? [[store.storeId, openAccount(market, store, entries)] as const] : [];
  };
  // Every store of the first user gets the busy months; the other stores have only their orders
  // and earnings.
  return new Map(
    users.flatMap(({ customer }, place) => customer.contact.flatMap(store => accountOf(store, place === 0))),
  );
}
