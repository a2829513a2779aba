/*
 * Lets a user with several stores pick one before going on. useStoreSelector holds the selection,
 * the sheet and the popup's state, and its result is spread into the list, while this view adds
 * texts and the market's options. A pick enables the button, whose press starts work at that store
 * and leaves the screen. The popup on refused stores lies outside the scrolling content.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { ButtonRightArrow, Icon, SafeView, ScrollView, Title, WavyBorder } from '@/components/atoms';
import { HelplineCard, PrivacyPolicyFooter } from '@/components/molecules';
import { Header, JiraWarningPopup, StoreListSelector } from '@/components/organisms';
import { DefaultNoOfStores } from '@/config/constants/app';
import { addFeatureForCountry, removeFeatureFromCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition, keysForFeatureRemoval } from '@/config/flags/featureTables';
import type { RouteParameters } from '@/config/routes/routeParameters';
import type { views } from '@/config/routes/views';
import { useStoreSelector } from '@/features/stores/hooks/useStoreSelector';
import { HelpBottomSheet } from '@/features/support/components/HelpBottomSheet';
import { useEnv, useTranslate } from '@/hooks';
import { stayOpen } from '@/platform/window';

import { styles } from './styles';

/**
 * Defined at module level so that it stays the same component between renders; created inside the
 * view, it would be mounted anew each time.
 */
const ShoppingCart = () => (
  <Icon type={Icon.Types.Feather} name="shopping-cart" style={styles.cart} testID="shoppingCart_image" />
);

/** Asks someone with several stores for which one to work. */
export function StoreSelection() {
  // The parameters may be missing altogether, hence the optional access below; the hook then gets
  // undefined as the origin.
  const { params } = useRoute<RouteProp<RouteParameters, typeof views.storeSelection>>();
  const { API_SITE_ID } = useEnv();
  // Swaps the kind of help offered: the help sheet above the button when on, the helpline card
  // below it when off. The header's left part depends on it too.
  const { useNewStoreSelection } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  // The flag merely allows the warning in this market. The hook also requires that all stores are
  // refused before it passes the condition on to the popup's logic.
  const selector = useStoreSelector(
    params?.redirectedFrom,
    addFeatureForCountry(keysForFeatureAddition.showJiraValidationWarning, API_SITE_ID),
  );
  const { allStores, selectedStore } = selector;

  // The link to the full list appears only above the default number, since with exactly that many
  // the card already shows them all; its label carries the total, as in "(7)" for seven stores. In
  // the list the selector is spread first, so the props written after it win. The button is
  // disabled without a selection, and checkRedirection tests for one again. While all stores are
  // refused, a request to close the popup, such as the Android back button, goes to stayOpen
  // instead of the closing handler.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer={useNewStoreSelection} />
      <ScrollView contentContainerStyle={styles.content}>
        <Title
          title={texts.StoreSelection_select_store}
          style={styles.titleBox}
          textStyle={styles.title}
          testID="vw_main_title"
        />
        <Title
          title={texts.StoreSelection_choose_store_subTitle}
          style={styles.subTitleBox}
          textStyle={styles.subTitle}
          testID="vw_secondary_title"
        />
        <WavyBorder style={styles.border} />
        {allStores.length > 0 && (
          <StoreListSelector
            {...selector}
            translate={texts}
            HeaderIcon={ShoppingCart}
            headerTitle={texts.MyProfileView_your_stores}
            headerTitleForViewAll={
              addFeatureForCountry(keysForFeatureAddition.changeStoreSelectionText, API_SITE_ID)
                ? texts.StoreSelection_select_store
                : texts.MyProfileView_your_stores
            }
            footerLabel={`${texts.StoreSelection_view_all} (${allStores.length})`}
            showViewAll={allStores.length > DefaultNoOfStores}
            isHideClearAllButton={removeFeatureFromCountry(
              keysForFeatureRemoval.clearAllButtonOnStoreSelector,
              API_SITE_ID,
            )}
            onPressCheckStatus={selector.handleCheckStatusPress}
          />
        )}
        {useNewStoreSelection && <HelpBottomSheet style={styles.helpButton} testID="help_bottom_sheet" />}
        <ButtonRightArrow
          title={texts.Authentication_next_step_button_label}
          onPress={selector.checkRedirection}
          disabled={!selectedStore}
          hideShadow={!selectedStore}
          touchableOpacityTestID="store_selection_next_step"
          testID="store_selection_right_arrow"
        />
        <View testID="vw_helpline" style={styles.help}>
          {!useNewStoreSelection && <HelplineCard containerStyle={styles.helpline} />}
          <PrivacyPolicyFooter />
        </View>
      </ScrollView>
      <JiraWarningPopup
        visible={selector.showVerificationPopup}
        headerText={texts.Verification_Personal_Documentation}
        messageText={
          selector.allStoreJiraValidationFailed
            ? texts.Verification_access_jira_process_desc_for_all_unverified
            : texts.Verification_access_jira_process_desc
        }
        confirmationText={texts.Verification_check_validation_status}
        onConfirm={selector.handleJiraCheckStatus}
        onCloseModal={selector.closeVerificationModal}
        // Here to close it signs out.
        onRequestClose={selector.allStoreJiraValidationFailed ? stayOpen : selector.closeVerificationModal}
      />
    </SafeView>
  );
}
