import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

/** Stands for every screen that has no code yet, and names it. */
export function NotBuiltView() {
  const { name } = useRoute();
  return (
    <SafeView style={styles.screen}>
      <View testID={`vw_not_built_${name}`} style={styles.message}>
        <Text>{name}</Text>
      </View>
    </SafeView>
  );
}
