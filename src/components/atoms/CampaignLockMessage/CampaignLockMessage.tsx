/*
 * Draws a lock on a round disc with a message beside it, all in one capsule. The message comes in
 * as tags and is handed to BoldMessage, so no wording is set here.
 */
import { View } from 'react-native';

import { BoldMessage } from '@/components/atoms/BoldMessage';
import { Icon } from '@/components/atoms/Icon';
import type { BoldMessageTag } from '@/utils/boldMessages';

import { styles } from './styles';

interface CampaignLockMessageProps {
  messageRenderTags: readonly BoldMessageTag[];
  /**
   * Ends the IDs of the three views and of the message, so give each message on a screen its own
   * value to tell them apart.
   */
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
        <BoldMessage
          tags={messageRenderTags}
          style={styles.text}
          testID={`tx_target_campaign_lock_message_container_${testID}`}
        />
      </View>
    </View>
  );
}
