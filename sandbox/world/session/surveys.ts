/*
 * Builds the welcome survey for a market from one question and a fixed list of answers. The
 * wording is kept here in all languages and goes through byLocale when the survey is created.
 */
import { byLocale, type Text } from '@sandbox/world/languages';

import type { Market } from '@/config/markets';
import type { WelcomeSurvey } from '@/features/session/account/surveys';

/**
 * Typed as Text, like the answers, so both are converted in the same way.
 */
const question: Text = {
  en: 'How did you hear of us?',
  es: '¿Cómo nos conociste?',
  pl: 'Skąd o nas wiesz?',
  pt: 'Como nos conheceu?',
  ro: 'Cum ai aflat de noi?',
  ru: 'Как вы о нас узнали?',
  th: 'คุณรู้จักเราได้อย่างไร',
  tr: 'Bizi nereden duydunuz?',
  zh: '您是如何知道我们的？',
};

/**
 * The survey offers the answers in this order, because map keeps it.
 */
const answers: Text[] = [
  {
    en: 'From my sales representative',
    es: 'Por mi representante de ventas',
    pl: 'Od przedstawiciela handlowego',
    pt: 'Pelo meu vendedor',
    ro: 'De la agentul de vânzări',
    ru: 'От торгового представителя',
    th: 'จากพนักงานขาย',
    tr: 'Satış temsilcimden',
    zh: '从销售代表那里',
  },
  {
    en: 'From another shop',
    es: 'Por otra tienda',
    pl: 'Od innego sklepu',
    pt: 'Por outra loja',
    ro: 'De la alt magazin',
    ru: 'От другого магазина',
    th: 'จากร้านอื่น',
    tr: 'Başka bir mağazadan',
    zh: '从其他店铺',
  },
  {
    en: 'From an advert',
    es: 'Por un anuncio',
    pl: 'Z reklamy',
    pt: 'Por um anúncio',
    ro: 'Dintr-o reclamă',
    ru: 'Из рекламы',
    th: 'จากโฆษณา',
    tr: 'Bir reklamdan',
    zh: '从广告中',
  },
  {
    en: 'In another way',
    es: 'De otra manera',
    pl: 'W inny sposób',
    pt: 'De outra forma',
    ro: 'În alt mod',
    ru: 'Другим способом',
    th: 'ทางอื่น',
    tr: 'Başka bir yolla',
    zh: '其他途径',
  },
];

/**
 * Each call returns new objects, so changing one survey leaves the others and the texts above as
 * they were. The title is a fixed word and is not translated.
 */
export const createSurveys = (market: Market): WelcomeSurvey[] => [
  {
    title: 'welcome',
    question: byLocale(market, question),
    answer: answers.map(answer => byLocale(market, answer)),
  },
];
