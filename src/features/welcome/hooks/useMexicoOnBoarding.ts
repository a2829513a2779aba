import { useEnv } from '@/config/build';
import { siteNumber } from '@/config/markets';

import { useOnBoardingDataProvider } from './useOnBoardingDataProvider';

/** The slides of this build's market, if it has some. */
export function useMexicoOnBoarding() {
  const { allMarketsData } = useOnBoardingDataProvider();
  return { slidesData: allMarketsData[siteNumber(useEnv().API_SITE_ID)] };
}
