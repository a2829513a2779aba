export type { WheelSegment } from './Slices';
export { type WheelHandle, WheelOfFortune } from './WheelOfFortune';
