/*
 * Types the props of the tracking cards as a union told apart by sellMoreType. A check of that
 * field also settles the type of data.
 */
import type { SellMoreType } from '@/config/constants/activities';
import type {
  DisplayTarget,
  FirstPositionChallenge,
  MustHaveTarget,
  StoreExecutionTarget,
} from '@/features/activities/types';

/**
 * Kind is a key of SellMoreType and the field holds that key's value, so a mismatched kind and
 * target do not compile.
 */
interface Card<Kind extends keyof typeof SellMoreType, Target> {
  sellMoreType: (typeof SellMoreType)[Kind];
  data: Target;
  /** The card's position in its section. */
  index: number;
  targetName?: string;
  /**
   * May be a template: Frame fills the number of products into it.
   */
  targetDescription?: string;
  /** Two lines above the card. */
  title?: string;
  subTitle?: string;
  /** A tap on the card. */
  handleFirstPositionModal: () => void;
}

export type DisplayCardProps = Card<'Availability', DisplayTarget>;
export type MustHaveCardProps = Card<'MustHaves', MustHaveTarget>;
export type VisitsCardProps = Card<'FirstPositionChallenge', FirstPositionChallenge>;

/**
 * Only this kind has a deadline, so these two are required for it alone.
 */
export interface ExecutionCardProps extends Card<'StoreExecution', StoreExecutionTarget> {
  /** To send the photos. */
  daysLeft: number;
  getTargetEndDate: (date: string | undefined) => string;
}

export type SectionTrackingProps = DisplayCardProps | MustHaveCardProps | VisitsCardProps | ExecutionCardProps;
