import { HeaderShownContext } from '@react-navigation/elements';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useContext } from 'react';
import { View } from 'react-native';

import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { Header } from '@/components/organisms/Header';
import { views } from '@/config/views';

import { styles } from './styles';

/** Stands for every screen that has no code yet, and names it. */
export function NotBuiltView() {
  const { name } = useRoute();
  const navigation = useNavigation();
  const hasHeader = useContext(HeaderShownContext);
  const isHome = name === views.home;

  return (
    <SafeView style={styles.screen}>
      {!hasHeader && <Header isHome={isHome} isLeftContainer={isHome || navigation.canGoBack()} />}
      <View testID={`vw_not_built_${name}`} style={styles.message}>
        <Text>{name}</Text>
      </View>
    </SafeView>
  );
}
