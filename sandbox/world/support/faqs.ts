/*
 * Builds the support questions that the app shows, grouped by category, for one market. Texts come
 * from the shared tables in faqTexts and pass through the small builders inside createFaqs, which
 * pick the market's languages and turn a bracketed part of an answer into a link. Each category
 * carries tags for the kinds of store it is meant for and a display order of its own.
 */
import { picture } from '@sandbox/world/content/picture';
import { byLocale, type Text, written } from '@sandbox/world/languages';
import { neighbourhoods } from '@sandbox/world/stores/neighbourhoods';

import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { FaqCategory, FaqQuestion, FaqSection } from '@/features/support/types';

import { questions, titles } from './faqTexts';

const inApp = (path: string) => `dalveroconsumer://app/${path}`;

/**
 * Skips the builders, so in every market it has an English text and nothing else.
 */
const inEnglishOnly = {
  question: { en: 'Can I order for a Sunday?' },
  answer: { en: '<p>Only where your route is driven on Sundays.</p>' },
};

/** Out of order, as the editors made them. */
export function createFaqs(market: Market): FaqCategory[] {
  // The first bracketed stretch of the answer becomes the link text: with the link L, "See [your
  // data]" turns into "See" followed by an anchor to L around "your data". An answer without
  // brackets needs no link and stays as it is.
  const asked = ({ question, answer }: Record<'question' | 'answer', Text>, link = ''): FaqQuestion => ({
    question: byLocale(market, question),
    answer: written(market, say => `<p>${say(answer).replace(/\[(.+)]/, `<a href="${link}">$1</a>`)}</p>`),
  });
  const untitled = (...faqs: FaqQuestion[]): FaqSection => ({ title: {}, faqs });
  const titled = (title: Text, ...faqs: FaqQuestion[]): FaqSection => ({ title: byLocale(market, title), faqs });
  // The number, not the place in the array, tells the order: 'account' is built first but has 6.
  const category = (id: keyof typeof titles, displayOrder: number, stores: string[], ...section: FaqSection[]) => ({
    id,
    tags: ['mobile', ...stores],
    displayOrder,
    title: byLocale(market, titles[id]),
    section,
  });
  // Spaces become hyphens to keep the path in one piece: "800 123" would end as "Number/800-123".
  const helpline = inApp(`Number/${neighbourhoods[market].helpline.replaceAll(' ', '-')}`);

  return [
    category(
      'account',
      6,
      ['CE', 'DO', 'CEDO'],
      titled(titles.privacy, asked(questions.data, inApp(`HtmlContent/${ContentTag.GDPR}`))),
      titled(titles.about, asked(questions.maker, 'https://www.dalvero.example')),
    ),
    category('orders', 1, ['DO', 'CEDO'], untitled(asked(questions.changeOrder, helpline), inEnglishOnly)),
    {
      ...category(
        'points',
        2,
        ['CE', 'CEDO'],
        untitled(asked(questions.whenPoints), asked(questions.pointsHistory, inApp('PointsBreakdown'))),
      ),
      image: picture('points_earned_image'),
    },
    category('club', 3, ['CE'], untitled(asked(questions.spend, inApp('RewardsCatalogue')))),
    category('invoices', 4, ['DO'], untitled(asked(questions.invoice))),
    category('earning', 5, ['CEDO'], untitled(asked(questions.target, inApp('Target')))),
  ];
}
