import type { VisaRewardType } from '@/config/codes/rewardTypes';
import type { AddressTypes } from '@/config/constants/orders';
import type { BuyerAddress } from '@/pricing/loyalty/buyer';
import type { PaymentGatewayResult } from '@/pricing/loyalty/rewardOrder';
import type { Id } from '@/pricing/products/types';
import type { Beneficiary, ReservedOrder } from '@/state/storage/StorageService';

export type CardFormat = keyof typeof VisaRewardType;

/** What a digital payment card needs of its holder. */
export interface CardHolder {
  IDNumber: string;
  /** YYYY-MM-DD */
  DOB: string;
}

export interface PlaceRewardOrderParams {
  /** Hides the steps and the phone number. */
  hideStepper?: boolean;
  vendorId?: Id;
  userSelectedPhoneNumber?: string;
  beneficiary?: Beneficiary | null;
  /** An order of this bag that waits for its payment: the screen goes on with it. */
  reserved?: Pick<ReservedOrder, 'orderNumber' | 'points' | 'address'>;
}

export interface AddressParams {
  /** The one to edit. */
  address?: BuyerAddress;
  /** Handed back to the order. */
  parentParams?: PlaceRewardOrderParams;
}

export interface RewardAddressOption {
  id: keyof typeof AddressTypes;
  isDefault: boolean;
  heading: string;
  disableText: string;
  content: string;
  isSelected: boolean;
  isEdit: boolean;
  editTitle: string;
  data?: BuyerAddress;
}

/** A document that has to be accepted. */
export interface RewardTermsItem {
  id: 1 | 2 | 3;
  title: string;
  subTitle: string;
  isSelected: boolean;
  contentTag: string;
}

/** What the order service or the payment page said last. */
export interface OrderResponse extends PaymentGatewayResult {
  errorCode?: unknown;
  Internal?:
    | readonly { orderNumber?: Id | null; voucherCode?: string; pointDeduction?: number; goesElsewhere?: boolean }[]
    | null;
}

export interface OrderOutcome {
  success: boolean;
  data: OrderResponse;
}
