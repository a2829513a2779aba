/*
 * Draws one or two shortcut buttons, chosen by the type of the store. A CE store gets targets and
 * then products, a DO store gets one wide order button, and any other type gets order and then
 * targets. The labels are worked out first from the language, and both kinds of button share one
 * look.
 */
import { View } from 'react-native';

import { SVGButton } from '@/components/atoms/SVGButton';
import { permissions } from '@/config/constants/stores';
import { OrderDrawing, TargetsDrawing } from '@/features/points/components/drawings';
import type { Texts } from '@/filters/filterTypes';
import { share } from '@/theme';

import { styles } from './styles';

interface QuickActionButtonProps {
  onOrderClick: () => void;
  onRewardClick: () => void;
  translate: Texts<'HomeView_view' | 'HomeView_targets' | 'HomeView_products' | 'HomeView_order'>;
  storeType?: string | null;
  currentLanguageCode?: string;
}

/** Russian and Turkish say it in one word. */
function titlesIn(language: string | undefined, texts: QuickActionButtonProps['translate']) {
  const { HomeView_view: view, HomeView_targets: targets, HomeView_products: products, HomeView_order: order } = texts;
  // In Russian the order button reads the products text, so the text for `order` goes unused
  // there.
  if (language === 'ru') return { targets, products, order: products };
  if (language === 'tr') return { targets, products, order };
  // Any other language, or none, joins two texts over two lines: 'view' and 'targets' become
  // 'view\ntargets'.
  return { targets: `${view}\n${targets}`, products: `${view}\n${products}`, order: `${order}\n${products}` };
}

/** Shortcuts to what a store of this type can do. */
export function QuickActionButton({
  onOrderClick,
  onRewardClick,
  translate,
  storeType,
  currentLanguageCode,
}: QuickActionButtonProps) {
  const titles = titlesIn(currentLanguageCode, translate);
  // A missing or different type leaves both of these false, which gives the store both buttons.
  const onlyCollects = storeType === permissions.CE;
  const onlyOrders = storeType === permissions.DO;
  const look = { buttonStyle: [styles.button, onlyOrders && styles.wide], textStyle: styles.title };
  // The same button stands first or last under its own test id. The conditions of the two calls
  // exclude each other, so at most one is drawn.
  const targets = (testID: string) => (
    <SVGButton
      {...look}
      title={titles.targets}
      svgIcon={<TargetsDrawing size={share(12)} />}
      onPress={() => onRewardClick()}
      testID={testID}
    />
  );

  return (
    <View testID="quick_action_button_home_page" style={styles.row}>
      {onlyCollects && targets('svg_targets_button_atom')}
      <SVGButton
        {...look}
        title={onlyCollects ? titles.products : titles.order}
        svgIcon={<OrderDrawing size={share(12)} />}
        onPress={() => onOrderClick()}
        testID="svg_order_button_atom"
      />
      {!onlyCollects && !onlyOrders && targets('svg_reward_button_atom')}
    </View>
  );
}
