/*
 * Builds the list of content entries for one market and store, anew on each call. A base entry
 * carries id, tag, title and text, and the category and step helpers spread it and put their own
 * images on top. The market decides whether ordering entries are included, and the store decides
 * whether the recommendations are.
 */
import { clipOf, mediaOf } from '@sandbox/world/activities/media';
import { picture } from '@sandbox/world/content/picture';
import { byLocale, type Text } from '@sandbox/world/languages';
import { executionGuideOf } from '@sandbox/world/photoTasks/targets';

import { SellMoreType } from '@/config/constants/activities';
import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { SentContent } from '@/state/global/types';

import { hasChallenges } from './challenges';
import { challengeTexts, displayNames, tipTexts as says } from './texts';

/**
 * The place in this list becomes displayOrder, counted from 1, so moving a line moves that
 * section: MustHaves gets 1 and Recommendations 7.
 */
const spanishOrder = [
  SellMoreType.MustHaves,
  SellMoreType.FirstPositionChallenge,
  SellMoreType.Vistrel,
  SellMoreType.RacksAndCoolersTarget,
  SellMoreType.Availability,
  SellMoreType.StoreExecution,
  SellMoreType.Recommendations,
];

/** What the Sell more tab and its screens show of a store's content. */
export function sellMoreContentOf(market: Market, storeId: string): SentContent[] {
  // Without a drawing the images key is left out altogether, not set to undefined.
  const entry = (tag: string, id: string, title: Text, about: Text, drawing?: string): SentContent => ({
    id,
    tags: [tag],
    title: byLocale(market, title),
    content: byLocale(market, about),
    ...(drawing && { images: [{ id, image: picture(drawing) }] }),
  });
  const image = (id: string, drawing: string, text: Text) => ({
    id,
    image: picture(drawing),
    imageText: byLocale(market, text),
  });
  // The thumbnail comes first, then each drawing in displayNames whose key starts with the kind.
  // 'cooler' finds cooler-tall, cooler-double and cooler-counter, so a new key with that prefix
  // joins the category without a change here.
  const category = (id: string, name: Text, kind: 'rack' | 'cooler', thumbnail: string): SentContent => ({
    ...entry(ContentTag.DISPLAY_CATEGORIES, id, name, name),
    images: [
      image(`${kind}-thumbnail`, thumbnail, name),
      ...Object.entries(displayNames)
        .filter(([drawing]) => drawing.startsWith(kind))
        .map(([drawing, text]) => image(drawing, drawing, text)),
    ],
  });
  // The title serves as the entry's content too. The longer text goes with the image, as its
  // imageText.
  const step = (id: string, title: Text, about: Text, drawing: string): SentContent => ({
    ...entry(ContentTag.PERFECT_STORE_CAROUSEL, id, title, title),
    images: [image(id, drawing, about)],
  });
  const { RECOMMENDATIONS_TO_SELL_MORE: recommended, KEY_TIPS_LEARN_MORE: tip } = ContentTag;
  const recommendations = [
    entry(recommended, ContentTag.KEY_TIPS_ID, says.tips, says.tipsAbout, 'recommended-tips'),
    entry(recommended, ContentTag.RACKS_AND_COOLER, says.displays, says.displaysAbout, 'recommended-displays'),
  ];

  // Outside Spain no ordering entries are sent. A store without challenges loses only the two
  // recommendations; the guide, tips, categories and steps stay.
  return [
    ...(market === 'Spain' ? spanishOrder : []).map((id, place) => ({
      id,
      tags: [ContentTag.SELL_MORE_DISPLAY_ORDER],
      displayOrder: place + 1,
    })),
    ...(hasChallenges(storeId) ? recommendations : []),
    executionGuideOf(market),
    entry(tip, 'tip-pairs', says.pairs, says.pairsAbout, 'banner-film-night'),
    {
      ...entry(tip, 'tip-eye-level', says.eyeLevel, says.eyeLevelAbout),
      videos: [{ id: 'tip-eye-level', video: clipOf(market), metaData: { posterImage: picture('video-shelf-tips') } }],
    },
    {
      ...entry(tip, 'tip-checklist', says.checklist, says.checklistAbout),
      attachment: [
        { attachmentUrl: mediaOf(market, 'checklist.pdf?edition=2'), attachmentImage: picture('banner-summer-drinks') },
      ],
    },
    category('rack-displays', challengeTexts.racks, 'rack', 'rack-floor'),
    category(ContentTag.COOLERS_DISPLAY, challengeTexts.coolers, 'cooler', 'cooler-tall'),
    step('position-place', challengeTexts.firstPosition, challengeTexts.byTheDoor, 'rack-floor'),
    step('position-fill', says.eyeLevel, says.eyeLevelAbout, 'activity-shelf-photo'),
    step('position-visit', says.visit, says.visitAbout, 'points_earned_image'),
  ];
}
