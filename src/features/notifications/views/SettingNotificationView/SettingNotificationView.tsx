/*
 * Shows the notification settings as a column of cards, one for each channel the market offers.
 * The market's site id decides which cards appear, while `useSettingNotification` supplies the
 * state and the press handler of each switch. The screen itself stores nothing, so a switch moves
 * only when the hook returns a new value.
 */
import { ScrollView, View } from 'react-native';

import { H6, SafeView, WavyBorder } from '@/components/atoms';
import { PrivacyPolicyFooter, SettingNotificationCard } from '@/components/molecules';
import { Header } from '@/components/organisms';
import { addFeatureForCountry, removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition, keysForFeatureRemoval } from '@/config/flags/featureTables';
import { useSettingNotification } from '@/features/notifications/hooks/useSettingNotification';
import { useEnv, useTranslate } from '@/hooks';

import { styles } from './styles';

/**
 * Attributes shared by the heading and the SMS card.
 */
const general = { testID: 'vw_your_order_heading', accessibilityLabel: 'vw_setting_heading' };
/**
 * Attributes shared by the push and email cards.
 */
const further = { testID: 'vw_notification__heading', accessibilityLabel: 'vw_notification_setting_heading' };

/**
 * Builds the state and the test id together, so the id follows the switch:
 * 'vw_sms_setting_switch_btn_' with true gives 'vw_sms_setting_switch_btn_on'. The inner brackets
 * matter, because `+` binds tighter than `?` and without them the joined text would be the
 * condition, giving 'on' for both states.
 */
const switchOf = (id: string, isOn: boolean) => ({ isSwitchEnabled: isOn, testID: id + (isOn ? 'on' : 'off') });

export function SettingNotificationView() {
  const { Translate, NotificationTranslation: texts } = useTranslate();
  // Identifies the market in the three feature checks below.
  const { API_SITE_ID } = useEnv();
  const settings = useSettingNotification();

  // The defaults run in opposite directions. SMS and push appear unless the market is listed for
  // removal, while email appears only where it is listed for addition. A market in none of these
  // tables therefore gets two cards, SMS and push.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={Translate.Settings_Notifications} />
      <ScrollView contentContainerStyle={styles.content}>
        <View {...general}>
          <H6 testID="txt_your_order_heading" style={styles.heading}>
            {Translate.Settings_General_Notifications}
          </H6>
        </View>
        <View testID="vw_wavy_border_container">
          <WavyBorder style={styles.border} />
        </View>
        {!removeFeatureFromCountry(keysForFeatureRemoval.SMSPermission, API_SITE_ID) && (
          <View {...general}>
            <SettingNotificationCard
              title={Translate.Settings_Receive_SMS}
              description={Translate.Settings_Switch_Notification_Description}
              onPress={settings.onSwitchPress}
              {...switchOf('vw_sms_setting_switch_btn_', settings.isSwitchEnabled)}
            />
          </View>
        )}
        {!removeFeatureFromCountry(keysForFeatureRemoval.PushNotifications, API_SITE_ID) && (
          <View {...further}>
            <SettingNotificationCard
              title={texts.Settings_Receive_Push_Notification}
              description={texts.Settings_Switch_Push_Notification_Description}
              onPress={settings.onNotificationSwitchPress}
              {...switchOf('vw_notification_setting_switch_btn_', settings.isNotificationSwitchEnabled)}
            />
          </View>
        )}
        {addFeatureForCountry(keysForFeatureAddition.EmailPermission, API_SITE_ID) && (
          <View {...further}>
            <SettingNotificationCard
              title={texts.Settings_Receive_Email_Notification}
              description={texts.Settings_Email_Notification_Description}
              onPress={settings.onEmailNotificationToggle}
              {...switchOf('vw_email_setting_switch_btn', settings.isEmailNotificationAllowed)}
            />
          </View>
        )}
      </ScrollView>
      <PrivacyPolicyFooter />
    </SafeView>
  );
}
