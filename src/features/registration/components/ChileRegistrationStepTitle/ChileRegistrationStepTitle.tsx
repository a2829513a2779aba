/*
 * Wraps SubHeader with a fixed welcome title, while the caller supplies the subtitle and, if there
 * is one, the step number.
 */
import { SubHeader } from '@/components/atoms/SubHeader';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

/** The heading of a step in the markets that number them. */
export function ChileRegistrationStepTitle({ subTitleText, stepNum }: { subTitleText: string; stepNum?: number }) {
  const { Translate: texts } = useTranslate();
  // The title and the step label are the Mexican view's entries, so editing those texts changes
  // this heading too.
  return (
    <SubHeader
      title={texts.MexicoRegistrationView_welcome_header_title}
      subTitle={subTitleText}
      step={stepNum}
      totalStep={texts.MexicoRegistrationView_step_label}
      style={styles.heading}
    />
  );
}
