/*
 * Closes a list with a wavy border and a button that leads to the basket.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { stackViews, views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { styles } from './styles';

/** The end of the lists of racks and of returns. */
export function BackToBasket({ title, testID }: { title: string; testID: string }) {
  const { RedirectToView } = useNavigate();
  // The target is nested: the main tabs, in them the basket's tab, and in that the basket's own
  // view. Each level needs its own name.
  const goBack = () =>
    RedirectToView(views.MainTab, { screen: stackViews.basketTab, params: { screen: views.basket } });
  return (
    <View testID="vw_footer_wavy_border_container" style={styles.footer}>
      <WavyBorder style={styles.border} />
      <Button title={title} onPress={goBack} style={styles.button} textStyle={styles.text} testID={testID} />
    </View>
  );
}
