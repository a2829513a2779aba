/*
 * Wraps the shared terms block in a scrolling screen and fixes its texts, its single box and its
 * next button. The caller owns the tick, the popup's flag and the tag of the document to show. A
 * press on the link sets the tag and raises the flag, and both return as props that open the
 * popup.
 */
import { ScrollView } from 'react-native';

import { SafeView } from '@/components/atoms/SafeView';
import { ContentTag } from '@/config/content/contentTags';
import { TermsAndConditionUpdate } from '@/content/components/TermsAndConditionUpdate';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface TermsConditionsProps {
  /** Whether the box is ticked. */
  termsConditions: boolean;
  setTermsConditions: (isTicked: boolean) => void;
  /**
   * Has to be the value that `setContentType` changes, since the popup picks its document by it.
   */
  contentType: string;
  setContentType: (tag: string) => void;
  showContentPopUp: boolean;
  setShowContentPopUp: (isShown: boolean) => void;
  isShowTermErrorView?: boolean;
  /**
   * Reaches the block through `others`, as do `contentType`, `showContentPopUp` and
   * `setShowContentPopUp`.
   */
  setLoginStep: (step: number) => void;
}

/** The log-in's step for users of the former system, who accept the terms before they choose a password. */
export function TermsConditions({
  termsConditions,
  setTermsConditions,
  setContentType,
  isShowTermErrorView,
  ...others
}: TermsConditionsProps) {
  const { Translate: texts } = useTranslate();
  // Sets the tag together with the flag, so that the popup doesn't open on a document chosen
  // earlier.
  const openTerms = () => {
    setContentType(ContentTag.TERMS_AND_CONDITION);
    others.setShowContentPopUp(true);
  };

  // `others` is spread first, so the props written out after it win over any of the same name.
  return (
    <SafeView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <TermsAndConditionUpdate
          {...others}
          title={texts.Authentication_terms_and_condition_title}
          description={texts.Authentication_terms_and_condition_message}
          isShowCheckBox
          checkboxTitle={texts.registrationView_registration_store_terms_checkbox_first}
          checkboxSubTitle={texts.registrationView_registration_store_terms_checkbox_second}
          setValue={termsConditions}
          setFunction={setTermsConditions}
          onTextPress={openTerms}
          isError={isShowTermErrorView}
          errorText={texts.Authentication_Terms_and_condition_warning_message}
          termsConditionsLoginMigrationFlow
        />
      </ScrollView>
    </SafeView>
  );
}
