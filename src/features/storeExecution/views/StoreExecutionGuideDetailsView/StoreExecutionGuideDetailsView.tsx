/*
 * Shows the good and bad examples for the photos of a target side by side and leads on to the
 * target's own screen. The title comes from the target in the store, the tips from the content
 * entries, and both are read in the current language.
 */
import { StyleSheet, View } from 'react-native';

import { StoreExecutionGuideTypes } from '@/config/constants/activities';
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { FooterButton } from '@/features/photoTasks/components/FooterButton';
import { GuidelineColumn } from '@/features/photoTasks/components/GuidelineColumn';
import { GuidelinesPage } from '@/features/photoTasks/components/GuidePages';
import { useStoreContent } from '@/features/sellMore/hooks/useStoreContent';
import { useStoreExecutionTarget } from '@/features/storeExecution/hooks/useStoreExecutionTarget';
import { useNavigate, useTranslate } from '@/hooks';
import { share } from '@/theme';
import { textIn } from '@/utils/texts';

export function StoreExecutionGuideDetailsView() {
  const { storeExecutionId, title, language } = useStoreExecutionTarget();
  const { SellMoreViewTranslation: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  // Takes the first entry; it is undefined when there are none.
  const [guide] = useStoreContent(ContentTag.STORE_EXECUTION_GUIDE).entries;
  // The id comes from the route rather than the target, so going on works even when the target is
  // missing.
  const goOn = () => RedirectToView(views.storeExecutionDetail, { storeExecutionId });

  // Finds a list by its id, not its position. A missing guide, list or items array gives no tips,
  // so the column is still drawn.
  function column(listId: string) {
    const list = guide?.lists.find(({ id }) => id === listId);
    return {
      title: textIn(list?.title, language),
      tips: list?.items?.map(({ content }) => textIn(content, language)) ?? [],
    };
  }

  return (
    <GuidelinesPage
      title={title}
      subtitle={texts.storeExecution_Photo_Guidelines}
      footer={<FooterButton title={texts.StoreExecutionContinueBtn} onPress={goOn} testID="continue_btn" />}
    >
      <View style={styles.columns}>
        <GuidelineColumn isHtml kind="good" {...column(StoreExecutionGuideTypes.successGuidelines)} />
        <GuidelineColumn isHtml kind="bad" {...column(StoreExecutionGuideTypes.failureGuidelines)} />
      </View>
    </GuidelinesPage>
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: 'row', padding: share(4) } });
