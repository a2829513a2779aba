/*
 * Shows the first-position challenge as a single card in a section of its own, with names and
 * descriptions in the current language.
 */
import { memo } from 'react';

import { SellMoreType } from '@/config/constants/activities';
import { SectionTracking } from '@/features/sellMore/components/SectionTracking';
import { useFirstPositionChallenge } from '@/features/sellMore/hooks/tab/useFirstPositionChallenge';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { textIn } from '@/utils/texts';

import { Section } from './Section';

export const FirstPositionChallenge = memo(function FirstPositionChallenge({ isFirst }: { isFirst: boolean }) {
  const { firstPositionData: challenge, handleFirstPositionModal } = useFirstPositionChallenge();
  const { texts, language } = useWording();
  // Covers a missing challenge, missing visits and an empty list; without visits the card would
  // have no circles to show.
  if (!challenge?.visits?.length) return null;

  // The section has no heading, as the card's two title lines take that place. With only one card
  // the index is fixed, and its part ids end in "_0".
  return (
    <Section hasBorderAbove={!isFirst}>
      <SectionTracking
        sellMoreType={SellMoreType.FirstPositionChallenge}
        data={challenge}
        index={0}
        title={texts.sellMoreProductsEarnPoints}
        subTitle={texts.sellMoreVisitMonth}
        targetName={textIn(challenge.targetName, language)}
        targetDescription={textIn(challenge.targetDescription, language)}
        handleFirstPositionModal={handleFirstPositionModal}
      />
    </Section>
  );
});
