import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';

/** For the button of a points card. */
export const useTradePoints = () => ({ handleTradePointsClick: usePointsLinks().RedirectToRewardCatalogueView });
