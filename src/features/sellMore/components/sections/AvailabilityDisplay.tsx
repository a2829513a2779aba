/*
 * Shows the availability targets of one display section as tracking cards, or nothing when there
 * are none. The section type goes to the hook, which returns the targets, the press handler and a
 * flag for shelves. That flag picks both the heading and the source of the descriptions.
 */
import { memo } from 'react';

import { SellMoreType } from '@/config/constants/activities';
import { SectionTracking } from '@/features/sellMore/components/SectionTracking';
import { shelfDescription } from '@/features/sellMore/displays/shelf';
import { getTargetThumbnailTexts } from '@/features/sellMore/displays/thumbnailTexts';
import { type DisplaySection, useAvailabilityDisplay } from '@/features/sellMore/hooks/tab/useAvailabilityDisplay';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { textIn } from '@/utils/texts';

import { Section } from './Section';

/**
 * The hooks run before the early return, since React needs them in the same order on each render.
 * Returning there also keeps a heading from standing without cards.
 */
export const AvailabilityDisplay = memo(function AvailabilityDisplay({ type }: { type: DisplaySection }) {
  const { availabilityData, showsShelves, handleSnacksBeveragesSelection } = useAvailabilityDisplay(type);
  const wording = useWording();
  if (!availabilityData?.length) return null;

  const { texts, language } = wording;
  return (
    <Section
      heading={showsShelves ? texts.Cooler_Shelevs_Challenge_Heading : texts.snacksDisplay}
      headingTestID="avlblty_sell_more_title_header"
    >
      {availabilityData.map((target, index) => {
        // The first two texts go above the card and the third becomes the name on it. A shelf's
        // description is composed from the target, while others take the target's own text in the
        // current language.
        const { header, subHeader, title } = getTargetThumbnailTexts(target, wording);
        return (
          <SectionTracking
            // biome-ignore lint/suspicious/noArrayIndexKey: a target has no id.
            key={index}
            sellMoreType={SellMoreType.Availability}
            data={target}
            index={index}
            title={header}
            subTitle={subHeader}
            targetName={title}
            targetDescription={
              showsShelves ? shelfDescription(target, wording) : textIn(target.targetDescription, language)
            }
            handleFirstPositionModal={() => handleSnacksBeveragesSelection(target)}
          />
        );
      })}
    </Section>
  );
});
