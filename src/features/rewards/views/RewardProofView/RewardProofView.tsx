/*
 * Shows one reward in full and lets the user put it in the bag and go on to checkout. The screen
 * component gets its data and handlers from `useRewardProof` and passes them down; it holds no
 * state of its own. The inner component draws the reward itself and reports a press through its
 * callback. Refusals, checkout steps and the popup about earning points are siblings of the
 * reward, so they stay mounted whether or not there is one to show.
 */
import { ScrollView, View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyList } from '@/components/molecules/EmptyList';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { Header } from '@/components/organisms/Header';
import { RewardsType } from '@/config/codes/rewardTypes';
import { AppImagesId } from '@/config/constants/images';
import { useLanguage } from '@/content/useLanguage';
import { BagRefusal } from '@/features/rewards/components/BagRefusal';
import { PointsAndBag } from '@/features/rewards/components/PointsAndBag';
import { RewardCheckout } from '@/features/rewards/components/RewardCheckout';
import { RewardDescription } from '@/features/rewards/components/RewardDescription';
import { RewardKindBanners } from '@/features/rewards/components/RewardKindBanners';
import { useRewardProof } from '@/features/rewards/hooks/useRewardProof';
import type { FormattedReward } from '@/features/rewards/types';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * Chooses between the reward and an empty list that is given the load state, so a reward still
 * loading and one that can't be shown take the same branch. The bag button counts the lines of the
 * cart, not their quantities: two lines of 3 pieces each are passed on as 2.
 */
export function RewardProofView() {
  // `checkout` is kept whole because the checkout component needs all of it, while the header row
  // reads just its lines. The rest stays together as `proof`, which holds the handlers and the
  // flags of the popups.
  const { reward, checkout, ...proof } = useRewardProof();
  const { Translate: texts } = useTranslate();
  // The lookup can come back without an image; the popup below then gets undefined in place of
  // null.
  const { getAppImagesById } = useAppImage();
  // In the last popup `earnPopup` is spread first, so the image and texts written after it win
  // over props of the same name. The header and the points row stand outside the scrolled part and
  // stay in view while the reward scrolls.
  return (
    <SafeView testID="vw_reward_proof_view_container_safe" style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        isRightContainer
        headerText={texts.RewardView_header_text}
        onBackClick={proof.handleBack}
      />
      <PointsAndBag lineCount={checkout.cartRewards.length} onBagPress={proof.handleShowRewardsBag} />
      {reward ? (
        <Reward reward={reward} onAdd={proof.handleAddToBag} />
      ) : (
        <EmptyList isCompact loadState={proof.loadState} />
      )}
      <BagRefusal
        show={proof.showOverlay}
        description={texts.RewardBag_Error_Description}
        primaryBtnTitle={texts.RewardBag_Understand_Label}
        onClose={proof.handleHideOverlay}
        testID="vw_error_container"
      />
      <RewardCheckout
        checkout={checkout}
        onBrowse={proof.handleBrowse}
        mailStepLeavesScreen
        limitTestID="vw_error_container"
      />
      <ConfirmationModalPopup
        {...proof.earnPopup}
        imgSourceUrl={getAppImagesById(AppImagesId.EarnPointsImage) ?? undefined}
        headerText={texts.Rewards_Catalogue_Modal_Title}
        messageText={texts.Rewards_Catalogue_Modal_Description}
        confirmationText={texts.Rewards_Catalogue_Modal_Btn_label}
        footerText={texts.ConfirmOrderModal_go_to_homepage_text}
      />
    </SafeView>
  );
}

/**
 * Draws a reward that is known to be there, so it has no branch for a missing one. Prices, tax and
 * top-up come ready in the reward and are only formatted here. Adding goes through `onAdd` without
 * arguments: which reward is meant, and whether the bag takes it, is settled by the hook that
 * supplied the handler.
 */
function Reward({ reward, onAdd }: { reward: FormattedReward; onAdd: () => void }) {
  const { Translate: texts } = useTranslate();
  // The title holds several languages, and this code picks the one to show.
  const { currentLanguageCode } = useLanguage();
  const { pointFormat } = useCurrencyFormatter();
  // Points that are missing count as 0, so the price line is never left without a number. The
  // price and the top-up row both use it and so can't differ in format or unit.
  const inPoints = (points = 0) => `${pointFormat(points)} ${texts.Order_Content_Pts}`;
  // The price stays the full one in points even when a top-up is possible. For a reward of 500
  // points with `topUpPoints` 300 and a `topUpAmount` above 0, the title part shows 500 and the
  // box below shows 300 + the amount in money. With an amount of 0 or none the box is left out.
  // The comparison matters: it yields a boolean, whereas a bare 0 would be rendered as text
  // outside a Text element, which React Native does not allow.
  return (
    <ScrollView testID="scv_reward_proof" showsVerticalScrollIndicator={false} contentContainerStyle={styles.end}>
      <View style={styles.content}>
        <View {...identified('vw_reward_proof_view_reward_image_and_tag_container')}>
          <FastImage imagePath={reward.thumbnailImage} imageWrapperStyle={styles.picture} />
        </View>
        <RewardKindBanners
          hasPreOrder={reward.rewardType === RewardsType.PreOrderVoucher}
          hasBonus={isBonusReward(reward)}
          bonusIconTestID="rp_bonus_reward_icon_footer"
        />
        <Text testID="reward_proof_secondary_title" style={styles.name}>
          {textIn(reward.title, currentLanguageCode)}
        </Text>
        <Text testID="reward_proof_primary_title" style={styles.price}>
          {inPoints(reward.points)}
        </Text>
        {(reward.topUpAmount ?? 0) > 0 && (
          <View style={styles.topUp}>
            <View style={styles.topUpRow}>
              <Text testID="label_reward_proof_top_up_points" style={styles.caption}>
                {texts.Rewards_TopUp_Card_You_Only_Have}
              </Text>
              <Text testID="label_reward_proof_top_up_amount" style={styles.caption}>
                {texts.Rewards_TopUp_Card_Pay_Extra}
              </Text>
            </View>
            <View style={styles.topUpRow}>
              <Text testID="value_reward_proof_top_up_points" style={styles.figure}>
                {inPoints(reward.topUpPoints)}
              </Text>
              <Text style={styles.figure}>+</Text>
              <Text testID="value_reward_proof_top_up_amount" style={styles.figure}>
                {reward.topUpAmountDisplay}
              </Text>
            </View>
          </View>
        )}
        <ButtonRightArrow
          title={texts.RewardView_addtobag}
          onPress={onAdd}
          style={styles.add}
          touchableOpacityTestID="vw_RewardDetail_AddToBag_btn"
          testID="vw_btn_reward_proof_btn"
        />
        <WavyBorder style={styles.wave} />
        <RewardDescription reward={reward} />
      </View>
      <PrivacyPolicyFooter />
    </ScrollView>
  );
}
