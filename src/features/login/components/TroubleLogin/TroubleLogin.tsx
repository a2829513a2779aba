/*
 * Shows a help banner on sites that are migrating and opens the answers in a bottom sheet. The
 * answers come from the stored content by tag, and the sheet picks the language from them. Banner
 * and sheet stand or fall together: without an answer in the current language neither is rendered.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Banner } from '@/components/molecules/Banner';
import { ContentTag } from '@/config/content/contentTags';
import { HtmlBottomSheet } from '@/content/components/HtmlBottomSheet';
import { useContent } from '@/content/useContent';
import { useLanguage } from '@/content/useLanguage';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

const QuestionMark = () => (
  <View style={styles.disc}>
    <Icon type={Icon.Types.Octicons} name="question" style={styles.icon} testID="question" />
  </View>
);

/** Answers the questions of users who move to the new log-in. */
export function TroubleLogin({ isMigrationSite }: { isMigrationSite: boolean }) {
  const { handleContentData } = useContent();
  const { currentLanguageCode } = useLanguage();
  const { Translate: texts } = useTranslate();
  const [isOpen, setOpen] = useState(false);

  // Uses the first entry with the tag and ignores further ones; a missing list gives undefined.
  const answers = handleContentData(ContentTag.Migration_FAQ)?.[0]?.content;
  // Stands after the hooks, which must run in the same order on each render. With language en, the
  // content {} ends here, and so does an empty text.
  if (!isMigrationSite || !answers?.[currentLanguageCode]) return null;
  return (
    <>
      <Banner
        Icon={QuestionMark}
        title={texts.Authentication_having_trouble_with_login}
        buttonTitle={texts.Authentication_read_more}
        onPress={() => setOpen(true)}
        bannerContainerStyle={styles.banner}
        testID="Banner"
      />
      <HtmlBottomSheet
        visible={isOpen}
        onCloseModal={() => setOpen(false)}
        headerText={texts.Authentication_having_trouble_with_login}
        isHelplineCard
        hasContent={answers}
        currentLanguageCode={currentLanguageCode}
      />
    </>
  );
}
