import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import type { ProductDiscount } from '@/pricing/products/types';

export const contractualPercentOf = (discount?: ProductDiscount | null) => discount?.contractualDiscount?.percent ?? 0;

/** Whether a list ends with the banner that explains its contractual discounts. */
export const isContractualBannerVisible = (products: readonly { discount?: ProductDiscount }[], siteId: SiteId) =>
  !useFeatureFlags(siteId).hideContractualDiscountLabel &&
  products.some(({ discount }) => contractualPercentOf(discount) > 0);
