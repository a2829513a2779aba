/*
 * Turns a fixed list of introduction slides into content entries for one market.
 * `onboardingContent` maps the list anew on each call: title and excerpt are split by
 * `inLanguages` and then go through `byLocale`, while the body goes through `written`, whose
 * callback works on the text that `say` returns. One body thus fills two fields, `content` without
 * its bold tags and `contentWithTags` with them, inside a paragraph. The placeholder `{points}` is
 * not filled in by the code here, which hands it on within the text.
 */
import { byLocale, inLanguages, written } from '@sandbox/world/languages';

import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { SentContent } from '@/state/global/types';

import { picture } from './picture';

/**
 * Shared by several slides, so a change here reaches each of them. The mapping spreads it into a
 * new array: the tags of `welcome` become the onboarding tag, CE, DO and CEDO, and this list
 * itself stays as it is.
 */
const allStores = ['CE', 'DO', 'CEDO'];

/**
 * Each text packs nine languages, parted by a vertical bar: English, Spanish, Polish, Portuguese,
 * Romanian, Russian, Thai, Turkish, Chinese. No language is named, so position alone tells them
 * apart, and a bar within a sentence would shift those after it. The entries come out in the order
 * written, 3, 4, 1, 2; by `displayOrder` they read welcome, orders, points, help. Without an
 * `image` a slide gets an empty `images` list, and without an `excerpt` it gets undefined. Only
 * plain bold tags are stripped from `content`; other markup in a body would remain there.
 */
const slides = [
  {
    id: 'points',
    displayOrder: 3,
    tags: [...allStores, ContentTag.REWARDS],
    image: 'points_earned_image',
    title:
      '{points} points to start with|{points} puntos para empezar|{points} punktów na start|{points} pontos para começar|{points} de puncte la început|{points} баллов для начала|เริ่มต้นด้วย {points} คะแนน|Başlangıç için {points} puan|开局即得 {points} 积分',
    body: 'Your <b>{points} points</b> are waiting. Swap them for rewards.|Tus <b>{points} puntos</b> te esperan. Cámbialos por premios.|Twoje <b>{points} punktów</b> już czeka. Wymień je na nagrody.|Os seus <b>{points} pontos</b> estão à espera. Troque-os por presentes.|Cele <b>{points} de puncte</b> te așteaptă. Schimbă-le pe recompense.|Ваши <b>{points} баллов</b> уже ждут. Обменяйте их на награды.|<b>{points} คะแนน</b> รอคุณอยู่ นำไปแลกรางวัลได้เลย|<b>{points} puanınız</b> sizi bekliyor. Ödüllerle değiştirin.|您的 <b>{points} 积分</b>已到账，可用于兑换奖励。',
  },
  {
    id: 'help',
    displayOrder: 4,
    tags: allStores,
    title:
      'We are here for you|Estamos para ayudarte|Jesteśmy do dyspozycji|Estamos aqui para ajudar|Suntem aici pentru tine|Мы всегда рядом|เราพร้อมช่วยเหลือคุณ|Her zaman yanınızdayız|我们随时为您服务',
    body: 'You find answers and our helpline in your account.|En tu cuenta encuentras respuestas y nuestra línea de ayuda.|Odpowiedzi i numer infolinii znajdziesz na swoim koncie.|Na sua conta encontra respostas e a nossa linha de apoio.|În contul tău găsești răspunsuri și linia noastră de asistență.|Ответы и телефон поддержки — в вашем аккаунте.|ดูคำตอบและเบอร์สายด่วนได้ในบัญชีของคุณ|Yanıtları ve destek hattımızı hesabınızda bulabilirsiniz.|您可以在账户中找到解答和服务热线。',
  },
  {
    id: 'welcome',
    displayOrder: 1,
    tags: allStores,
    image: 'welcome_image',
    title:
      'Welcome!|¡Te damos la bienvenida!|Witamy!|Boas-vindas!|Bine ai venit!|Добро пожаловать!|ยินดีต้อนรับ!|Hoş geldiniz!|欢迎！',
    body: 'Everything your store needs, in one place.|Todo lo que tu tienda necesita, en un solo lugar.|Wszystko, czego potrzebuje Twój sklep, w jednym miejscu.|Tudo o que a sua loja precisa, num só lugar.|Tot ce îi trebuie magazinului tău, într-un singur loc.|Всё для вашего магазина в одном месте.|ทุกอย่างที่ร้านของคุณต้องการ รวมไว้ในที่เดียว|Mağazanızın ihtiyacı olan her şey tek bir yerde.|门店所需，尽在一处。',
  },
  {
    id: 'orders',
    displayOrder: 2,
    tags: ['DO', 'CEDO'],
    image: 'order_confirm_image',
    title:
      'Order at any time|Pide a cualquier hora|Zamawiaj o każdej porze|Peça a qualquer hora|Comandă la orice oră|Заказывайте в любое время|สั่งได้ทุกเวลา|Dilediğiniz saatte sipariş verin|随时下单',
    excerpt:
      'New promotions every week|Nuevas promociones cada semana|Co tydzień nowe promocje|Novas promoções todas as semanas|Promoții noi în fiecare săptămână|Новые акции каждую неделю|โปรโมชันใหม่ทุกสัปดาห์|Her hafta yeni kampanyalar|每周都有新促销',
    body: 'Fill your basket, and we bring it to your door.|Llena tu carrito y te lo llevamos a la puerta.|Napełnij koszyk, a my przywieziemy zamówienie.|Encha o carrinho e nós entregamos na sua loja.|Umple coșul, iar noi ți-l aducem la ușă.|Наполните корзину, а мы привезём заказ.|เลือกสินค้าใส่ตะกร้า แล้วเราจะส่งถึงร้าน|Sepetinizi doldurun, kapınıza getirelim.|装满购物车，我们送货上门。',
  },
];

/** What a new user is shown. As in the content service, the order is in `displayOrder` alone. */
export const onboardingContent = (market: Market): SentContent[] =>
  slides.map(({ id, displayOrder, tags, image, title, excerpt, body }) => ({
    id: `onboarding-${id}`,
    displayOrder,
    tags: [ContentTag.OnBoarding, ...tags],
    version_number: 1,
    title: byLocale(market, inLanguages(title)),
    excerpt: excerpt ? byLocale(market, inLanguages(excerpt)) : undefined,
    content: written(market, say => say(inLanguages(body)).replace(/<\/?b>/g, '')),
    contentWithTags: written(market, say => `<p>${say(inLanguages(body))}</p>`),
    images: image ? [{ id, image: picture(image) }] : [],
  }));
