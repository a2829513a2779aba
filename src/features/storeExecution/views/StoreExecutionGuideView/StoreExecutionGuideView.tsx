/*
 * Introduces a target with its detail text and picture, and leads on to the photo guidelines. The
 * target is looked up by the id in the route, and the same id is passed to the next screen.
 */
import { StyleSheet } from 'react-native';

import { FastImage, Text } from '@/components/atoms';
import { views } from '@/config/routes/views';
import { FooterButton } from '@/features/photoTasks/components/FooterButton';
import { IntroductionPage } from '@/features/photoTasks/components/GuidePages';
import { lightMarkup } from '@/features/sellMore/components/ChallengePage';
import { useStoreExecutionTarget } from '@/features/storeExecution/hooks/useStoreExecutionTarget';
import { useNavigate, useTranslate } from '@/hooks';
import { DomineRegular, share } from '@/theme';
import { textIn } from '@/utils/texts';

/**
 * The spread comes first, so the font and sizes here win over those of lightMarkup.
 */
const heading = { ...lightMarkup, fontFamily: DomineRegular, fontSize: share(5.5), lineHeight: share(7.5) };

export function StoreExecutionGuideView() {
  const { storeExecutionId, target, title, language } = useStoreExecutionTarget();
  const { SellMoreViewTranslation: texts } = useTranslate();
  const { GoBack, RedirectToView } = useNavigate();
  const goOn = () => RedirectToView(views.storeExecutionGuideDetails, { storeExecutionId });

  // A missing target leaves its text and image path undefined, while closing and going on still
  // work.
  return (
    <IntroductionPage
      title={title}
      onClose={GoBack}
      closeTestID="store_execution_guide_header_close"
      footer={<FooterButton isLight title={texts.StoreExecutionContinueBtn} onPress={goOn} testID="continue_btn" />}
    >
      <Text isHtml value={textIn(target?.targetDetailWithTags, language)} textStyle={heading} />
      <FastImage
        imagePath={target?.targetImage}
        imageWrapperStyle={styles.picture}
        imageStyle={StyleSheet.absoluteFill}
        testID="image"
      />
    </IntroductionPage>
  );
}

/**
 * The picture is positioned absolutely and gives its wrapper no height. The wrapper grows into the
 * free space, and minHeight keeps it visible when there is none.
 */
const styles = StyleSheet.create({ picture: { flexGrow: 1, minHeight: share(50) } });
