/*
 * Puts a numbered heading and a wavy border above the shared password form. The form's state stays
 * with the caller and passes through to CreatePassword.
 */
import { View } from 'react-native';

import { WavyBorder } from '@/components/atoms/WavyBorder';
import { CreatePassword } from '@/features/passwords/components/CreatePassword';
import { ChileRegistrationStepTitle } from '@/features/registration/components/ChileRegistrationStepTitle';
import type { PasswordForm } from '@/features/registration/hooks/useCommonRegistration';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface ChoosePasswordStepProps extends PasswordForm {
  subTitleText: string;
  stepNum: number;
  /**
   * Not read here; it reaches CreatePassword with the rest of the props.
   */
  isHelpCircleEnable?: boolean;
}

/** The last step in the markets that number them. */
export function ChoosePasswordStep({ subTitleText, stepNum, ...form }: ChoosePasswordStepProps) {
  const { Translate: texts } = useTranslate();
  // The two props after the spread win over values of the same name in form, so a caller can't
  // bring the form's own header back.
  return (
    <>
      <View style={styles.heading}>
        <ChileRegistrationStepTitle subTitleText={subTitleText} stepNum={stepNum} />
        <WavyBorder style={styles.border} />
      </View>
      <CreatePassword {...form} isHeaderEnable={false} nextBtnText={texts.Authentication_complete_label} />
    </>
  );
}
