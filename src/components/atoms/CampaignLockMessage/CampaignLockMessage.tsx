import { View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import type { BoldMessageTag } from '@/utils/boldMessages';

import { styles } from './styles';

interface CampaignLockMessageProps {
  messageRenderTags: readonly BoldMessageTag[];
  testID: string;
}

/** What a campaign that is not joined yet asks for and pays. */
export function CampaignLockMessage({ messageRenderTags, testID }: CampaignLockMessageProps) {
  return (
    <View testID={`vw_target_campaign_lock_message_container_${testID}`} style={styles.capsule}>
      <View testID={`vw_target_campaign_lock_message_icon_container_${testID}`} style={styles.disc}>
        <Icon type={Icon.Types.MaterialCommunityIcons} name="lock-outline" style={styles.lock} />
      </View>
      <View testID={`vw_target_campaign_lock_message_text_container_${testID}`} style={styles.message}>
        <Text testID={`tx_target_campaign_lock_message_container_${testID}`} style={styles.text}>
          {messageRenderTags.map(
            ({ key, message, bold }) =>
              !!message && (
                <Text key={key} testID={`vw_target_campaign_lock_message_text_${key}`} style={bold && styles.bold}>
                  {message}
                </Text>
              ),
          )}
        </Text>
      </View>
    </View>
  );
}
