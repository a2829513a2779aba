/*
 * Asks before an account is closed and says farewell afterwards, with two dialogs that never show
 * together, since each waits for its own value of `popup`. That state belongs to `profile`: this
 * component only reads it and calls the functions of `profile` from the buttons. Feature flags for
 * the site decide whether the description and the farewell are HTML and whether the question
 * carries the helpline banner. Links in the two texts have separate handlers.
 */
import { useState } from 'react';

import { Icon } from '@/components/atoms/Icon';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { useEnv } from '@/config/build';
import { AppImagesId } from '@/config/constants/images';
import { DeepLinkScheme } from '@/config/constants/screens';
import { ContentTag } from '@/config/content/contentTags';
import { isValidUrlRegx } from '@/config/fields/validation';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { HtmlContentPopup } from '@/content/components/HtmlContentPopup';
import type { EditProfile } from '@/features/account/hooks/useEditProfile';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { useAppImage } from '@/hooks/useAppImage';
import { links } from '@/platform/links';
import { mayOpenFromMarkup } from '@/platform/links/schemes';
import { DateFormat } from '@/utils/dateTime';
import { getMessageFromTemplate } from '@/utils/texts';

import { HtmlMessageView } from './HtmlMessageView';
import { styles } from './styles';

const {
  showHelpLineBannerAtDeleteAccountModal,
  showScrollableDeleteAccoutDescription,
  showGDPRPopUpAtDeleteAccountModal,
} = keysForFeatureAddition;

/** The question before an account is closed, and the farewell after it. */
export function AccountDeletion({ profile }: { profile: EditProfile }) {
  const { texts, popup, closePopup } = profile;
  // Concerns only the GDPR document that opens from the farewell. `popup` stays 'deleted'
  // meanwhile, so closing the document leads back to the farewell.
  const [isReading, setReading] = useState(false);
  const { API_SITE_ID } = useEnv();
  const { getAppImagesById } = useAppImage();
  const { dateTime } = useDateTime();

  // Switches the description to HTML and to scrolling at once. The container's style then becomes
  // `false`, which React Native ignores, and the margin is left to the scroll view.
  const isDescriptionHtml = addFeatureForCountry(showScrollableDeleteAccoutDescription, API_SITE_ID);
  // Puts the current date in place of `today_date`. The result is used both as the plain message
  // and as the source of the HTML version.
  const farewell = getMessageFromTemplate(texts.account_come_back_msg, {
    today_date: dateTime().format(DateFormat.DDMMYYYY),
  });

  function followQuestionLink(address: string) {
    // Runs before the link is opened, so that the question doesn't stay up over the place the link
    // leads to. Other links leave it open.
    if (address.includes(DeepLinkScheme.Consumer)) closePopup();
    // The address comes out of a text, not out of the code, so it is opened only if its check
    // allows it; otherwise nothing is opened.
    if (mayOpenFromMarkup(address)) links.open(address);
  }

  // A link in the farewell need not hold a web address. One that passes the URL check is opened;
  // any other target is taken as the request to read the GDPR document.
  function followFarewellLink(address: string) {
    if (isValidUrlRegx(address)) links.open(address);
    else setReading(true);
  }

  // In the question the secondary button carries the deletion and the primary one the cancelling,
  // so the titles and styles must not be swapped without their handlers. In the farewell,
  // `htmlContent` is undefined where the flag is off, which leaves `messageText` to be shown, and
  // `?? undefined` turns a missing picture from null into an absent prop.
  return (
    <>
      <ClearAllConfirmation
        show={popup === 'confirmDeletion'}
        iconType={Icon.Types.Feather}
        iconName="alert-triangle"
        iconStyle={styles.red}
        title={texts.Profile_delete_ask_confirmation_msg}
        titleWithHeading
        description={texts.Profile_delete_account_subtitle}
        descriptionContainerStyle={!isDescriptionHtml && styles.description}
        descriptionTextStyle={styles.descriptionText}
        isDescriptionHtml={isDescriptionHtml}
        isScrollableDescription={isDescriptionHtml}
        scrollViewConatiner={styles.description}
        onLinkPress={followQuestionLink}
        secondaryBtnTitle={texts.Profile_delete_account_confirm_btn}
        onContinue={profile.accountDeactivate}
        secondBtnStyle={styles.confirm}
        secondaryBtnTextStyle={styles.red}
        primaryBtnTitle={texts.AccountView_confirmation_cancel}
        bottomButtonRow={styles.buttons}
        closeIconType={Icon.Types.AntDesign}
        closeIconName="close"
        onClose={closePopup}
        showHelpLineBanner={addFeatureForCountry(showHelpLineBannerAtDeleteAccountModal, API_SITE_ID)}
        testID="edit_profile_view"
      />
      <ConfirmationModalPopup
        isNews
        visible={popup === 'deleted'}
        imgSourceUrl={getAppImagesById(AppImagesId.HeartBrokenImage) ?? undefined}
        imageStyle={styles.picture}
        headerText={texts.Profile_delete_sorry_msg}
        messageText={farewell}
        htmlContent={
          addFeatureForCountry(showGDPRPopUpAtDeleteAccountModal, API_SITE_ID) ? (
            <>
              <HtmlMessageView html={farewell} onLinkPress={followFarewellLink} />
              {isReading && (
                <HtmlContentPopup
                  visible
                  contentType={ContentTag.GDPR}
                  isLegalPolicyFlowAvailableWithGDPR
                  isShowDownloadIcon={false}
                  onCloseModal={() => setReading(false)}
                />
              )}
            </>
          ) : undefined
        }
        confirmationText={texts.Profile_welcome_page}
        onConfirm={profile.handleConfirmBtn}
        // Nobody goes on in a closed account.
        onLeave={profile.handleConfirmBtn}
        showHelpLineBanner
      />
    </>
  );
}
