/*
 * Gathers all content of one market into a list for everyone and a list added for stores. Most
 * entries come from the neighbouring modules, each called with the market; the help entry, the app
 * images and the suggested order are made here. The wordings pass through byLocale, which gives a
 * text for each locale of the market.
 */
import { registrationVideo, videoAnnouncements } from '@sandbox/world/activities/content';
import { byLocale, inLanguages, type Text } from '@sandbox/world/languages';
import { beneficiaryIdTypes } from '@sandbox/world/rewards/delivery';

import { AppImagesId } from '@/config/constants/images';
import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { SentContent } from '@/state/global/types';

import { homeContent } from './homeContent';
import { legalDocuments } from './legalDocuments';
import { onboardingContent } from './onboardingContent';
import { picture } from './picture';
import { registrationContent } from './registrationContent';
import { welcomeContent } from './welcomeContent';

export interface Content {
  /** What everyone sees. */
  everyone: SentContent[];
  /** What is added for a store. */
  stores: SentContent[];
}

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

/**
 * Shown with the picture of the help entry, as its imageText, and not part of the title or content
 * above.
 */
const helpPicture = inLanguages(
  'Prefer to talk to us?|¿Prefieres hablar con nosotros?|Wolisz z nami porozmawiać?|Prefere falar com alguém?|Preferi să vorbești cu noi?|Хотите поговорить с нами?|อยากคุยกับเราไหม|Bizimle konuşmak ister misiniz?|想直接与我们沟通？',
);

/** Romania does not offer the suggested order. Mexico's has no picture, and so no banner beside its express card. */
function suggestedOrderContent(market: Market): SentContent[] {
  // Without a name the images are an empty list, not a missing field. Without a displayOrder that
  // field is undefined.
  const entry = (id: string, name?: string, displayOrder?: number) => ({
    id,
    tags: [ContentTag.SUGGESTED_ORDER],
    version_number: 1,
    displayOrder,
    images: name ? [{ id, image: picture(name) }] : [],
  });
  if (market === 'Romania') return [];
  // Matches this one market exactly: MexicoWholesaler goes on to the last case and does get a
  // picture.
  if (market === 'Mexico') return [entry('suggested-order')];
  // Turkey splits the suggestion into snacks and drinks. Both entries carry the same tag, so only
  // the id tells them apart, and the drinks have displayOrder 2.
  return market === 'Turkey'
    ? [entry('suggested-order', 'express-snacks'), entry('suggested-beverages', 'express-drinks', 2)]
    : [entry('suggested-order', 'express-order')];
}

export function createContent(market: Market): Content {
  // Gives the text twice, plain in content and as a paragraph in contentWithTags, both with the
  // same locales as keys.
  const item = (id: string, tag: string, { title, content }: { title: Text; content: Text }): SentContent => {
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
  // The id doubles as the name of the picture, so each value of AppImagesId needs a picture of
  // that name.
  const images = Object.values(AppImagesId).map(id => ({ id, image: picture(id) }));

  // Functions that return a list are spread, while registrationVideo gives a single entry. For
  // Romania the suggested order is an empty list, so its spread adds nothing.
  return {
    everyone: [
      { id: 'app-images', tags: ['AppImages'], version_number: 1, images },
      {
        id: ContentTag.REDEEMED_PRODUCT_AVAILABLE_ID,
        version_number: 1,
        images: [{ id: 'gift', image: picture('reward-gift-box') }],
      },
      ...welcomeContent(market),
      registrationVideo(market),
      ...onboardingContent(market),
      ...legalDocuments(market),
      ...registrationContent(market),
      ...beneficiaryIdTypes(market),
      {
        ...item('help', 'help', help),
        images: [{ id: 'help', image: picture('help_center_image'), imageText: byLocale(market, helpPicture) }],
      },
    ],
    stores: [...homeContent(market), ...videoAnnouncements(market), ...suggestedOrderContent(market)],
  };
}
