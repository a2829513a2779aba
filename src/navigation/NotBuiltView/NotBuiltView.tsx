/*
 * Draws the route's own name in the middle of an otherwise bare screen, so one component can serve
 * any number of routes.
 */
import { HeaderShownContext } from '@react-navigation/elements';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useContext } from 'react';
import { View } from 'react-native';

import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { Header } from '@/components/organisms/Header';

import { styles } from './styles';

/** Stands for every screen that has no code yet, and names it. */
export function NotBuiltView() {
  const { name } = useRoute();
  const navigation = useNavigation();
  // True when a navigator around this screen already draws a header; a second one is then left
  // out. The own header offers the way back only if there is one.
  const hasHeader = useContext(HeaderShownContext);

  return (
    <SafeView style={styles.screen}>
      {!hasHeader && <Header isLeftContainer={navigation.canGoBack()} />}
      <View testID={`vw_not_built_${name}`} style={styles.message}>
        <Text>{name}</Text>
      </View>
    </SafeView>
  );
}
