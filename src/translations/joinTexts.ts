import { joinOnDemand } from '@/utils/onDemand';

/** Two records of texts as one. Spreading them would look up every text of the app. */
export const joinTexts = <First extends object, Second extends object>(first: First, second: Second): First & Second =>
  joinOnDemand([() => first, () => second]);
