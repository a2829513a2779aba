/*
 * Lays out the basket page: a header, then either the basket's lines with their confirmation
 * dialog or an empty state, and beside these the loader, the suggested product and the check
 * alert. State and decisions come from `useBasketView`, whose callbacks are handed on to the
 * components. The one behaviour kept here is the scroll back to the top after the alert about
 * unchosen gifts, through a ref shared with `CartProducts`.
 */
import { useRef } from 'react';
import { type FlatList, View } from 'react-native';

import { Icon, Loader, SafeView } from '@/components/atoms';
import { EmptyResult, PrivacyPolicyFooter } from '@/components/molecules';
import { ClearAllConfirmation, Header, SuggestedSkuModal } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useAppImage, useLanguage, useTranslate } from '@/hooks';
import { useDelay } from '@/hooks/timing/useDelay';
import type { CartProduct } from '@/pricing/basket/types';

import { CartProducts } from './CartProducts';
import { CheckAlert } from './CheckAlert';
import { styles } from './styles';
import { useBasketView } from './useBasketView';

/** By then a browser has given the focus back to the button, which would bring the view back too. */
const alertLeavesAfter = 400;

/**
 * Takes the place of both the lines and the confirmation dialog, and leads out through the same
 * handler as continuing to shop.
 */
function EmptyBasket({ onBrowse }: { onBrowse(): void }) {
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();
  return (
    <View testID="basket_view_empty_result" style={styles.empty}>
      <EmptyResult
        imageSource={getAppImagesById(AppImagesId.EmptyBasketImage)}
        noResultTitle={Translate.BasketView_emptyBasket_text}
        noResultSubTitle={Translate.BasketView_emptyBasket_subText}
        showButton
        buttonTitle={Translate.OrderView_headerTitle}
        onButtonClick={onBrowse}
      />
      <PrivacyPolicyFooter />
    </View>
  );
}

/**
 * The loader, the offer and the alert stand outside the choice between lines and empty state, so
 * they can appear over either. Declining the offer and leaving it are separate ways out, with a
 * callback each.
 */
export function BasketView() {
  const basket = useBasketView();
  // Null while no list is mounted, as with an empty basket, hence the optional call when
  // scrolling.
  const list = useRef<FlatList<CartProduct>>(null);
  const later = useDelay(alertLeavesAfter);
  const { question, suggestedSKU, alert } = basket;
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  // Changes the dialog's cancel text and takes away its bin icon.
  const isColumn = useLocalFeatureFlag().isColumnStyleClearBasketModal;

  // Hides the alert at once, but scrolls only after the delay and only when gifts were not chosen.
  // `alert` is the value from this render, so its kind can still be read after hiding.
  function closeAlert() {
    basket.hideAlert();
    // Up to where they are chosen.
    if (alert?.kind === 'giftsNotChosen') later(() => list.current?.scrollToOffset({ offset: 0, animated: true }));
  }

  return (
    <SafeView avoidsKeyboard style={styles.screen}>
      <View testID="Basket_view_header" style={styles.header}>
        <Header
          isTextContainer
          headerText={Translate.BasketView_Header_Basket_View}
          showStoreSelector
          storeProps={{ isDisabled: true }}
        />
      </View>
      {basket.hasLines ? (
        <>
          <CartProducts
            list={list}
            showClearAllPopup={question.showClearAllPopup}
            emptyBasket={basket.emptyBasket}
            onAddRackToDeposit={basket.onAddRackToDeposit}
            onCheckout={basket.onCheckoutValidation}
            handleContinueShopping={basket.handleContinueShopping}
          />
          <ClearAllConfirmation
            show={question.showClearAll}
            title={Translate.Basket_Confirmation_Msg}
            primaryBtnTitle={isColumn ? Translate.OrderView_no : Translate.AccountView_confirmation_cancel}
            secondaryBtnTitle={Translate.AccountView_confirmation_yes}
            iconType={Icon.Types.FontAwesome}
            iconName={isColumn ? undefined : 'trash-o'}
            iconStyle={styles.bin}
            onClose={question.hideClearAllPopup}
            onLeave={question.hideClearAllPopup}
            onContinue={() => basket.emptyBasket(question.clearBasketType)}
            testID="basket_view"
          />
        </>
      ) : (
        <EmptyBasket onBrowse={basket.handleContinueShopping} />
      )}
      <Loader loading={basket.isLoading} />
      {suggestedSKU && (
        <SuggestedSkuModal
          data={suggestedSKU}
          translate={Translate}
          currentLanguageCode={currentLanguageCode}
          AddProductToBasket={quantity => basket.addProductsToCart(suggestedSKU, quantity)}
          onNotNowThanks={basket.hideSuggestedSKUModal}
          onLeave={basket.hideAlert}
        />
      )}
      {alert && <CheckAlert alert={alert} onBrowse={basket.redirectToBrowseProduct} onClose={closeAlert} />}
    </SafeView>
  );
}
