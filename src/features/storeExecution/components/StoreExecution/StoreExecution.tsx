/*
 * Lists the store's photo targets as one section, with a tracked entry for each. The targets and
 * the handlers come from `useStoreExecution`, the heading and the language from `useWording`. The
 * component is memoized and takes no props, so it redraws through its hooks and not because its
 * parent does.
 */
import { memo } from 'react';

import { SellMoreType } from '@/config/constants/activities';
import { SectionTracking } from '@/features/sellMore/components/SectionTracking';
import { Section } from '@/features/sellMore/components/sections/Section';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { useStoreExecution } from '@/features/storeExecution/hooks/useStoreExecution';
import { numberOfDay } from '@/utils/dates';
import { textIn } from '@/utils/texts';

/** The store's photo targets in the Sell more tab. */
export const StoreExecution = memo(function StoreExecution() {
  const { storeExecutionData, getTargetEndDate, handleStoreDetailSelection } = useStoreExecution();
  const { texts, language } = useWording();
  // Covers targets that aren't loaded as well as an empty list, so the heading never stands alone.
  // It has to stay below the hooks, which must run in every drawing.
  if (!storeExecutionData?.length) return null;

  return (
    <Section heading={texts.placeholder_header} headingTestID="avlblty_sell_more_title_header">
      {storeExecutionData.map((target, index) => (
        <SectionTracking
          key={target.id}
          sellMoreType={SellMoreType.StoreExecution}
          data={target}
          index={index}
          targetName={textIn(target.targetName, language)}
          daysLeft={numberOfDay(target.submissionDate)}
          getTargetEndDate={getTargetEndDate}
          handleFirstPositionModal={() => handleStoreDetailSelection(target)}
        />
      ))}
    </Section>
  );
});
