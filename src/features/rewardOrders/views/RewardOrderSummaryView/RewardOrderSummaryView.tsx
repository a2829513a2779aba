/*
 * Shows the summary of a cash order, with the recipients above a two-column list of vendors and a
 * button to continue below. useRewardOrderSummary takes the route's parameters and holds the
 * state; its result goes whole to Recipients and RemoveConfirmation, and in parts to the list, the
 * loader and the code modal. Choosing a vendor goes through setVendor, which the list and the
 * button then reflect, and continuing goes through handleContinue.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList, View } from 'react-native';

import { ButtonRightArrow, Icon, Loader, SafeView } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { EmptyList, PrivacyPolicyFooter, VendorCard } from '@/components/molecules';
import { ClearAllConfirmation, Header, MobileEmailOTPVerifyModal } from '@/components/organisms';
import { cashOrderNamesBeneficiary } from '@/config/byMarket/marketRules';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { type CashOrderScreen, useRewardOrderSummary } from '@/features/rewardOrders/hooks/cash/useRewardOrderSummary';
import { useEnv, useTranslate } from '@/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

import { Recipients } from './Recipients';
import { styles } from './styles';

export function RewardOrderSummaryView() {
  const cash = useRewardOrderSummary(useRoute<RouteProp<RouteParameters, 'RewardOrderSummary'>>().params);
  const { Translate, RewardsViewTranslation: texts } = useTranslate();
  // The market changes only the header text in this view. The flag below likewise only decides
  // whether Recipients shows its steps.
  const namesBeneficiary = cashOrderNamesBeneficiary(useEnv().API_SITE_ID);
  const { isRemovedRewardFlowStepper } = useLocalFeatureFlag();
  // A card counts as selected when its item is the very object held in vendor. An equal copy, for
  // instance from a reloaded list, would show no card as selected.
  const { arrVendorOptions: vendors, vendor } = cash;

  // extraData is needed because FlatList re-renders its rows only when its props change, and a new
  // choice leaves data as it was. The header is passed as an element, not as an inline function,
  // so it is updated in place and not remounted. A missing vendor changes only the look of the
  // button; the press still goes to handleContinue.
  return (
    <SafeView {...identified('vw_reward_order_summary_container')} style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        headerText={namesBeneficiary ? texts.Reward_Beneficiary_Page_Title : Translate.RewardOrderSummary_header_title}
      />
      <FlatList
        data={vendors}
        extraData={vendor}
        numColumns={2}
        keyExtractor={({ vendorId }) => String(vendorId)}
        ListHeaderComponent={<Recipients {...cash} hasSteps={!isRemovedRewardFlowStepper} />}
        ListEmptyComponent={<EmptyList isCompact loadState={cash.loadState} />}
        renderItem={({ item, index }) => (
          <View {...identified(`vw_vendor_inner_container_${item.vendorId}`)} style={styles.cell}>
            <VendorCard
              text={item.name}
              index={index}
              dataLength={vendors.length}
              isSelected={item === vendor}
              onPress={() => cash.setVendor(item)}
            />
          </View>
        )}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <View {...identified('vw_continue_container')} style={styles.strip}>
        <ButtonRightArrow
          title={texts.Reward_Beneficiary_Verify_Request_Button_Label}
          onPress={cash.handleContinue}
          hideShadow={!vendor}
          style={!vendor && styles.inactive}
          titleStyle={!vendor && styles.inactiveText}
          arrowRightStyle={!vendor && styles.inactiveText}
          viewTestID="RewardOrderSummary_continue_btn"
        />
      </View>
      <PrivacyPolicyFooter />
      <Loader loading={cash.isLoading} withModal={false} />
      <MobileEmailOTPVerifyModal {...cash.codeModal} />
      <RemoveConfirmation {...cash} />
    </SafeView>
  );
}

/**
 * Asks before a beneficiary is removed. The primary button carries the text for going back and the
 * secondary one, outlined in red, the text for removing. onClose only lowers
 * deleteBeneficiaryModal, while onContinue starts the removal.
 */
function RemoveConfirmation({ beneficiary, ...cash }: CashOrderScreen) {
  const { RewardsViewTranslation: texts } = useTranslate();
  // The dialog is mounted even when there is no beneficiary, so the empty object keeps the
  // destructuring from throwing. The defaults replace undefined only; a null name would pass
  // through.
  const { beneficiaryName = '', beneficiaryPhone = '' } = beneficiary ?? {};
  // Both values are offered to each template, so the title and the description can name the
  // person, the phone or both.
  const naming = (template: string) => getMessageFromTemplate(template, { beneficiaryName, beneficiaryPhone });
  return (
    <ClearAllConfirmation
      show={cash.deleteBeneficiaryModal}
      iconType={Icon.Types.AntDesign}
      iconName="closecircleo"
      iconStyle={styles.red}
      iconContainerStyle={styles.disc}
      closeIconType={Icon.Types.Ionicons}
      closeIconName="close"
      title={naming(texts.Reward_Beneficiary_Remove_Phone_Number_Title)}
      titleWithHeading
      description={naming(texts.Reward_Beneficiary_Remove_Phone_Number_Description)}
      isColumn
      primaryBtnTitle={texts.Reward_Beneficiary_Remove_Phone_Go_back_title}
      onClose={() => cash.updateDeleteBeneficiaryModal(false)}
      secondaryBtnTitle={texts.Reward_Beneficiary_Remove_Phone_Yes_Remove_Title}
      onContinue={cash.handleRemoveBeneficiaryPhoneNumber}
      secondBtnStyle={styles.redOutline}
      secondaryBtnTextStyle={styles.red}
      showHelpLineBanner
      testID="edit_profile_view"
    />
  );
}
