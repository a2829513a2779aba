/*
 * Builds the starting list of notifications for a market: an order that arrived, a new promotion
 * and a push about rewards. The texts are constants in nine languages, from which
 * `createNotifications` takes the market's own through `inOwnLanguage`, so the entries hold plain
 * strings. Dates are counted back from today, so the list is equally fresh whenever it is made.
 * Each call builds new objects, so a read mark set in one list does not show up in another.
 */
import dayjs from 'dayjs';

import type { Market } from '@/config/markets';
import type { NotificationData } from '@/state/notifications/types';

import { inOwnLanguage, type Text } from './languages';

/** The list that stores are sent. Read marks belong to it. */
export type Notifications = NotificationData[];

/**
 * `Text` requires all nine languages, so leaving one out fails the type check. No `pt_BR` or
 * `es_ES` wording is given here, so Brazil reads `pt` and Spain reads `es`.
 */
const delivered: Record<'title' | 'description', Text> = {
  title: {
    en: 'Your order has arrived',
    es: 'Tu pedido ha llegado',
    pl: 'Twoje zamówienie dotarło',
    pt: 'O seu pedido chegou',
    ro: 'Comanda ta a ajuns',
    ru: 'Ваш заказ доставлен',
    th: 'คำสั่งซื้อของคุณมาถึงแล้ว',
    tr: 'Siparişiniz geldi',
    zh: '您的订单已送达',
  },
  description: {
    en: 'Check the delivery and see your new points.',
    es: 'Revisa la entrega y mira tus nuevos puntos.',
    pl: 'Sprawdź dostawę i zobacz nowe punkty.',
    pt: 'Confira a entrega e veja os seus novos pontos.',
    ro: 'Verifică livrarea și vezi punctele noi.',
    ru: 'Проверьте доставку и посмотрите новые баллы.',
    th: 'ตรวจสอบสินค้าและดูคะแนนใหม่ของคุณ',
    tr: 'Teslimatı kontrol edin ve yeni puanlarınızı görün.',
    zh: '请查收货物并查看新获得的积分。',
  },
};

const promotion: typeof delivered = {
  title: {
    en: 'New promotion',
    es: 'Nueva promoción',
    pl: 'Nowa promocja',
    pt: 'Nova promoção',
    ro: 'Promoție nouă',
    ru: 'Новая акция',
    th: 'โปรโมชันใหม่',
    tr: 'Yeni kampanya',
    zh: '全新促销',
  },
  description: {
    en: 'Buy more of your favourites and pay less.',
    es: 'Compra más de tus favoritos y paga menos.',
    pl: 'Kup więcej ulubionych produktów i zapłać mniej.',
    pt: 'Compre mais dos seus favoritos e pague menos.',
    ro: 'Cumpără mai multe produse preferate și plătește mai puțin.',
    ru: 'Покупайте больше любимых товаров и платите меньше.',
    th: 'ซื้อสินค้าโปรดมากขึ้น จ่ายน้อยลง',
    tr: 'Sevdiğiniz ürünlerden daha çok alın, daha az ödeyin.',
    zh: '多买心仪商品，少花钱。',
  },
};

const rewards: typeof delivered = {
  title: {
    en: 'New rewards are here',
    es: 'Ya llegaron nuevas recompensas',
    pl: 'Są już nowe nagrody',
    pt: 'Chegaram novas recompensas',
    ro: 'Au sosit recompense noi',
    ru: 'Появились новые награды',
    th: 'มีของรางวัลใหม่แล้ว',
    tr: 'Yeni ödüller geldi',
    zh: '新奖励已上线',
  },
  description: {
    en: 'Look what you can get for your points.',
    es: 'Mira lo que puedes conseguir con tus puntos.',
    pl: 'Zobacz, co możesz dostać za punkty.',
    pt: 'Veja o que pode obter com os seus pontos.',
    ro: 'Vezi ce poți obține cu punctele tale.',
    ru: 'Посмотрите, что можно получить за баллы.',
    th: 'ดูว่าคะแนนของคุณแลกอะไรได้บ้าง',
    tr: 'Puanlarınızla neler alabileceğinize bakın.',
    zh: '看看您的积分能换什么。',
  },
};

export function createNotifications(market: Market): Notifications {
  // Fills in what the entries share; the caller changes the rest by spreading the result. The date
  // is a calendar day without a time: 4 days ago, asked on the 10th, gives the 6th.
  const notification = (id: number, daysAgo: number, type: string, texts: typeof delivered): NotificationData => ({
    id,
    type,
    title: inOwnLanguage(market, texts.title),
    subTitle: '',
    description: inOwnLanguage(market, texts.description),
    imageURL: '',
    landingPage: '',
    isUnread: true,
    date: dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD'),
  });
  // Newest first, with falling ids. In the last entry the landing page and the read mark must
  // follow the spread, or the defaults would win.
  return [
    notification(3, 0, 'Order Delivered', delivered),
    notification(2, 0, 'New Promotion', promotion),
    { ...notification(1, 4, 'Manual Push', rewards), landingPage: 'Rewards Catalogue', isUnread: false },
  ];
}
