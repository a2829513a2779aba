/*
 * Lists the user's stores as pressable cards, with a heading above and an offer to add a store
 * below. The full list comes in as stores and is reported to the owner, whose answer returns as
 * storeData, and that is what gets drawn. No state is kept here: the see-all switch, the link to a
 * store's papers and both popups are all held by the owner and changed through callbacks.
 */
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { DefaultNoOfStores } from '@/config/constants/app';
import type { SiteId } from '@/config/markets';
import type { Store } from '@/features/session/types';
import { JiraWarningPopup } from '@/features/stores/components/JiraWarningPopup';
import { NewStorePopup } from '@/features/stores/components/NewStorePopup';
import { StoreCard, type StoreCardLooks } from '@/features/stores/components/StoreCard';
import { StoreFooterView } from '@/features/stores/components/StoreFooterView';
import { StoreHeaderView } from '@/features/stores/components/StoreHeaderView';
import { isVerified } from '@/features/stores/enrolment';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import type { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';

import { circleColoursOf } from './circleColours';

/**
 * The owner has to feed its answers back in: what setJiraLink receives should return as jiraLink,
 * and the two confirmation flags follow the callbacks next to them. A callback that changes
 * nothing leaves the list as it was.
 */
interface StoreListProps extends Pick<StoreCardLooks, 'arrowStyle' | 'containerStyle' | 'circleStyle' | 'imgStyle'> {
  stores: readonly Store[];
  /** Those of them that show. */
  storeData: readonly Store[];
  /** Is given `stores` whenever there are others to show. */
  handleStoreList: (stores: readonly Store[]) => void;
  handleSelectedStore?: (storeId: string) => void;
  /** Offers all stores, or the first few again. */
  showSeeAll?: boolean;
  seeAllStores?: boolean;
  handleSeeAllStores: () => void;
  /** The stores are what a search found. */
  searchStore?: boolean;
  isShowJiraValidationWarning?: boolean;

  showJiraStatusConfirmationPopUp?: boolean;
  setShowJiraStatusConfirmationModal: (isShown: boolean) => void;
  closeJiraStatusConfirmationModal: () => void;
  /** Where the papers of the store stand whose status was asked for. */
  jiraLink?: string | null;
  setJiraLink: (address: string | null | undefined) => void;

  /** The owner of the list adds stores itself. */
  addStoreFeature?: boolean;
  showNewStoreConfirmationPopUp?: boolean;
  showStoreConfirmationModal: () => void;
  closeNewStoreConfirmationModal: () => void;
  onCallButtonClick: (phoneNumber: string) => void;
  /** The popup's picture. */
  imgSourceUrl?: string | null;

  showCircularView?: boolean;
  /** For stores without a picture, in turn. */
  circleColors?: readonly string[];
  sideId: SiteId;
  translate: ReturnType<typeof useTranslate>['Translate'];
  textContainer?: StyleProp<ViewStyle>;
  storeTitleStyle?: StyleProp<TextStyle>;
  storeItemTitleStyle?: StyleProp<TextStyle>;
}

/** The user's stores as cards. Who has one store only sees nothing here. */
export function StoreList(props: StoreListProps) {
  const { stores, storeData, seeAllStores, searchStore = false, isShowJiraValidationWarning = false } = props;
  const { translate: texts, setJiraLink, setShowJiraStatusConfirmationModal } = props;

  // The effect can call the latest handler without listing it as a dependency. An inline handler
  // is new on each render and would otherwise run the effect every time, which loops if the
  // handler sets state. Nothing is drawn until the owner has answered with storeData, unless it
  // starts out filled.
  const handleStoreList = useEffectEvent(props.handleStoreList);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the owner shows others then.
  useEffect(() => handleStoreList(stores), [stores, seeAllStores]);

  // Counts the stores that are shown, not all that exist: with five in stores and one in storeData
  // this is false.
  const hasSeveral = storeData.length > 1;
  // A lone store leaves nothing to choose between, so it is hidden, but as the result of a search
  // it has to appear.
  const shown = hasSeveral || searchStore ? storeData : [];
  // Worked out from shown, so that the index used below points to the same store in both; sorting
  // or filtering one alone would mix up the colours. Without any circleColors the remainder is NaN
  // and each entry is undefined.
  const colours = circleColoursOf(shown, props.circleColors);

  // A search hides the heading but keeps the footer, even with no results, so a store that was not
  // found can still be added. Both popups are mounted whatever the number of stores, and the owner
  // can open them over an empty list.
  return (
    <View>
      {hasSeveral && !searchStore && <ListHeader {...props} />}
      {shown.map((store, index) => {
        // A store that is not verified can't be pressed. Its row also stops being a single
        // accessible element, so that a screen reader can reach the status link inside the card.
        const verified = isVerified(store, isShowJiraValidationWarning);
        return (
          <TouchableOpacity
            key={store.storeId}
            {...identified(`sl_list_item_${store.storeId}`)}
            accessible={verified}
            disabled={!verified}
            onPress={() => props.handleSelectedStore?.(store.storeId)}
          >
            <StoreCard
              store={store}
              verified={verified}
              searchStore={searchStore}
              showCircularView={props.showCircularView}
              backgroundColor={colours[index]}
              image={store.image}
              sideId={props.sideId}
              translate={texts}
              onPressCheckStatus={({ issueLink }) => {
                // The link is handed over along with the request to open the popup, because
                // EnrolmentPopup takes it from the props when the user confirms. An undefined
                // issueLink is passed on too, so the link of a store asked about earlier does not
                // linger.
                setJiraLink(issueLink);
                setShowJiraStatusConfirmationModal(true);
              }}
              titleTextStyle={props.storeItemTitleStyle}
              arrowStyle={props.arrowStyle}
              containerStyle={props.containerStyle}
              circleStyle={props.circleStyle}
              imgStyle={props.imgStyle}
            />
          </TouchableOpacity>
        );
      })}
      {(hasSeveral || searchStore) && !props.addStoreFeature && (
        <StoreFooterView
          title={texts.MyProfileView_store_missing}
          subTitle={texts.MyProfileView_add_new_store}
          onPress={props.showStoreConfirmationModal}
        />
      )}
      <EnrolmentPopup {...props} />
      <NewStorePopup
        visible={props.showNewStoreConfirmationPopUp}
        picture={props.imgSourceUrl}
        translate={texts}
        onCall={props.onCallButtonClick}
        onClose={props.closeNewStoreConfirmationModal}
      />
    </View>
  );
}

/**
 * The total comes from stores, not from storeData, so the link can name the full number while only
 * the first few are drawn.
 */
function ListHeader({ stores, showSeeAll = false, seeAllStores = false, translate: texts, ...props }: StoreListProps) {
  const link = seeAllStores ? texts.MyStoreView_see_less : texts.MyProfileView_see_all;
  // The title is dropped only if there are more stores than DefaultNoOfStores and no link to reach
  // the rest. With 12 stores and showSeeAll, the see-all text is followed by '(12)'; once
  // seeAllStores is set, the see-less text stands without a number.
  return (
    <StoreHeaderView
      title={showSeeAll || stores.length <= DefaultNoOfStores ? texts.MyProfileView_your_stores : undefined}
      subTitle={showSeeAll ? link : undefined}
      count={showSeeAll && !seeAllStores ? stores.length : undefined}
      onPress={props.handleSeeAllStores}
      textContainer={props.textContainer}
      titleTextStyle={props.storeTitleStyle}
    />
  );
}

/**
 * Confirming and dismissing report through different callbacks, so the owner has to lower the flag
 * in both.
 */
function EnrolmentPopup({ translate: texts, jiraLink, ...props }: StoreListProps) {
  const { handleOpenUrl } = useGlobal();
  // The flag's value need not be a string; anything else is replaced by null before it goes to
  // handleOpenUrl.
  const { Registration_JiraValidation: address } = useFeatureFlagHook();
  return (
    <JiraWarningPopup
      visible={!!props.showJiraStatusConfirmationPopUp}
      headerText={texts.Verification_Personal_Documentation}
      messageText={texts.Verification_access_jira_process_desc}
      confirmationText={texts.Verification_check_validation_status}
      onConfirm={() => {
        // The popup is told to close before the link opens, so that it is not still waiting when
        // the user comes back. The store's own link goes first, the address from the flag second.
        props.setShowJiraStatusConfirmationModal(false);
        handleOpenUrl(jiraLink, typeof address === 'string' ? address : null);
      }}
      onCloseModal={props.closeJiraStatusConfirmationModal}
    />
  );
}
