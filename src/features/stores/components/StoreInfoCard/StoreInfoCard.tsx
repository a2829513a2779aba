/*
 * Stacks a titled header, the credit notices and the store's details, and mounts the popups that
 * go with them. The owner's props decide which popup is open, and closing one only reports back
 * through a setter or callback, so a popup stays until the owner changes its flag. CreditState
 * picks the notices that apply and hands on the request for the helpline. The link below the
 * details asks for the popup that takes the confirmation flag.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { SuccessModal } from '@/components/organisms/ClearAllConfirmation';
import { AppImagesId } from '@/config/constants/images';
import { permissions } from '@/config/constants/stores';
import { CreditBlockErrorCard, drawnIn } from '@/features/basket/components/totals/CreditBlockErrorCard';
import { CreditHelplinePopup } from '@/features/basket/components/totals/CreditHelplinePopup';
import { amberCredit, redCredit } from '@/features/orders/creditUsage';
import { CreditBalanceCard } from '@/features/stores/components/CreditBalanceCard';
import { NewStorePopup } from '@/features/stores/components/NewStorePopup';
import { StoreNickNamePopup } from '@/features/stores/components/StoreNickNamePopup';
import { amountsOf, isCreditInfoVisible, isCreditOverdue } from '@/features/stores/credit/creditFigures';
import { useAppImage } from '@/hooks/useAppImage';

import { Details } from './Details';
import { styles } from './styles';
import type { StoreInfoCardProps } from './types';

/** A store's credit, picture, name and numbers. Its owner holds all that opens and closes. */
export function StoreInfoCard(props: StoreInfoCardProps) {
  const { store, translate: texts, testID = '', setShowStoreNickNamePopup } = props;
  // The id is bound here, so the nickname popup hands back just the edited values. An undefined id
  // goes out as an empty string.
  const { storeId = '' } = store;
  // An empty nickname falls back to the store's name, which a ?? would not do: '' and 'Corner
  // Shop' give 'Corner Shop'. With neither, the name is an empty string.
  const name = store.nickName || store.name || '';
  const helpPicture = useAppImage().getAppImagesById(AppImagesId.HelpCenterImage);

  // The helpline popup is mounted only while its flag is set, so anything it keeps starts afresh
  // at each opening; the other popups stay mounted and are told whether to show. Its number comes
  // from the translated texts and therefore follows the language in use.
  return (
    <View accessibilityLabel="sv_StoreInfoCard" style={styles.card}>
      <View>
        <Text {...identified(`vw_store_info_nickname_${testID}`)} style={[styles.title, props.titleStyle]}>
          {texts.MyStoreView_store_details}
        </Text>
        <View {...identified(`vw_store_info_wavy_border_${testID}`)}>
          <WavyBorder style={[styles.border, props.wavyBorderView]} />
        </View>
      </View>
      <CreditState {...props} />
      <Details {...props} name={name} />

      <StoreNickNamePopup
        visible={props.showStoreNickNamePopup}
        onClosePopupContainer={() => setShowStoreNickNamePopup(false)}
        setShowStoreNickNamePopup={setShowStoreNickNamePopup}
        translate={texts}
        nickName={name}
        otherNicknames={props.otherNicknames}
        handleUpdateStoreNickName={values => props.handleUpdateStoreNickName(values, storeId)}
      />
      <SuccessModal
        testID="edit_profile_view"
        show={props.showSuccessPopup}
        title={texts.MyStoreView_store_nickname_updated}
        primaryBtnTitle={texts.MyStoreView_store_nickname_popup_close}
        onClose={() => props.setShowSuccessPopup(false)}
      />
      <NewStorePopup
        testID="vw_confirmation_modal_popup"
        visible={props.showConfirmationPopUp}
        picture={helpPicture}
        translate={texts}
        onCall={props.onCallButtonClick}
        onClose={props.closeConfirmationModal}
      />
      {props.isHelplinePopUpVisible && (
        <CreditHelplinePopup
          picture={helpPicture}
          onCall={() => props.onCallButtonClick(texts.Helpline_number)}
          onClose={props.closeHelplineModal}
        />
      )}
    </View>
  );
}

/**
 * The notices are decided separately and can appear together. Where credit info is visible, a
 * blocked store with a limit of 500 gets the block card above the balance card; with storeType CE
 * only the balance card is left of these two. A limit of 0 hides the balance. The overdue notice
 * depends on isCreditOverdue alone and does not look at isVisible.
 */
function CreditState({ store, storeType, orderCredit, translate: texts, ...props }: StoreInfoCardProps) {
  const isVisible = isCreditInfoVisible(store);
  return (
    <>
      {isVisible && !!store.salesBlockStatus && storeType !== permissions.CE && (
        <CreditBlockErrorCard
          {...drawnIn(redCredit)}
          title={texts.Sales_Block_Title}
          buttonTitle={texts.Sales_Block_Btn_Title}
          onPress={props.showHelplineModal}
        />
      )}
      {isVisible && amountsOf(orderCredit).limit > 0 && (
        <CreditBalanceCard
          orderCredit={orderCredit}
          translate={texts}
          currencyFormat={props.currencyFormat}
          showHelplineModal={props.showHelplineModal}
        />
      )}
      {isCreditOverdue(store, orderCredit) && (
        <View {...identified('credit-overdue')}>
          <CreditBlockErrorCard {...drawnIn(amberCredit)} title={texts.Credit_Overdue_Message} />
        </View>
      )}
    </>
  );
}
