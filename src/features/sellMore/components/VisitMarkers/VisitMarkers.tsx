/*
 * Draws one circle for each visit, coloured by its status, with an icon where the glyph table has
 * one for that status. The size name picks a row of measures, which share converts at render. The
 * result is a bare array, so the layout of the circles is the caller's task.
 */
import { Icon } from '@/components/atoms/Icon';
import { VisitStatus } from '@/config/constants/activities';
import type { FirstPositionVisit } from '@/features/activities/types';
import { SectionCircle } from '@/features/sellMore/components/SectionCircle';
import { statusOf } from '@/features/sellMore/visits/summaries';
import { checkStatusColor, color, share, tickStatusColor } from '@/theme';

/** In hundredths of the screen's width. */
const sizes = {
  card: { circle: 5.66, icon: 4, ring: 0.4, openRing: 0.7 },
  screen: { circle: 14.25, icon: 8, ring: 1.25, openRing: 2.25 },
};

/**
 * Pending has no entry, so its circle stays without an icon. The scale evens out the glyphs: on a
 * card a missed visit gets 4 × 0.75 = 3 where a check gets 4.
 */
const glyphs = new Map<string, { set: 'Entypo' | 'Octicons'; name: string; scale: number }>([
  [VisitStatus.Yes, { set: 'Entypo', name: 'check', scale: 1 }],
  [VisitStatus.No, { set: 'Entypo', name: 'cross', scale: 1 }],
  [VisitStatus.Missed, { set: 'Octicons', name: 'alert', scale: 0.75 }],
]);

interface VisitMarkersProps {
  visits: readonly FirstPositionVisit[] | undefined;
  size: keyof typeof sizes;
  /** Of an icon, before its visit's position. */
  testID: string;
}

/** A circle for each visit, for the caller's row. */
export function VisitMarkers({ visits, size, testID }: VisitMarkersProps) {
  const { circle, icon, ring, openRing } = sizes[size];
  return visits?.map((visit, index) => {
    // With || an empty status counts as pending too, not only a missing one.
    const status = statusOf(visit) || VisitStatus.Pending;
    // Undefined for a status outside the table; the scale then falls back to 1. A pending visit
    // stands out by its ring instead, 0.7 against 0.4 on a card.
    const glyph = glyphs.get(status);
    return (
      <SectionCircle
        // biome-ignore lint/suspicious/noArrayIndexKey: a visit is known by its position.
        key={index}
        iconType={glyph && Icon.Types[glyph.set]}
        name={glyph?.name}
        circleContainerStyle={{
          width: share(circle),
          height: share(circle),
          borderWidth: share(status === VisitStatus.Pending ? openRing : ring),
          backgroundColor: checkStatusColor(status),
        }}
        tickIconStyle={{
          fontSize: share(icon * (glyph?.scale ?? 1)),
          color: tickStatusColor(status, color._Modal_Gradient_Finish),
        }}
        testID={`${testID}${index}`}
      />
    );
  });
}
