/*
 * Runs a transfer of points from the current store to another: useReceiver supplies the receiving
 * store, and a form holds the amount as text. A valid form opens the question, a yes calls
 * onTransferPoints, and a reply with balances fills the success message. Whatever the reply, the
 * sender's balance is then loaded again, provided that its store is still the current one.
 */
import { useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import { useEnv } from '@/config/build';
import { LanguageCodes } from '@/config/constants/screens';
import { permissions } from '@/config/constants/stores';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { CountryIdentifierForTransferPoint } from '@/config/markets';
import { stackViews, views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { useBalance, useKnownBalance } from '@/features/points/hooks/useBalance';
import { useTradePoints } from '@/features/points/hooks/useTradePoints';
import { amountFault, movePointsAction, receiversOf } from '@/features/points/transfer';
import { selectBalance } from '@/features/rewards/bag/selectors';
import { sentTransfers } from '@/features/rewards/pointsTransfer';
import { getRewardPointsAction } from '@/features/session/stores/points';
import { GetStorePointsTransferMessage } from '@/features/session/stores/storeList';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useSentList } from '@/hooks/useSentList';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getPointTextForPoland } from '@/translations/pointsTexts';
import { Capitalize, escapeMarkup, getMessageFromTemplate } from '@/utils/texts';

import { useReceiver } from './useReceiver';

export function useTransferPointsHook() {
  const { API_SITE_ID } = useEnv();
  const { getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const { RedirectToView, GoBack } = useNavigate();
  const { Translate } = useTranslate();
  const { ValidationMessage } = useValidation();
  const { currentLanguageCode } = useLanguage();
  const { pointFormat } = useCurrencyFormatter();
  const { Config_CurrencyType } = useFeatureFlagHook();
  const balance = useBalance();
  const allStores = useAppSelector(state => state.store.allStores);
  const currentStore = useAppSelector(state => state.store.currentStore);
  const { storeId = '', name = '' } = currentStore;

  const showVatInformativeBanner = addFeatureForCountry(keysForFeatureAddition.showVatInformativeBanner, API_SITE_ID);
  const storeSelectList = receiversOf(currentStore, allStores, showVatInformativeBanner);
  const { selectedStore, getStoreSelectorDrawer } = useReceiver(storeSelectList);
  // Such a store can be selected and is shown as receiver, but canTransfer stays false for it.
  const isNotEligible = selectedStore?.permissions === permissions.DO;

  const { control, watch, handleSubmit, resetField, trigger } = useForm({
    mode: 'onTouched',
    defaultValues: { transferPoints: '' },
  });
  // Watching renders the hook on each change of the amount, which keeps canTransfer and the
  // question's text up to date.
  const pointsToTransfer = watch('transferPoints');
  const [showModal, setShowModal] = useState(false);
  const [showConfirmationPopUp, setShowConfirmationPopUp] = useState(false);
  const [successLines, setSuccessLines] = useState<string[]>([]);
  // A ref changes at once, whereas showModal keeps its value until the next render. Of two quick
  // taps, the second can still see the dialog as open, and only this stops it.
  const isSending = useRef(false);
  useSentList(sentTransfers);

  useKnownBalance();

  const declined = (points: number | string, text: string) =>
    currentLanguageCode === LanguageCodes.pl_PL ? getPointTextForPoland(points, Translate, text) : text;
  // A name may hold characters that read as markup, so it is escaped before it enters the template
  // and shows as it was written.
  const nowHas = (storeName = '', points = 0) =>
    GetStorePointsTransferMessage(
      escapeMarkup(storeName),
      points,
      Translate.Profile_store_now_has_points,
      Config_CurrencyType,
    );

  // The names and ids are those of the render in which the user said yes. They hold through the
  // awaits, so the message names the stores between which the points moved.
  async function onTransferPoints(): Promise<void> {
    // The dialog's button still takes taps while it fades out.
    if (!showModal || isSending.current || !selectedStore) return;
    isSending.current = true;
    setShowModal(false);
    const balances = await dispatchApi(movePointsAction, {
      fromAccountId: storeId,
      toAccountId: selectedStore.storeId,
      points: pointsToTransfer,
      identifier: `${CountryIdentifierForTransferPoint[Number(API_SITE_ID)]}::transferpoints`,
      tags: '',
      metadata: '',
    });
    isSending.current = false;
    // Without balances there is no success message, and the field is checked again at the end
    // instead.
    if (balances) {
      setSuccessLines([nowHas(name, balances.from), nowHas(selectedStore.name, balances.to)]);
      setShowConfirmationPopUp(true);
    }
    // The user may have changed stores during the transfer. storeId is still the old one here, so
    // the state is asked for the present one.
    if (getState().store.currentStore.storeId !== storeId) return;
    // Awaited, so that the check below reads the new balance: with 20 typed and only 10 left, the
    // field now shows the max_points_error message.
    await dispatchApi(getRewardPointsAction, { storeId });
    // Another phone can have spent the points: then the field says why the transfer was refused.
    if (!balances) trigger('transferPoints');
  }

  return {
    ...useTradePoints(),
    Translate,
    GoBack,
    storeSelectList,
    selectedStore,
    isNotEligible,
    getStoreSelectorDrawer,
    showVatInformativeBanner,
    senderText: `${Capitalize(name)}\n${pointFormat(balance)} ${declined(balance, Translate.HomeView_points)}`,
    receiverText: selectedStore
      ? `${Capitalize(selectedStore.name)}\n${pointFormat(selectedStore.points ?? 0)} ${Translate.HomeView_points}`
      : '',
    amountField: {
      control,
      placeholder: getMessageFromTemplate(declined(balance, Translate.Transfer_points_store_points_input_placeholder), {
        points: pointFormat(balance),
      }),
      onErrorIconClick: () => resetField('transferPoints'),
      rules: {
        // The form expects true or a text, while amountFault gives a fault's key or nothing, hence
        // the lookup.
        validate(amount: string) {
          // A balance that has just come is not drawn yet.
          const fault = amountFault(amount, selectBalance(getState()));
          return fault ? ValidationMessage[fault] : true;
        },
      },
    },
    canTransfer: !!selectedStore && !isNotEligible && !amountFault(pointsToTransfer, balance),
    showModal,
    showTransferConfirmation: handleSubmit(() => setShowModal(true)),
    hideTransferConfirmation: () => setShowModal(false),
    // An amount that is empty or not a number is written as 0, not as NaN.
    getConfirmationDesc: () =>
      getMessageFromTemplate(declined(pointsToTransfer, Translate.Transfer_points_transfer_confirmation_message), {
        points: pointFormat(Number(pointsToTransfer) || 0),
        toStore: escapeMarkup(selectedStore?.name ?? ''),
        fromStore: escapeMarkup(name),
      }),
    onTransferPoints,
    showConfirmationPopUp,
    successLines,
    closeConfirmationModal: () => setShowConfirmationPopUp(false),
    // Closing comes first, so the message does not stay open should this screen remain mounted
    // behind the home page.
    goHome(): void {
      setShowConfirmationPopUp(false);
      RedirectToView(views.MainTab, { screen: stackViews.homeTab, params: { screen: views.home } });
    },
  };
}
