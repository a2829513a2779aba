import type { Market } from '@/config/markets';

/** A page or file of `backends/media`. An answer that holds it goes through `answerWithPictures`. */
export const mediaOf = (market: Market, name: string): string => `/${market}/media/${name}`;

/** The one video that there is. */
export const clipOf = (market: Market): string => mediaOf(market, 'clip.mp4');
