import type { DeviceOrientation } from '@/config/constants/screens';
import type { ValueOf } from '@/utils/values';

export type Side = ValueOf<typeof DeviceOrientation>;

export interface Orientation {
  /** Turns the screen and keeps it so, however the phone is held. */
  lock(side: Side): void;
}
