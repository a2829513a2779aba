/*
 * Supplies the content entries for videos and surveys: those a store can earn points with, those
 * among the announcements, and the one for registration. Texts are spread over the market's
 * languages as an entry is built, while pictures and clips are named by slug. Only the earning
 * activities depend on the store, through its owner and its recorded progress.
 */
import { picture } from '@sandbox/world/content/picture';
import { byLocale, type Text } from '@sandbox/world/languages';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import type { World } from '@sandbox/world/world';

import { ActivitySlugTypes } from '@/config/constants/activities';
import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { SentContent } from '@/state/global/types';

import { clipOf, mediaOf } from './media';
import { progressOf } from './progress';
import { shelfTexts, surveyTexts } from './texts';

const { VideoActivity, SurveyActivity } = ActivitySlugTypes;

/** A video's slug also names its poster. */
export const earningActivities = [
  { slug: 'video-shelf-tips', tag: VideoActivity, points: 10, title: shelfTexts.title, about: shelfTexts.tip },
  { slug: 'video-new-drinks', tag: VideoActivity, points: 15, title: shelfTexts.drinks, about: shelfTexts.drinksAbout },
  { slug: 'survey-app', tag: SurveyActivity, points: 10, title: surveyTexts.app, about: surveyTexts.about },
  {
    slug: 'survey-deliveries',
    tag: SurveyActivity,
    points: 20,
    title: surveyTexts.deliveries,
    about: surveyTexts.about,
  },
];

/**
 * The store at place 1 of owner 202 has no activities, which gives the app an empty list to show.
 * All others share the same array, so callers must not change it.
 */
export function activitiesFor(storeId: string) {
  const { owner, place } = ownerAndPlace(storeId);
  return owner === 202 && place === 1 ? [] : earningActivities;
}

/**
 * The fields that activities and announcements have in common; callers spread it and add their
 * media.
 */
const entry = (market: Market, id: string, tags: string[], title: Text, about: Text): SentContent => ({
  id,
  tags,
  version_number: 1,
  title: byLocale(market, title),
  content: byLocale(market, about),
});

/**
 * The poster's name serves as the video's id too. Without a text, `videoText` is undefined and
 * disappears once the entry is turned into JSON.
 */
const videos = (market: Market, poster: string, text?: Text): SentContent['videos'] => [
  {
    id: poster,
    video: clipOf(market),
    videoText: text && byLocale(market, text),
    metaData: { posterImage: picture(poster) },
  },
];

/** A store's videos and surveys. */
export function activityContentOf(world: World, storeId: string): SentContent[] {
  // The tag decides the rest of an entry: a video gets a clip with its poster, a survey gets an
  // address such as "survey/survey-app". Whether it is completed is looked up by slug in the
  // store's progress, so renaming a slug would make finished activities look open again.
  const { market } = world;
  return activitiesFor(storeId).map(({ slug, tag, points, title, about }) => ({
    ...entry(market, slug, [tag === VideoActivity ? ContentTag.VIDEO : ContentTag.SURVEY], title, about),
    ...(tag === VideoActivity ? { videos: videos(market, slug, title) } : { url: mediaOf(market, `survey/${slug}`) }),
    points,
    activity: { activitySlug: slug, activityCompleted: progressOf(world, storeId).completed.has(slug) },
  }));
}

/** They stand last among the announcements. */
export const videoAnnouncements = (market: Market): SentContent[] => [
  {
    ...entry(market, 'drinks-video', [ContentTag.ANNOUNCEMENTS], shelfTexts.drinks, shelfTexts.drinksAbout),
    images: [{ id: 'drinks-video', image: picture('video-new-drinks') }],
    videos: videos(market, 'video-new-drinks'),
  },
  {
    ...entry(
      market,
      'shelf-choice',
      [ContentTag.ANNOUNCEMENTS, ContentTag.InteractiveVideo],
      shelfTexts.choose,
      shelfTexts.tip,
    ),
    images: [{ id: 'shelf-choice', image: picture('video-shelf-tips') }],
  },
];

/**
 * Has neither title nor text, and so is not built from `entry`.
 */
export const registrationVideo = (market: Market): SentContent => ({
  id: 'registration-video',
  tags: [ContentTag.REGISTRATIONVIDEO],
  version_number: 1,
  videos: videos(market, 'video-registration'),
});
