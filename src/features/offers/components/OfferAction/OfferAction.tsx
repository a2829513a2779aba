/*
 * Chooses the one button an offer gets and draws the offer's code when there is one. The choice
 * rests on the offer's data alone: a code, then the coupon flag, then neither. Copying is done
 * here, while fetching a code and applying are left to the owner's callbacks.
 */
import { setStringAsync } from 'expo-clipboard';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { Banner } from '@/components/molecules/Banner';
import type { RewardCatalogueItem } from '@/features/rewards/types';
import type { Texts } from '@/filters/filterTypes';
import { color, share } from '@/theme';

import { styles } from './styles';

/**
 * Covers the owner's needs too: `OfferAction` reads three of these texts, and `OffersCard` uses
 * the fourth for its details button.
 */
export type OfferTexts = Texts<'Offers_More_Info' | 'Offers_Copy_Code' | 'Offers_View_My_Code' | 'Offers_Apply_Now'>;

interface OfferActionProps {
  offer?: RewardCatalogueItem;
  texts: OfferTexts;
  onViewCode: () => void;
  onApply: () => void;
}

/** The one thing to do with an offer: copy its code, fetch it, or go to the partner's page. */
export function OfferAction({ offer, texts, onViewCode, onApply }: OfferActionProps) {
  const look = { style: styles.button, textStyle: styles.title };
  // Held in a constant so that the check below still counts as a string inside the press handler.
  const code = offer?.loyaltyCoupon;
  // A browser may refuse the clipboard; the code stands on the screen all the same.
  if (code)
    return (
      <Button
        {...look}
        title={texts.Offers_Copy_Code}
        onPress={() => setStringAsync(code).catch(() => false)}
        testID="btn_copy_code"
      />
    );
  // Has to come after the check for a code. A coupon offer without one shows this button, and the
  // same offer shows the copy button once its `loyaltyCoupon` is filled.
  if (offer?.isCouponBasedLoyaltyReward)
    return <Button {...look} title={texts.Offers_View_My_Code} onPress={onViewCode} testID="btn_view_code" />;
  return (
    <Button
      {...look}
      title={texts.Offers_Apply_Now}
      onPress={onApply}
      rightIcon={
        <Icon type={Icon.Types.FontAwesome6} name="arrow-up-right-from-square" size={share(3.5)} color={color._WHITE} />
      }
      testID="btn_apply_now"
    />
  );
}

export function OfferCode({ code }: { code?: string }) {
  // A missing or empty code becomes false, which renders nothing.
  return (
    !!code && (
      <Banner
        title={code}
        titleStyle={styles.code}
        bannerContainerStyle={styles.codeFrame}
        fsClass="fs-mask"
        testID="vw_offer_code"
      />
    )
  );
}
