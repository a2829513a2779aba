import { byLocale, type Text } from '@sandbox/world/languages';

import type { Market } from '@/config/markets';

type ByLocale = Record<string, string>;

/** Questions and answers about one subject. */
export interface FaqCategory {
  id: string;
  /** Where it is shown, and the kinds of store that it is for. */
  tags: string[];
  displayOrder: number;
  title: ByLocale;
  section: { title: ByLocale; faqs: { question: ByLocale; answer: ByLocale }[] }[];
}

const orders: Record<'title' | 'question' | 'answer', Text> = {
  title: {
    en: 'Orders and deliveries',
    es: 'Pedidos y entregas',
    pl: 'Zamówienia i dostawy',
    pt: 'Pedidos e entregas',
    ro: 'Comenzi și livrări',
    ru: 'Заказы и доставка',
    th: 'คำสั่งซื้อและการจัดส่ง',
    tr: 'Siparişler ve teslimatlar',
    zh: '订单与配送',
  },
  question: {
    en: 'Can I change an order?',
    es: '¿Puedo cambiar un pedido?',
    pl: 'Czy mogę zmienić zamówienie?',
    pt: 'Posso alterar um pedido?',
    ro: 'Pot modifica o comandă?',
    ru: 'Можно ли изменить заказ?',
    th: 'แก้ไขคำสั่งซื้อได้ไหม',
    tr: 'Siparişimi değiştirebilir miyim?',
    zh: '我可以修改订单吗？',
  },
  answer: {
    en: 'Yes, until it is being prepared. Call us and we will change it for you.',
    es: 'Sí, hasta que se empiece a preparar. Llámanos y lo cambiamos por ti.',
    pl: 'Tak, dopóki nie zaczniemy go przygotowywać. Zadzwoń, a zmienimy je za Ciebie.',
    pt: 'Sim, até começar a ser preparado. Ligue para nós e fazemos a alteração.',
    ro: 'Da, până când începem să o pregătim. Sună-ne și o modificăm noi.',
    ru: 'Да, пока мы не начали его собирать. Позвоните нам, и мы всё изменим.',
    th: 'ได้ จนกว่าจะเริ่มจัดเตรียมสินค้า โทรหาเราแล้วเราจะแก้ไขให้',
    tr: 'Evet, hazırlanmaya başlanana kadar. Bizi arayın, sizin için değiştirelim.',
    zh: '可以，只要尚未开始备货。请致电我们，我们会为您修改。',
  },
};

const points: typeof orders = {
  title: {
    en: 'Points',
    es: 'Puntos',
    pl: 'Punkty',
    pt: 'Pontos',
    ro: 'Puncte',
    ru: 'Баллы',
    th: 'คะแนน',
    tr: 'Puanlar',
    zh: '积分',
  },
  question: {
    en: 'When do I get my points?',
    es: '¿Cuándo recibo mis puntos?',
    pl: 'Kiedy dostanę punkty?',
    pt: 'Quando recebo os meus pontos?',
    ro: 'Când primesc punctele?',
    ru: 'Когда начислят баллы?',
    th: 'จะได้รับคะแนนเมื่อไร',
    tr: 'Puanlarımı ne zaman alırım?',
    zh: '我什么时候能获得积分？',
  },
  answer: {
    en: 'As soon as your order has been delivered.',
    es: 'En cuanto se haya entregado tu pedido.',
    pl: 'Gdy tylko zamówienie zostanie dostarczone.',
    pt: 'Assim que o seu pedido for entregue.',
    ro: 'Imediat ce comanda a fost livrată.',
    ru: 'Сразу после доставки заказа.',
    th: 'ทันทีที่คำสั่งซื้อของคุณจัดส่งเรียบร้อยแล้ว',
    tr: 'Siparişiniz teslim edilir edilmez.',
    zh: '订单送达后即可获得。',
  },
};

export function createFaqs(market: Market): FaqCategory[] {
  const category = (id: string, displayOrder: number, stores: string[], texts: typeof orders): FaqCategory => ({
    id,
    tags: ['mobile', ...stores],
    displayOrder,
    title: byLocale(market, texts.title),
    section: [
      {
        title: {},
        faqs: [
          {
            question: byLocale(market, texts.question),
            answer: Object.fromEntries(
              Object.entries(byLocale(market, texts.answer)).map(([locale, text]) => [locale, `<p>${text}</p>`]),
            ),
          },
        ],
      },
    ],
  });
  return [category('orders', 1, ['DO', 'CEDO'], orders), category('points', 2, ['CE', 'CEDO'], points)];
}
