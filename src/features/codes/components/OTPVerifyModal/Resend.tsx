/*
 * Fills the foot of the code card with either the time left or the links for another code, never
 * both. The hook behind the dialog supplies the countdown, so the switch to the links comes with
 * its next render.
 */
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { InlineLink } from '@/features/codes/components/InlineLink';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface ResendProps {
  /** Until a code can be asked for again. */
  countdown?: string;
  onResend: () => void;
  /** Without it there is no way by mail. */
  onPressEmailVerify?: () => void;
}

/**
 * Keeps no timer of its own.
 */
export function Resend({ countdown, onResend, onPressEmailVerify }: ResendProps) {
  const { Translate: texts } = useTranslate();
  // Undefined and an empty string both bring the links. The no-break space below keeps the number
  // and its unit on one line, and the leading blank parts the text from the clock.
  if (countdown) {
    return (
      <Text style={styles.countdown}>
        {texts.Authentication_didnt_get_it_label} <Icon type={Icon.Types.Feather} name="clock" style={styles.clock} />
        <Text style={styles.bold}>
          {` ${texts.Authentication_get_the_code_back_in} ${countdown}\u00a0${texts.Authentication_sec}`}
        </Text>
      </Text>
    );
  }
  return (
    <>
      <InlineLink
        title={texts.Authentication_didnt_get_it_label}
        link={texts.Authentication_resend_code_label}
        onPress={onResend}
        testID="pop_verify_default_number_txt_didnt_get_it_label"
      />
      {onPressEmailVerify && (
        <InlineLink
          title={texts.Authentication_or_label}
          link={texts.Authentication_by_email_label}
          onPress={onPressEmailVerify}
          testID="btn_resend_code_button"
        />
      )}
    </>
  );
}
