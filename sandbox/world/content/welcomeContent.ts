/*
 * Supplies two content entries for the landing page, one with the reasons to join and one with
 * brand pictures. Both carry what they show in `images` and have no title or content of their own.
 * For the reasons, `byLocale` takes the texts for the market, and each line is wrapped as a
 * paragraph under its locale in `imageText`. The brands need no text, so the market makes no
 * difference to them.
 */
import { byLocale, type Text } from '@sandbox/world/languages';

import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { SentContent } from '@/state/global/types';

import { picture } from './picture';

/**
 * Each name serves twice, as the id of the image and, after `brand-`, as the name of its file. A
 * new brand therefore needs a drawing under that name. The pictures are sent in this order.
 */
const brands = ['kravelo', 'colbriza', 'dolbetta', 'orchavel', 'torvaz', 'brumala', 'nozarel', 'voltaru'];

/**
 * Texts here are keyed by language, so unlike the packed strings of the other content they skip
 * `inLanguages` and go straight to `byLocale`. The image addresses are worked out once, when the
 * module loads; they are the same for all markets.
 */
const reasons: { id: string; image: string; text: Text }[] = [
  {
    id: 'order',
    image: picture('order_confirm_image'),
    text: {
      en: 'Order snacks and drinks at any time, and know when they arrive.',
      es: 'Pide snacks y bebidas a cualquier hora y entérate de cuándo llegan.',
      pl: 'Zamawiaj przekąski i napoje o każdej porze i sprawdzaj, kiedy dotrą.',
      pt: 'Peça snacks e bebidas a qualquer hora e saiba quando chegam.',
      ro: 'Comandă gustări și băuturi la orice oră și află când ajung.',
      ru: 'Заказывайте снеки и напитки в любое время и следите за доставкой.',
      th: 'สั่งขนมและเครื่องดื่มได้ทุกเวลา พร้อมดูวันที่ของจะมาถึง',
      tr: 'Atıştırmalık ve içecekleri dilediğiniz saatte sipariş edin, ne zaman geleceğini bilin.',
      zh: '随时订购零食和饮料，并了解送达时间。',
    },
  },
  {
    id: 'points',
    image: picture('points_earned_image'),
    text: {
      en: 'Collect points with every order and every target you reach.',
      es: 'Suma puntos con cada pedido y con cada objetivo que alcances.',
      pl: 'Zbieraj punkty za każde zamówienie i każdy osiągnięty cel.',
      pt: 'Junte pontos com cada pedido e cada meta que alcançar.',
      ro: 'Adună puncte cu fiecare comandă și fiecare obiectiv atins.',
      ru: 'Копите баллы за каждый заказ и каждую достигнутую цель.',
      th: 'สะสมคะแนนจากทุกคำสั่งซื้อและทุกเป้าหมายที่คุณทำได้',
      tr: 'Her siparişte ve ulaştığınız her hedefte puan toplayın.',
      zh: '每笔订单、每个达成的目标都能累积积分。',
    },
  },
  {
    id: 'rewards',
    image: picture('redeem_rewards_image'),
    text: {
      en: 'Swap your points for products, vouchers and gifts.',
      es: 'Cambia tus puntos por productos, vales y regalos.',
      pl: 'Wymieniaj punkty na produkty, bony i prezenty.',
      pt: 'Troque os seus pontos por produtos, vales e presentes.',
      ro: 'Schimbă punctele pe produse, vouchere și cadouri.',
      ru: 'Обменивайте баллы на товары, сертификаты и подарки.',
      th: 'แลกคะแนนเป็นสินค้า บัตรกำนัล และของขวัญ',
      tr: 'Puanlarınızı ürünler, çekler ve hediyelerle değiştirin.',
      zh: '用积分兑换商品、代金券和礼品。',
    },
  },
];

/** What the landing page tells those who are not signed in. */
export const welcomeContent = (market: Market): SentContent[] => [
  {
    id: 'welcome-sections',
    tags: [ContentTag.SYSTEMINFOSECTION],
    version_number: 1,
    images: reasons.map(({ id, image, text }) => {
      // As the editor of the content service writes it.
      const markup = Object.entries(byLocale(market, text)).map(([locale, line]) => [locale, `\n<p>${line}</p>`]);
      // The pairs become an object again under the keys that `byLocale` gave, so wrapping the
      // lines neither adds nor drops a locale.
      return { id, image, imageText: Object.fromEntries(markup) };
    }),
  },
  {
    id: 'welcome-brands',
    tags: [ContentTag.BRANDIMAGES],
    version_number: 1,
    images: brands.map(id => ({ id, image: picture(`brand-${id}`) })),
  },
];
