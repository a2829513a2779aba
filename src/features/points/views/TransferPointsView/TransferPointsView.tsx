/*
 * Lays out the form that moves points from one store to another. The hook useTransferPointsHook
 * owns the state and the callbacks; it is called once and its result is spread into Receiver and
 * Popups, so the form, the store picker and the dialogs share one selection. The user picks a
 * receiver, types an amount and presses the submit button, which asks for confirmation. The
 * transfer itself is tied to the primary button of that dialog, and a last popup reports success.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FormScroll } from '@/components/atoms/FormScroll';
import { Icon } from '@/components/atoms/Icon';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { Dropdown } from '@/components/molecules/Dropdown';
import { ControlledInputField } from '@/components/molecules/InputField';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { SystemInfoDescription } from '@/components/molecules/SystemInfoDescription';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { Header } from '@/components/organisms/Header';
import { AppImagesId } from '@/config/constants/images';
import { useTransferPointsHook } from '@/features/points/hooks/useTransferPointsHook';
import { StoreSelectorDrawer } from '@/features/stores/components/StoreSelectorDrawer';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { images } from '@/resources/images';

import { styles } from './styles';

/**
 * Taken from the hook, so Receiver and Popups follow its return type without a second declaration.
 */
type Transfer = ReturnType<typeof useTransferPointsHook>;

export function TransferPointsView() {
  const transfer = useTransferPointsHook();
  // The submit button's disabled flag, background and text colour all follow canTransfer and need
  // to change together, or the button would look ready while it ignores presses. The amount field
  // follows another flag, isNotEligible, which makes it read-only.
  const { Translate, canTransfer } = transfer;
  // The submit press is wrapped in a function so that showTransferConfirmation does not get the
  // press event as an argument. In the banner, numberOfLines={0} lifts the limit on lines, so a
  // long text is not cut.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={Translate.Transfer_points_store_header_title} />
      <FormScroll contentContainerStyle={styles.form}>
        <View>
          <Text style={styles.heading}>{Translate.Transfer_points_store_form_title}</Text>
          <WavyBorder style={styles.border} />
        </View>
        <FixedStore
          title={Translate.Transfer_points_store_title}
          text={transfer.senderText}
          testID="txt_transfer_from"
        />
        <Receiver {...transfer} />
        <ControlledInputField
          {...transfer.amountField}
          name="transferPoints"
          title={Translate.Transfer_points_store_points_input_title}
          keyboardType="numeric"
          length={20}
          readOnly={transfer.isNotEligible}
          isRight
          mainContainerStyle={styles.field}
          testID="transfer_points"
        />
        {transfer.showVatInformativeBanner && (
          <SystemInfoDescription
            isSourceVisible
            source={images.circleInfoIcon}
            numberOfLines={0}
            description={Translate.Transfer_points_store_vat_informative_banner_content}
          />
        )}
        <Button
          title={Translate.Transfer_points}
          disabled={!canTransfer}
          onPress={() => transfer.showTransferConfirmation()}
          style={[styles.submit, !canTransfer && styles.disabled]}
          textStyle={canTransfer ? styles.submitText : styles.disabledText}
          testID="btn_transfer"
        />
        <Button
          isTextButton
          title={Translate.Transfer_points_cancel_btn}
          onPress={transfer.GoBack}
          testID="btn_transfer_cancel"
        />
      </FormScroll>
      <PrivacyPolicyFooter />
      <Popups {...transfer} />
    </SafeView>
  );
}

/**
 * Shows a store that cannot be changed here: the sender, and also the receiver when there is just
 * one candidate. While the text is empty, the placeholder title takes its place, since || passes
 * over an empty string where ?? would keep it.
 */
function FixedStore({ title, text, testID }: { title: string; text: string; testID: string }) {
  const { Translate } = useTranslate();
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.fixed}>
        <Text testID={testID} style={styles.fixedText}>
          {text || Translate.Transfer_points_store_placeholder_title}
        </Text>
      </View>
    </View>
  );
}

/**
 * Draws the receiver either as fixed text or as a dropdown, depending on how many stores there are
 * to choose from.
 */
function Receiver({
  Translate,
  storeSelectList,
  selectedStore,
  receiverText,
  isNotEligible,
  getStoreSelectorDrawer,
}: Transfer) {
  const title = Translate.Transfer_points_store_dropdown_title;
  // One candidate leaves nothing to choose. This branch cannot open the picker, so the selection
  // and its text have to come from the hook. An empty list does not match and gets the dropdown,
  // as do two or more stores.
  if (storeSelectList.length === 1) return <FixedStore title={title} text={receiverText} testID="txt_transfer_to" />;
  // The dropdown is only the visible field: its data is empty, and a press goes to the drawer that
  // Popups draws. The same onDropDownClick is also the drawer's close callback, so it has to work
  // in both directions. Until a store is chosen, selectedValue stays empty. An ineligible receiver
  // turns the title and the border red and adds the error message.
  return (
    <View>
      <Text style={[styles.title, isNotEligible && styles.wrong]}>{title}</Text>
      <Dropdown
        data={[]}
        selectedValue={selectedStore && { label: receiverText, value: selectedStore.storeId }}
        multiDropdownText={() => (
          <Text testID="txt_transfer_to" style={styles.chosen}>
            {receiverText}
          </Text>
        )}
        placeholder={Translate.Transfer_points_store_dropdown_placeholder}
        onPress={getStoreSelectorDrawer.onDropDownClick}
        errorMessage={
          isNotEligible ? Translate.Transfer_points_store_dropdown_not_eligible_to_receive_points : undefined
        }
        mainContainer={styles.field}
        inputContainerStyle={[styles.box, isNotEligible && styles.wrongBox]}
        testID="transfer_receiver"
      />
    </View>
  );
}

/**
 * Keeps the three overlays outside the scrolling form. They stay in the tree, and flags from the
 * hook decide which is visible. In the confirmation dialog, onContinue and onClose both just hide
 * it; onPrimaryPress alone leads to the transfer.
 */
function Popups({ Translate, getStoreSelectorDrawer: picker, ...transfer }: Transfer) {
  const { getAppImagesById } = useAppImage();
  // The image lookup can give null, which ?? turns into undefined for imgSourceUrl. The two
  // success lines are read on each render, also while the popup is hidden, so successLines must be
  // an array from the start; undefined would throw here.
  return (
    <>
      <StoreSelectorDrawer
        {...picker}
        isStorePointerDrawer
        isRenderSearchBox
        storeList={transfer.storeSelectList}
        currentSelectedStore={transfer.selectedStore}
        showDrawer={picker.showPicker}
        onStorePopupClose={picker.onDropDownClick}
        headerTitle={Translate.Transfer_points_store_dropdown_placeholder}
        translate={Translate}
      />
      <ClearAllConfirmation
        show={transfer.showModal}
        iconName="info"
        iconType={Icon.Types.Feather}
        closeIconName="close"
        closeIconType={Icon.Types.Ionicons}
        title={Translate.Transfer_confirmation_title_message}
        description={transfer.getConfirmationDesc()}
        isDescriptionHtml
        isColumn
        isCallHelpLine
        primaryBtnTitle={Translate.Transfer_confirmation_Button}
        onPrimaryPress={transfer.onTransferPoints}
        secondaryBtnTitle={Translate.AccountView_confirmation_cancel}
        onContinue={transfer.hideTransferConfirmation}
        onClose={transfer.hideTransferConfirmation}
        showHelpLineBanner
        testID="transfer"
      />
      <ConfirmationModalPopup
        isNews
        visible={transfer.showConfirmationPopUp}
        onCloseModal={transfer.closeConfirmationModal}
        headerText={Translate.Profile_points_transferred_success}
        imgSourceUrl={getAppImagesById(AppImagesId.TransferPointsImage) ?? undefined}
        richText
        messageText={transfer.successLines[0]}
        secondryMessageText={transfer.successLines[1]}
        confirmationText={Translate.Transfer_confirmation_homepage_Button}
        onConfirm={transfer.goHome}
      />
    </>
  );
}
