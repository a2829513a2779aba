/** Where the card in front rests. A row has no gap at its ends, unless its cards are always centred. */
export const Alignment = { START: 'start', CENTER: 'center', END: 'end', CENTER_ONLY: 'centerOnly' } as const;

export interface Row {
  count: number;
  /** After the last card comes the first again. */
  isEndless: boolean;
  sliderWidth: number;
  itemWidth: number;
  alignment: (typeof Alignment)[keyof typeof Alignment];
}

// `front` is the card in front, with a fraction on the way to the next. An endless row counts on beyond its ends.

/** The index of a card that was counted beyond the ends. */
export function indexOf(card: number, count: number): number {
  'worklet';
  return ((Math.round(card) % count) + count) % count;
}

/** How many cards a card is from the front: in an endless row, by the shorter way. */
export function distanceOf(card: number, front: number, { count, isEndless }: Row): number {
  'worklet';
  const distance = card - front;
  return isEndless ? distance - count * Math.round(distance / count) : distance;
}

/** From the slider's left edge to a card. */
export function placeOf(card: number, front: number, row: Row): number {
  'worklet';
  const { count, isEndless, sliderWidth, itemWidth, alignment } = row;
  const gap = sliderWidth - itemWidth;
  const frontPlace = { start: 0, center: gap / 2, centerOnly: gap / 2, end: gap }[alignment];
  if (isEndless || alignment === 'centerOnly') return frontPlace + distanceOf(card, front, row) * itemWidth;

  const furthest = Math.min(sliderWidth - count * itemWidth, 0);
  const rowPlace = Math.max(Math.min(frontPlace - front * itemWidth, 0), furthest);
  // Pulled beyond an end, the row follows the finger at a third of its speed.
  const beyond = Math.min(front, 0) + Math.max(front - (count - 1), 0);
  return rowPlace + (card - beyond / 3) * itemWidth;
}

/** The card that a swipe ends at: a seventh of a card's width is enough to turn to the next. */
export function cardAfterSwipe(front: number, isForward: boolean): number {
  'worklet';
  return isForward ? Math.ceil(front - 1 / 7) : Math.floor(front + 1 / 7);
}
