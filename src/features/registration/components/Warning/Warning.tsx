import { View } from 'react-native';

import { TextWithIcon } from '@/components/molecules/TextWithIcon';

import { styles } from './styles';

/** Says what has to be ticked before the user can go on. */
export const Warning = ({ text, testID }: { text: string; testID?: string }) => (
  <View testID={testID}>
    <TextWithIcon iconType={TextWithIcon.Types.AntDesign} iconName="warning" title={text} style={styles.warning} />
  </View>
);
