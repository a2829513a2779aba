/*
 * Picks the card component for a challenge by its kind and passes the props on unchanged.
 */
import { SellMoreType } from '@/config/constants/activities';

import { DisplayCard } from './DisplayCard';
import { ExecutionCard } from './ExecutionCard';
import { MustHaveCard } from './MustHaveCard';
import type { SectionTrackingProps } from './types';
import { VisitsCard } from './VisitsCard';

/** A challenge and how far the store is with it. */
export function SectionTracking(props: SectionTrackingProps) {
  // Each case narrows the union, so a card receives data of its own shape. A kind without a case
  // would leave the switch and return undefined.
  switch (props.sellMoreType) {
    case SellMoreType.Availability:
      return <DisplayCard {...props} />;
    case SellMoreType.MustHaves:
      return <MustHaveCard {...props} />;
    case SellMoreType.FirstPositionChallenge:
      return <VisitsCard {...props} />;
    case SellMoreType.StoreExecution:
      return <ExecutionCard {...props} />;
  }
}
