import { View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { LinkButton } from '@/components/atoms/LinkButton';
import { Text } from '@/components/atoms/Text';
import { TextWithIcon } from '@/components/molecules/TextWithIcon';
import { useTranslate } from '@/hooks/useTranslate';

import { styles } from './styles';

interface ResendProps {
  /** Until a code can be asked for again. */
  countdown?: string;
  isJustSent: boolean;
  /** One more wrong code and no more are taken. */
  isLockNear: boolean;
  onResend: () => void;
  /** Without it there is no way by mail. */
  onPressEmailVerify?: () => void;
}

export function Resend({ countdown, isJustSent, isLockNear, onResend, onPressEmailVerify }: ResendProps) {
  const { Translate: texts } = useTranslate();
  return (
    <View {...identified('pop_verify_default_number_resend_code')} style={styles.resend}>
      {countdown ? (
        <Text style={styles.countdown}>
          {texts.Authentication_didnt_get_it_label} <Icon type={Icon.Types.Feather} name="clock" style={styles.clock} />
          <Text style={styles.bold}>
            {' '}
            {texts.Authentication_get_the_code_back_in} {countdown} {texts.Authentication_sec}
          </Text>
        </Text>
      ) : (
        <>
          <LinkButton
            title={texts.Authentication_didnt_get_it_label}
            btnLinkTitle={texts.Authentication_resend_code_label}
            onPress={onResend}
            viewStyle={styles.link}
            linkBtnStyle={styles.linkText}
            testID="pop_verify_default_number_txt_didnt_get_it_label"
          />
          {onPressEmailVerify && (
            <LinkButton
              title={texts.Authentication_or_label}
              btnLinkTitle={texts.Authentication_by_email_label}
              onPress={onPressEmailVerify}
              viewStyle={styles.link}
              linkBtnStyle={styles.linkText}
              testID="btn_resend_code_button"
            />
          )}
        </>
      )}
      {isJustSent && (
        <TextWithIcon
          iconType={Icon.Types.Feather}
          iconName="info"
          title={texts.Authentication_resend_notification_text}
          textStyle={styles.noticeText}
        />
      )}
      {isLockNear && (
        <View {...identified('vw_input_error_text_second_attempt')}>
          <TextWithIcon
            iconType={Icon.Types.Feather}
            iconName="alert-triangle"
            title={texts.Authentication_resend_code_lock_alert}
            style={styles.warning}
            textStyle={styles.noticeText}
          />
        </View>
      )}
    </View>
  );
}
