/*
 * The screen of frequent questions: a help card, the questions by category, a way to contact
 * support, a picture and the helpline. useFAQ supplies the categories, the general help entry and
 * the state of the helpline popup, while useLanguage gives the code that picks the texts. Each
 * block has its own condition, so the screen can be partly filled when one source is empty.
 */
import { ScrollView, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { SafeView } from '@/components/atoms/SafeView';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyList } from '@/components/molecules/EmptyList';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { FailureModalPopup } from '@/components/organisms/FailureModalPopup';
import { Header } from '@/components/organisms/Header';
import { useLanguage } from '@/content/useLanguage';
import { CollapseData } from '@/features/support/components/faq/CollapseData';
import { FAQContactUs } from '@/features/support/components/faq/ContactCard';
import { FaqCard } from '@/features/support/components/faq/FaqCard';
import { useFAQ } from '@/features/support/hooks/faq/useFAQ';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';

import { styles } from './styles';

export function FaqView() {
  const { Translate, FaqTranslation: texts } = useTranslate();
  const { currentLanguageCode: language } = useLanguage();
  const { onPressMobileNumberClick } = useGlobal();
  const faq = useFAQ();
  // Only the first general entry is used. With an empty list help is undefined, which the lines
  // below allow for.
  const [help] = faq.faqGeneral;
  // The question mark covers a missing entry only: an entry that exists must have an images array,
  // though it may be empty.
  const picture = help?.images[0];
  // True as soon as there is one category or a help entry. It holds back the heading, the helpline
  // card and the footer, so an empty screen shows none of them.
  const hasContent = faq.contentData.length > 0 || !!help;

  // The help card depends on its content in the current language, so a title alone does not bring
  // it up. The picture is tested separately and can appear without that card. With a help entry
  // but no categories, the heading for the questions still shows, followed by the empty state. The
  // contact card needs both its flag and its text. In the popup, the button passed as try again is
  // the one that calls the helpline number, while cancelling and closing share one handler.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={texts.help} />
      <ScrollView testID="vw_faq_container" contentContainerStyle={styles.content}>
        {!!help?.content?.[language] && (
          <>
            <FaqCard title={help.title?.[language]} subHeadingTitle={help.content[language]} />
            <Border />
          </>
        )}
        {hasContent && <FaqCard title={texts.frequently_asked_question} />}
        <CollapseData
          contentData={faq.contentData}
          currentLanguageCode={language}
          enableValue={faq.enableValue}
          iconDown="chevron-down"
          iconUp="chevron-up"
          testId="faq"
        />
        {faq.contentData.length === 0 && <EmptyList isCompact loadState={faq.loadState} />}
        {faq.isShowContactUsSection && !!texts.contactUsDescription && (
          <FAQContactUs
            messageText={texts.contactUsDescription}
            btnTitle={texts.contactUs}
            onSelectAction={faq.handleContactUsBtnPress}
          />
        )}
        {!!picture?.image && (
          <>
            <FaqCard title={picture.imageText?.[language]} />
            <Border />
            <View testID="vw_faq_image" style={styles.pictureBox}>
              <FastImage imagePath={picture.image} resizeMode="scale-down" imageWrapperStyle={styles.picture} />
            </View>
          </>
        )}
        {hasContent && (
          <>
            <HelplineCard backgroundType={2} />
            <PrivacyPolicyFooter footerContainerStyle={styles.footer} />
          </>
        )}
      </ScrollView>
      <FailureModalPopup
        testID="faq_call_helpline_modal_popup"
        visible={faq.callHelplineModalVisibility}
        headerText={Translate.Helpline_Please_contact_to_the_helpline}
        messageText={Translate.Helpline_Call_our_helpline_for_further_assistance}
        tryAgainText={Translate.Helpline_call_help_center}
        onTryAgain={() => onPressMobileNumberClick(Translate.Helpline_number)}
        cancelButtonText={Translate.Profile_cancel}
        onCancel={faq.closeHelplineModal}
        onCloseModal={faq.closeHelplineModal}
        showHelpLineBanner
      />
    </SafeView>
  );
}

/**
 * Can be on the screen twice, under the help card and under the picture's title, so a test that
 * looks for its testID has to allow for two matches.
 */
function Border() {
  return (
    <View testID="vw_wavy_border_container" style={styles.border}>
      <WavyBorder style={styles.wave} />
    </View>
  );
}
