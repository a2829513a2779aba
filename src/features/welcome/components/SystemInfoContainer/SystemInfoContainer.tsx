import { View } from 'react-native';

import { SystemInfoDescription } from '@/components/molecules/SystemInfoDescription';
import { SYSTEM_INFO_REGEX } from '@/config/fields/patterns';
import type { ContentItem } from '@/state/global/types';

import { styles } from './styles';

interface SystemInfoContainerProps {
  systemInfoDescription?: ContentItem['images'];
  languageCode: string;
}

/** What the content team says about the app, a card for each point. */
export function SystemInfoContainer({ systemInfoDescription = [], languageCode }: SystemInfoContainerProps) {
  return (
    <View style={styles.cards}>
      {systemInfoDescription.map(({ id, image, imageText }) => (
        <SystemInfoDescription
          key={id}
          testID={id}
          imagePath={image}
          // The editor puts a line break before the text.
          description={imageText?.[languageCode]?.replace('\n', '').replace(SYSTEM_INFO_REGEX, '') ?? ''}
        />
      ))}
    </View>
  );
}
