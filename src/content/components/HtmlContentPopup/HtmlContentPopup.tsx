/*
 * Assembles a window from the state that useHtmlContentPopup returns: a header, then either a
 * loader or the document, and a further loader tied to the PDF download. Two separate consents can
 * appear. The one for the selected document scrolls along after its text when
 * isSingleHyperLinkCheckBox is set; the one for data protection stands below the scrolling part.
 * Continuing in either reports to the caller's setters and then closes the popup.
 */
import { View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { SafeView } from '@/components/atoms/SafeView';
import { TextWithIcon } from '@/components/molecules/TextWithIcon';
import { DocumentConsent } from '@/content/components/DocumentConsent';
import { DocumentHeader } from '@/content/components/DocumentHeader';
import { DocumentScroll } from '@/content/components/DocumentScroll';
import { DocumentText } from '@/content/components/DocumentText';
import { Window } from '@/platform/window';
import { HtmlContentViewStyle as looks } from '@/theme';

import { styles } from './styles';
import type { HtmlContentPopupProps } from './types';
import { useHtmlContentPopup } from './useHtmlContentPopup';

/** Shows a document over a form, and can take its acceptance back to it. */
export function HtmlContentPopup(props: HtmlContentPopupProps) {
  const { visible = false, onCloseModal, isSingleHyperLinkCheckBox = false } = props;
  // Runs whether or not the popup is visible, so its state outlives a closing for as long as the
  // caller keeps the component mounted.
  const popup = useHtmlContentPopup(props);
  // The document can still be undefined once loading has ended. DocumentScroll then shows its
  // not-found text and drops its children, so the acceptance box never appears without a text to
  // accept.
  const { document, acceptance, consent } = popup;

  return (
    <Window visible={visible} onLeave={onCloseModal} animationType="slide" testID="version_update_html_content_popup">
      <SafeView style={looks.container}>
        <DocumentHeader
          leftIconName="x"
          onBackClick={onCloseModal}
          headerText={popup.headerText}
          isShowDownloadIcon={popup.hasDownload}
          handleDownloadClick={popup.createPDF}
        />
        {popup.isLoading ? (
          <Loader loading />
        ) : (
          <>
            <DocumentScroll
              document={document}
              loadState={popup.loadState}
              notice={
                isSingleHyperLinkCheckBox && (
                  <TextWithIcon
                    iconType={TextWithIcon.Types.AntDesign}
                    iconName="warning"
                    title={popup.warning}
                    style={styles.warning}
                  />
                )
              }
            >
              <DocumentText html={document?.html} />
              {isSingleHyperLinkCheckBox && (
                <DocumentConsent {...acceptance} checkBoxTestID="html_content_privacy_notice_checkbox" />
              )}
            </DocumentScroll>
            {popup.hasConsent && (
              <View style={styles.consent}>
                <DocumentConsent {...consent} checkBoxTestID="html_content_checkbox" />
              </View>
            )}
          </>
        )}
        <Loader loading={popup.isDownloadLoading} />
      </SafeView>
    </Window>
  );
}
