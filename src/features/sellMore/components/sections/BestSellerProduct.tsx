/*
 * Shows the best-seller targets as must-have cards under one heading. The hook supplies the
 * targets and the handler, to which each card's tap passes its own target.
 */
import { memo } from 'react';

import { SellMoreType } from '@/config/constants/activities';
import { SectionTracking } from '@/features/sellMore/components/SectionTracking';
import { useBestSellerProducts } from '@/features/sellMore/hooks/tab/useBestSellerProducts';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { textIn } from '@/utils/texts';

import { Section } from './Section';

/**
 * The first section on the page leaves out the border above it.
 */
export const BestSellerProduct = memo(function BestSellerProduct({ isFirst }: { isFirst: boolean }) {
  const { mustHaveList, handleBestSellerSelection } = useBestSellerProducts();
  const { texts, language } = useWording();
  // Covers a list that is missing as well as an empty one, so no heading stands alone.
  if (!mustHaveList?.length) return null;

  // The cards get no title lines of their own, because the section's heading serves them all.
  return (
    <Section heading={texts.sellMoreBestSellerTitle} headingTestID="sell_more_title_header" hasBorderAbove={!isFirst}>
      {mustHaveList.map((target, index) => (
        <SectionTracking
          // biome-ignore lint/suspicious/noArrayIndexKey: a target has no id.
          key={index}
          sellMoreType={SellMoreType.MustHaves}
          data={target}
          index={index}
          targetName={textIn(target.targetName, language)}
          targetDescription={textIn(target.targetDescription, language)}
          handleFirstPositionModal={() => handleBestSellerSelection(target)}
        />
      ))}
    </Section>
  );
});
