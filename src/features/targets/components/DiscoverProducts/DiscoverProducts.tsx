/*
 * Shows a campaign's products in a sheet that rises from the bottom of the screen. The parent owns
 * the visibility, the products and their load state, and gets both presses back through handlers.
 * Inside the sheet come a link to find out more, the number of products and the list itself. The
 * component is memoised, so a stable product list and stable handlers keep it from drawing again.
 */
import { memo } from 'react';
import { FlatList, type ListRenderItem, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Divider } from '@/components/atoms/Divider';
import { FastImage } from '@/components/atoms/FastImage';
import { LinkButton } from '@/components/atoms/LinkButton';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { ProductDisplayCountCard } from '@/components/atoms/ProductDisplayCountCard';
import { Text } from '@/components/atoms/Text';
import { EmptyList } from '@/components/molecules/EmptyList';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import type { LoadState } from '@/hooks/loading/loadState';
import type { OrderProduct } from '@/pricing/products/types';

import { styles } from './styles';

interface DiscoverProductsProps {
  visible: boolean;
  /**
   * Listed in the order given; ids must be unique, because they become the keys of the rows.
   */
  discoverProducts: readonly OrderProduct[];
  /**
   * Matters only while there are no products: it goes to the empty list's placeholder and nowhere
   * else.
   */
  loadState: LoadState;
  onCloseModal: () => void;
  /**
   * Called by the link above the list. The sheet doesn't close itself on that press, so the parent
   * decides what happens to it.
   */
  findOutMoreHandler: () => void;
}

/**
 * Defined outside the component, so the list gets the same function each time and has no reason to
 * redraw its rows for it. A product may come without details, and the picture then gets an
 * undefined path.
 */
const productRow: ListRenderItem<OrderProduct> = ({ item }) => (
  <>
    <View testID={`vw_discover_product_${item.id}`} style={styles.row}>
      <FastImage imagePath={item.details?.imageUrl} imageWrapperStyle={styles.picture} />
      <Text style={styles.name}>{item.displayName}</Text>
      <Text style={styles.size}>{item.displaySize}</Text>
    </View>
    <Divider />
  </>
);

/** The sheet with a campaign's products, for a store that can't order them in the app. */
export const DiscoverProducts = memo(function DiscoverProducts({
  visible,
  discoverProducts,
  loadState,
  onCloseModal,
  findOutMoreHandler,
}: DiscoverProductsProps) {
  const { texts } = useTargetWording();
  // Added as padding under the body, so the last row clears the system bar at the bottom of the
  // screen.
  const { bottom } = useSafeAreaInsets();
  // Up to three products leave the sheet as high as its content; from the fourth on it may grow to
  // fill the space.
  const isLong = discoverProducts.length > 3;
  return (
    <OverlayModal
      visible={visible}
      onCloseModal={onCloseModal}
      title={texts.Discover_products_header_label}
      showTitleBorder
      overlayStyle={styles.backdrop}
      contentContainerStyle={[styles.sheet, isLong && styles.stretched]}
      titleStyle={styles.title}
      containerStyle={[styles.body, { paddingBottom: bottom }]}
      isBodyScrolling
      renderBody={() => (
        <>
          <LinkButton
            testID="btn_discover_products_find_out_more"
            title={texts.Discover_products_earn_extra_points_label}
            btnLinkTitle={texts.Discover_products_find_out_more_label}
            onPress={findOutMoreHandler}
            viewStyle={styles.hint}
            btnText={styles.hintText}
            propTextStyle={[styles.hintText, styles.link]}
          />
          <ProductDisplayCountCard
            productsCount={discoverProducts.length}
            resultText={texts.OrderView_product_catalogue_products}
            containerStyle={styles.count}
          />
          <Divider />
          <FlatList
            data={discoverProducts}
            keyExtractor={({ id }) => String(id)}
            renderItem={productRow}
            ListEmptyComponent={<EmptyList isCompact loadState={loadState} />}
            bounces={false}
          />
        </>
      )}
    />
  );
});
