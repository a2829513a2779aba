/*
 * Keeps what stores were sent, as a map from store id to a list. `message` turns the wording of a
 * subject into an entry without an id, and its callers add one. `createNotifications` fills the
 * lists for the stores of the first two users; later, `notifyOfOrder` words an entry and hands it
 * to `addNotification`, which replaces the store's list in the world's map. Ids have to be unique
 * within a list, because an entry whose id is already there is dropped.
 */
import { picture } from '@sandbox/world/content/picture';
import { inLanguages, inOwnLanguage } from '@sandbox/world/languages';
import type { User } from '@sandbox/world/session/users';
import type { World } from '@sandbox/world/world';
import dayjs from 'dayjs';

import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId, type Market } from '@/config/markets';
import { NOTIFICATION_LANDING_PAGE as Page, NOTIFICATION_TYPE as Type } from '@/state/notifications/notificationTypes';
import type { NotificationData } from '@/state/notifications/types';

/** What each store was sent, newest first, by its id. Read marks belong to it. */
export type Notifications = Map<string, NotificationData[]>;

/** Title and description. */
const wordings = {
  delivered: [
    'Your order has arrived|Tu pedido ha llegado|Twoje zamówienie dotarło|O seu pedido chegou|Comanda ta a ajuns|Ваш заказ доставлен|คำสั่งซื้อของคุณมาถึงแล้ว|Siparişiniz geldi|您的订单已送达',
    'Check the delivery and see your new points.|Revisa la entrega y mira tus nuevos puntos.|Sprawdź dostawę i zobacz nowe punkty.|Confira a entrega e veja os seus novos pontos.|Verifică livrarea și vezi punctele noi.|Проверьте доставку и посмотрите новые баллы.|ตรวจสอบสินค้าและดูคะแนนใหม่ของคุณ|Teslimatı kontrol edin ve yeni puanlarınızı görün.|请查收货物并查看新获得的积分。',
  ],
  cancelled: [
    'Your order was cancelled|Tu pedido se canceló|Zamówienie zostało anulowane|O seu pedido foi cancelado|Comanda ta a fost anulată|Ваш заказ отменён|คำสั่งซื้อของคุณถูกยกเลิก|Siparişiniz iptal edildi|您的订单已取消',
    'The order history says why.|El historial de pedidos explica por qué.|Powód znajdziesz w historii zamówień.|O histórico de pedidos explica o motivo.|Motivul este în istoricul comenzilor.|Причина указана в истории заказов.|ดูเหตุผลได้ในประวัติคำสั่งซื้อ|Nedenini sipariş geçmişinde bulabilirsiniz.|原因请见订单记录。',
  ],
  order: [
    'News about your order|Novedades de tu pedido|Nowości o Twoim zamówieniu|Novidades do seu pedido|Noutăți despre comanda ta|Новости о вашем заказе|ข่าวคำสั่งซื้อของคุณ|Siparişinizle ilgili gelişme|订单有新动态',
    'See what we bring, and when.|Mira qué te llevamos y cuándo.|Zobacz, co i kiedy przywieziemy.|Veja o que levamos e quando.|Vezi ce aducem și când.|Узнайте, что и когда мы привезём.|ดูว่าเราจะส่งอะไรและเมื่อไร|Neyi ne zaman getireceğimize bakın.|查看配送内容和时间。',
  ],
  reminder: [
    'Time to fill your shelves|Es hora de llenar tus estantes|Czas uzupełnić półki|É hora de encher as prateleiras|E timpul să umpli rafturile|Пора пополнить полки|ได้เวลาเติมสินค้าแล้ว|Rafları doldurma zamanı|该补货了',
    'Order today for the next delivery.|Pide hoy para la próxima entrega.|Zamów dziś, by zdążyć na dostawę.|Peça hoje para a próxima entrega.|Comandă azi pentru următoarea livrare.|Закажите сегодня к ближайшей доставке.|สั่งวันนี้เพื่อรับของรอบถัดไป|Sonraki teslimat için bugün sipariş verin.|今天下单，下次配送即可送达。',
  ],
  promotion: [
    'New promotion|Nueva promoción|Nowa promocja|Nova promoção|Promoție nouă|Новая акция|โปรโมชันใหม่|Yeni kampanya|全新促销',
    'Buy more of your favourites and pay less.|Compra más de tus favoritos y paga menos.|Kup więcej ulubionych produktów i zapłać mniej.|Compre mais dos seus favoritos e pague menos.|Cumpără mai multe produse preferate și plătește mai puțin.|Покупайте больше любимых товаров и платите меньше.|ซื้อสินค้าโปรดมากขึ้น จ่ายน้อยลง|Sevdiğiniz ürünlerden daha çok alın, daha az ödeyin.|多买心仪商品，少花钱。',
  ],
  rewards: [
    'New rewards are here|Ya llegaron nuevas recompensas|Są już nowe nagrody|Chegaram novas recompensas|Au sosit recompense noi|Появились новые награды|มีของรางวัลใหม่แล้ว|Yeni ödüller geldi|新奖励已上线',
    'Look what you can get for your points.|Mira lo que puedes conseguir con tus puntos.|Zobacz, co możesz dostać za punkty.|Veja o que pode obter com os seus pontos.|Vezi ce poți obține cu punctele tale.|Посмотрите, что можно получить за баллы.|ดูว่าคะแนนของคุณแลกอะไรได้บ้าง|Puanlarınızla neler alabileceğinize bakın.|看看您的积分能换什么。',
  ],
  target: [
    'Your target of the month|Tu objetivo del mes|Twój cel na ten miesiąc|A sua meta do mês|Obiectivul tău lunar|Ваша цель на месяц|เป้าหมายเดือนนี้ของคุณ|Bu ayki hedefiniz|您的本月目标',
    'See how far you have come.|Mira cuánto has avanzado.|Sprawdź swoje postępy.|Veja quanto já avançou.|Vezi cât ai avansat.|Посмотрите, сколько уже сделано.|ดูความคืบหน้าของคุณ|Ne kadar ilerlediğinize bakın.|查看您的进度。',
  ],
  activity: [
    'Points for your activities|Puntos por tus actividades|Punkty za Twoje aktywności|Pontos pelas suas atividades|Puncte pentru activitățile tale|Баллы за ваши активности|คะแนนจากกิจกรรมของคุณ|Etkinlikleriniz için puan|活动积分',
    'Have a look at what is new.|Echa un vistazo a las novedades.|Zobacz, co nowego.|Veja as novidades.|Vezi ce este nou.|Посмотрите, что нового.|มาดูกันว่ามีอะไรใหม่|Yeniliklere göz atın.|看看有什么新内容。',
  ],
  account: [
    'News about your account|Novedades de tu cuenta|Wiadomość o Twoim koncie|Novidades da sua conta|Noutăți despre contul tău|Новости вашего аккаунта|ข่าวเกี่ยวกับบัญชีของคุณ|Hesabınızla ilgili gelişme|账户有新消息',
    'We are happy to help with any question.|Te ayudamos con cualquier duda.|Chętnie odpowiemy na pytania.|Ajudamos com qualquer dúvida.|Te ajutăm cu orice întrebare.|Мы ответим на любые вопросы.|เรายินดีตอบทุกคำถาม|Her sorunuzda yardımcı oluruz.|如有疑问，我们乐意协助。',
  ],
} satisfies Record<string, [string, string]>;

/**
 * Derived from the wordings, so a new subject needs only its two rows there, and a misspelt one in
 * the tables below fails the type check.
 */
type Subject = keyof typeof wordings;

/**
 * Decides which wording a notification type gets in `everyKind`, which makes one entry per type
 * listed, 22 in all. A type added here lengthens that list and moves the entries after it to other
 * ids and days.
 */
const typesBySubject: [Subject, string[]][] = [
  ['delivered', [Type.OrderDelivered, Type.OrderPartiallyDelivered]],
  ['cancelled', [Type.OrderCancellation, Type.OrderRejection]],
  ['order', [Type.OrderInProgress, Type.ProductReplacement]],
  ['reminder', [Type.DO, Type.OrderReminder, Type.NonActiveUser, Type.NonActiveUsers]],
  ['promotion', [Type.NewPromotion]],
  ['rewards', [Type.CE, Type.PointsExpiry, Type.PointsExpiringNotification]],
  ['target', [Type.TargetUpload, Type.TargetReminder, Type.TargetAchieved]],
  ['activity', [Type.VistrelTargetCompletion]],
  ['account', [Type.PM, Type.CustomerSupportOpened, Type.CustomerSupportClosed, 'Service Notice']],
];

/**
 * Landing pages to be tried, each under a fitting wording. These are pairs and not a record
 * because a subject may lead to several pages, as `account` does.
 */
const pagesBySubject: [Subject, string][] = [
  ['account', Page.Homepage],
  ['target', Page.Targets],
  ['rewards', Page.RewardsCatalogue],
  ['activity', Page.Activities],
  ['reminder', Page.ProductCatalogue],
  ['promotion', Page.PromotionPage],
  ['account', Page.CheckYourStatus],
  ['order', Page.OrderHistory],
];

/** The photo task that a notification tells the verdict of. */
export const notifiedPhotoTask = 'judged';

/**
 * The id is left out because it depends on the list that the entry goes into: a number in the
 * starting lists, a text made from the order for later news.
 */
type Message = Omit<NotificationData, 'id'>;

/**
 * The local calendar day without a time, so entries of the same day can be told apart only by
 * their place in the list.
 */
const dayOf = (daysAgo: number) => dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD');

/**
 * `own` is spread last and therefore beats every default, also with null or undefined: `{
 * subTitle: null }` yields null, not the empty text. Without it the entry is unread and dated
 * today.
 */
function message(market: Market, type: string, subject: Subject, own: Partial<Message> = {}): Message {
  // The first row becomes the title, the second the description. `inLanguages` throws for a row
  // without nine filled parts, so a gap in a wording shows when a message is made from it, not
  // when the module loads.
  const [title = '', description] = wordings[subject].map(row => inOwnLanguage(market, inLanguages(row)));
  const blank = { subTitle: '', imageURL: '', landingPage: '' };
  return { type, title, description, ...blank, isUnread: true, date: dayOf(0), ...own };
}

/** One of every kind over three weeks, and some as odd as the back end sends them. */
function everyKind(market: Market): NotificationData[] {
  // The flag adds one entry in fourth place, which moves everything behind it by one: `older` has
  // 34 entries with it and 33 without.
  const { wmrNotifications } = useFeatureFlags(CountrySiteId[market]);
  // Only Turkey's activity entry points to a photo task; elsewhere the field is there but
  // undefined.
  const executionId = market === 'Turkey' ? notifiedPhotoTask : undefined;
  // Made only for its words, which are joined below into a title far longer than usual, with the
  // description in it twice.
  const { title, description } = message(market, Type.ManualPush, 'promotion');
  // The closing `map` sets id, day and read mark over whatever `message` chose. Ids start at 10 to
  // stay clear of 1 to 3 below. The day goes back by 0.6 per place, so neighbours may share one:
  // places 0 and 1 are a day old, 2 and 3 two days, and the last is 20 days old. Every fifth entry
  // is unread, and place 4 has no read mark at all.
  const older = [
    message(market, Type.ManualPush, 'promotion', { imageURL: picture('banner-crisps-offer') }),
    message(market, Type.NewPromotion, 'promotion', { title: `${title}: ${description} ${description}` }),
    message(market, Type.PM, 'account', { subTitle: null, description: null }),
    ...(wmrNotifications ? [message(market, Type.WMRManualPush, 'activity')] : []),
    ...typesBySubject.flatMap(([subject, types]) =>
      types.map(type => message(market, type, subject, subject === 'activity' ? { executionId } : {})),
    ),
    ...pagesBySubject.map(([subject, landingPage]) => message(market, Type.ManualPush, subject, { landingPage })),
  ].map((each, place) => ({
    ...each,
    id: 10 + place,
    date: dayOf(1 + Math.floor(place * 0.6)),
    isUnread: place === 4 ? undefined : place % 5 === 0,
  }));
  // These three are dated today and so must stand before `older`, whose newest entry is from
  // yesterday.
  return [
    { ...message(market, Type.OrderDelivered, 'delivered'), id: 3 },
    { ...message(market, Type.NewPromotion, 'promotion'), id: 2 },
    { ...message(market, Type.ManualPush, 'rewards', { landingPage: 'Rewards Catalogue', isUnread: false }), id: 1 },
    ...older,
  ];
}

/**
 * The first user's first store gets every kind, the second user's first store a very long list and
 * their second store a short one that is all read. Stores of other users start without a list.
 */
export function createNotifications(market: Market, [first, second]: readonly User[]): Notifications {
  const reminder = message(market, Type.OrderReminder, 'reminder');
  // One entry a day going back from today. `reminders(104, 100, true)` has ids 100 to 203, the
  // oldest 103 days old. The wording is looked up once and shared by all of them.
  const reminders = (count: number, from: number, isUnread: boolean) =>
    Array.from({ length: count }, (_, place) => ({ ...reminder, id: from + place, date: dayOf(place), isUnread }));
  // The order of the second user's contacts decides which store is which, so reordering them swaps
  // the two lists.
  const [crowded, read] = second?.customer.contact ?? [];
  // A missing user or contact does not throw; its list lands under a fallback key. Where keys are
  // equal, the Map keeps the later list.
  return new Map([
    [first?.customer.contact[0]?.storeId ?? '', everyKind(market)],
    [crowded?.storeId ?? '', reminders(104, 100, true)],
    [read?.storeId ?? '', reminders(3, 300, false)],
  ]);
}

/** Puts a notification of today at the top of a store's list, unless the list has one with its id. */
export function addNotification({ notifications }: World, storeId: string, notification: NotificationData): void {
  // A store that was sent nothing yet starts from an empty list.
  const list = notifications.get(storeId) ?? [];
  // Ids may be numbers or texts, so they are compared as texts: 3 and "3" are the same. The entry
  // already there keeps its date and read mark.
  if (list.some(({ id }) => String(id) === String(notification.id))) return;
  // Today's date replaces the one passed in, which keeps the list newest first. A new array is
  // stored, so a list that someone read earlier does not change under them.
  notifications.set(storeId, [{ ...notification, date: dayOf(0) }, ...list]);
}

/** Tells a store what became of an order. */
export function notifyOfOrder(world: World, storeId: string, orderId: string | number, end: 'delivered' | 'cancelled') {
  // `end` serves three times: it chooses the type here, and below it is the subject of the wording
  // and the start of the id.
  const type = end === 'delivered' ? Type.OrderDelivered : Type.OrderCancellation;
  // The id is made from the outcome and the order, such as `delivered-17`, so telling the same
  // outcome twice adds nothing, while another outcome of that order gets its own entry.
  addNotification(world, storeId, { ...message(world.market, type, end), id: `${end}-${orderId}` });
}
