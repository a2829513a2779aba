export const oneTurn = 360;

/** Degrees clockwise: a full turn for each second, and then until the knob is just past the middle of the slice. */
export const endAngle = (index: number, slices: number, duration: number): number =>
  oneTurn + 5 - (index * oneTurn) / slices + (oneTurn * duration) / 1000;

/** The slice under the knob, from 0. */
export function winnerAt(angle: number, slices: number): number {
  const turned = Math.abs(Math.round(angle % oneTurn));
  return (slices - Math.floor((turned * slices) / oneTurn)) % slices;
}

/** The slice that a spin's answer names, from 0; nothing unless the wheel has it. */
export function sliceIndex(sliceWon: unknown, slices: number): number | undefined {
  const position = typeof sliceWon === 'string' ? Number(sliceWon) : sliceWon;
  const isSlice = typeof position === 'number' && Number.isInteger(position) && position >= 1 && position <= slices;
  return isSlice ? position - 1 : undefined;
}

/** Each border that passes flicks the knob aside, and it is upright again by the middle of the slice. */
export function knobAngle(angle: number, slices: number): number {
  'worklet';
  const inSlice = ((angle * slices) / 360 + 0.5) % 1;
  return inSlice < 0.5 ? -35 * (1 - 2 * inSlice) : 0;
}

/** The outline of the slice that is centred under the knob, about the wheel's centre. */
export function sliceOutline(slices: number, radius: number): string {
  // An arc can't end where it begins, so a single slice stops just short of that.
  const half = Math.min(Math.PI / slices, Math.PI - 0.0001);
  const isLarge = Number(half > Math.PI / 2);
  const at = (side: number) => `${side * radius * Math.sin(half)} ${-radius * Math.cos(half)}`;
  return `M0 0L${at(-1)}A${radius} ${radius} 0 ${isLarge} 1 ${at(1)}Z`;
}
