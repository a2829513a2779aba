/*
 * Draws the marketing consents as checkboxes, with one box that stands for all of them, and below
 * them a text on withdrawal and a link to the privacy policy. It keeps no state of its own: the
 * ticks come in through `consent`, and a press only reports which box was hit, so a tick changes
 * once the parent passes new values down. The link's address is looked up in the content data of
 * the global store.
 */
import { CheckBox } from '@/components/atoms/CheckBox';
import { Text } from '@/components/atoms/Text';
import { ConsentType } from '@/config/constants/account';
import { ContentTag } from '@/config/content/contentTags';
import { addressOf } from '@/features/registration/forms/legalRows';
import type { MarketingConsent } from '@/features/registration/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/**
 * Rows are drawn in this order, and all but the `selectAll` row are indented, so that one has to
 * stay first to read as the heading of the others. `as const` keeps the literal types that let a
 * row index `consent` and `texts`.
 */
const boxes = [
  [ConsentType.selectAll, 'registrationView_registration_consent_info', 'registration_checkbox_text_full_consent'],
  [
    ConsentType.pushNotification,
    'registrationView_registration_push_notification_consent',
    'registration_checkbox_text_email_consent',
  ],
  [
    ConsentType.smsNotification,
    'registrationView_registration_SMS_notification_consent',
    'registration_checkbox_text_sms_consent',
  ],
] as const;

interface MarketingBoxesProps {
  consent: MarketingConsent;
  /**
   * Gets the box that was pressed, not its new value; the receiver works out what the press means
   * for the other boxes.
   */
  onPress: (type: keyof MarketingConsent) => void;
}

/** By which channels the user wants to hear of offers. None has to be ticked. */
export function MarketingBoxes({ consent, onPress }: MarketingBoxesProps) {
  const { Translate: texts } = useTranslate();
  const { handleOpenUrl } = useGlobal();
  // May yield no address, in which case a press on the link does nothing.
  const policy = useAppSelector(state => addressOf(state.global.contentData, ContentTag.PRIVACY_POLICY_NOTE));
  return (
    <>
      {boxes.map(([type, title, testID]) => (
        <CheckBox
          key={type}
          value={consent[type]}
          onPress={() => onPress(type)}
          title={texts[title]}
          containerStyle={type !== ConsentType.selectAll && styles.indented}
          testID={testID}
        />
      ))}
      <Text style={styles.text}>{texts.RegistrationView_registration_consent_withdraw}</Text>
      <Text style={styles.text}>
        {texts.registrationView_registration_consent_desc}{' '}
        <Text isLink onPress={() => policy && handleOpenUrl(policy)} testID="registration_textBtn_privacy_policy">
          {texts.registrationView_registration_consent_link_text}
        </Text>
      </Text>
    </>
  );
}
