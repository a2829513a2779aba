/*
 * Builds the content items of one market, in a list for everyone and a list that is added for
 * stores. The wordings are kept as constants in nine languages, and createContent has byLocale
 * turn them into texts per locale of the market. Its inner item function makes the common shape,
 * to which each entry then adds its images and, for stores, its place in the order.
 */
import { AppImagesId } from '@/config/constants/images';
import { Banner_LANDING_PAGE } from '@/config/landingPages';
import type { Market } from '@/config/markets';
import type { ContentItem } from '@/state/global/types';

import { byLocale, type Text } from './languages';
import { picture } from './picture';
import { storefront, welcomeContent } from './welcome/welcome';

/**
 * The lists are kept apart because the second adds to the first and does not replace it: an entry
 * in both would be there twice for a store.
 */
export interface Content {
  /** What everyone sees. */
  everyone: ContentItem[];
  /** What is added for a store. */
  stores: ContentItem[];
}

/**
 * Checking with satisfies keeps title and content as known properties; annotated as a Record, the
 * object could not be passed to item, which requires both.
 */
const help = {
  title: {
    en: 'How can we help?',
    es: '¿Cómo podemos ayudarte?',
    pl: 'Jak możemy pomóc?',
    pt: 'Como podemos ajudar?',
    ro: 'Cum te putem ajuta?',
    ru: 'Чем мы можем помочь?',
    th: 'ให้เราช่วยอะไรได้บ้าง',
    tr: 'Nasıl yardımcı olabiliriz?',
    zh: '我们能帮您什么？',
  },
  content: {
    en: 'Find answers about orders, deliveries and points below.',
    es: 'Encuentra abajo respuestas sobre pedidos, entregas y puntos.',
    pl: 'Poniżej znajdziesz odpowiedzi o zamówieniach, dostawach i punktach.',
    pt: 'Encontre abaixo respostas sobre pedidos, entregas e pontos.',
    ro: 'Găsești mai jos răspunsuri despre comenzi, livrări și puncte.',
    ru: 'Ниже вы найдёте ответы о заказах, доставке и баллах.',
    th: 'ดูคำตอบเรื่องคำสั่งซื้อ การจัดส่ง และคะแนนได้ด้านล่าง',
    tr: 'Siparişler, teslimatlar ve puanlar hakkındaki yanıtları aşağıda bulabilirsiniz.',
    zh: '您可以在下方找到有关订单、配送和积分的解答。',
  },
} satisfies Record<string, Text>;

const newProducts = {
  title: {
    en: 'New on the shelf',
    es: 'Novedades en el estante',
    pl: 'Nowości na półce',
    pt: 'Novidades na prateleira',
    ro: 'Noutăți la raft',
    ru: 'Новинки на полке',
    th: 'สินค้าใหม่บนชั้น',
    tr: 'Raftaki yenilikler',
    zh: '货架新品',
  },
  content: {
    en: 'Order the new snacks and drinks for your store today.',
    es: 'Pide hoy los nuevos snacks y bebidas para tu tienda.',
    pl: 'Zamów dziś nowe przekąski i napoje do swojego sklepu.',
    pt: 'Peça hoje os novos snacks e bebidas para a sua loja.',
    ro: 'Comandă azi noile gustări și băuturi pentru magazinul tău.',
    ru: 'Закажите новые снеки и напитки для своего магазина уже сегодня.',
    th: 'สั่งขนมและเครื่องดื่มใหม่เข้าร้านของคุณได้วันนี้',
    tr: 'Mağazanız için yeni atıştırmalık ve içecekleri bugün sipariş edin.',
    zh: '今天就为您的店铺订购新的零食和饮料。',
  },
} satisfies Record<string, Text>;

/**
 * Becomes the clickable banner below, whose landing page is the points breakdown that the text
 * invites the reader to see.
 */
const morePoints = {
  title: {
    en: 'Every order earns points',
    es: 'Cada pedido suma puntos',
    pl: 'Każde zamówienie to punkty',
    pt: 'Cada pedido vale pontos',
    ro: 'Fiecare comandă aduce puncte',
    ru: 'Баллы за каждый заказ',
    th: 'ทุกคำสั่งซื้อได้คะแนน',
    tr: 'Her sipariş puan kazandırır',
    zh: '每笔订单都能赚积分',
  },
  content: {
    en: 'See where your points came from.',
    es: 'Mira de dónde vienen tus puntos.',
    pl: 'Zobacz, skąd masz swoje punkty.',
    pt: 'Veja de onde vieram os seus pontos.',
    ro: 'Vezi de unde vin punctele tale.',
    ru: 'Посмотрите, за что начислены ваши баллы.',
    th: 'ดูว่าคะแนนของคุณมาจากไหน',
    tr: 'Puanlarınızın nereden geldiğini görün.',
    zh: '查看您的积分来源。',
  },
} satisfies Record<string, Text>;

export function createContent(market: Market): Content {
  // Leaves out images and displayOrder, so callers spread the result and add what they need.
  const item = (id: string, tag: string, { title, content }: { title: Text; content: Text }): ContentItem => {
    // Makes the same text once more as markup, per locale: "See where your points came from."
    // becomes a paragraph element around those words. The text goes in unescaped, so wordings must
    // stay free of characters that markup would read as its own.
    const paragraph = Object.entries(byLocale(market, content)).map(([locale, text]) => [locale, `<p>${text}</p>`]);
    return {
      id,
      tags: [tag],
      title: byLocale(market, title),
      content: byLocale(market, content),
      contentWithTags: Object.fromEntries(paragraph),
      version_number: 1,
    };
  };
  // Goes through all values of AppImagesId, so a newly added id gets the cart picture without a
  // change here. The welcome image alone has its own.
  const images = Object.values(AppImagesId).map(id => ({
    id,
    image: id === AppImagesId.WelcomeImage ? storefront : picture('🛒', '#e6eefb'),
  }));

  // The displayOrder puts the new products before the points banner.
  return {
    everyone: [
      { id: 'app-images', tags: ['AppImages'], version_number: 1, images },
      ...welcomeContent(market),
      { ...item('help', 'help', help), images: [{ id: 'help', image: picture('💬', '#f2f8fd') }] },
    ],
    stores: [
      {
        ...item('new-products', 'Announcements', newProducts),
        displayOrder: 1,
        images: [{ id: 'new-products', image: picture('🥨', '#fffced') }],
      },
      {
        ...item('more-points', 'Clickable Banners', morePoints),
        displayOrder: 2,
        landingPage: Banner_LANDING_PAGE.AccountPointsBreakdownPage,
        images: [{ id: 'more-points', image: picture('⭐', '#f7f2fd') }],
      },
    ],
  };
}
