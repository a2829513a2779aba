/*
 * Lists the products of one group in a panel that slides in, below a heading with the group's
 * name. It holds no state: visibility, products and handlers are props, and a tap on a card hands
 * its row to the owner. The body goes to the modal as a render function.
 */
import { memo } from 'react';
import { FlatList, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { type ChallengeRow, type ProductRow, Types } from '@/features/sellMore/mustHaves/rows';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { HeroSkuProductInfoCard } from './HeroSkuProductInfoCard';
import { styles } from './styles';

interface PopUpProps {
  visible: boolean;
  headerText?: string;
  /**
   * Undefined when the owner has no group to show; the list then has no rows.
   */
  productsList?: ProductRow[];
  /**
   * Handed on to the cards, where it decides together with the row type which parts appear.
   */
  permission: string | null | undefined;
  /**
   * Typed for any challenge row, so the owner can use one handler for its own list and this one,
   * though only products are passed from here.
   */
  onPressItem: (product: ChallengeRow) => void;
  /** Without it there is no close button. */
  onCloseModal?: () => void;
}

/** The products of one group. Only its owner closes it. */
export const HeroSkuGroupProductsPopUp = memo(function HeroSkuGroupProductsPopUp(props: PopUpProps) {
  const { permission, onPressItem, onCloseModal } = props;
  const { SellMoreViewTranslation: texts } = useTranslate();
  // Becomes padding below the last row, so that it can scroll clear of the system's area at the
  // bottom edge. An inset of 34 gives a padding of 34, and 0 gives none.
  const { bottom } = useSafeAreaInsets();

  // The heading stands outside the list and stays in place while the products scroll. Because a
  // card can hold a quantity field, "handled" lets a button act on the first tap while the
  // keyboard is open, instead of the tap only closing it. The row type is fixed, as all rows here
  // belong to a group.
  const renderBody = () => (
    <>
      <View style={styles.heading}>
        <View style={styles.headingRow}>
          <Text testID="vw_herosku_product_list_header" style={styles.title} value={props.headerText} />
          {onCloseModal && (
            <TouchableOpacity {...identified('btn_overlay_modal_close')} hitSlop={12} onPress={() => onCloseModal()}>
              <Icon type={Icon.Types.Ionicons} name="close" style={styles.close} testID="ic_cross_icon" />
            </TouchableOpacity>
          )}
        </View>
        <Text testID="vw_herosku_product_list_description" style={styles.description}>
          {texts.heroSkuItemDescription}
        </Text>
        <WavyBorder style={styles.border} />
      </View>
      <FlatList
        data={props.productsList}
        keyExtractor={({ id }) => String(id)}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item }) => (
          <HeroSkuProductInfoCard
            type={Types.GROUP_SKU_LIST}
            data={item}
            permission={permission}
            onPress={onPressItem}
          />
        )}
      />
    </>
  );

  // The modal gets no close callback, so in this component only the close button calls
  // onCloseModal.
  return (
    <OverlayModal
      visible={props.visible}
      animationType="slide"
      enableAppStatesBackgroundHandling={false}
      contentContainerStyle={styles.panel}
      containerStyle={styles.panelBody}
      isBodyScrolling
      renderBody={renderBody}
    />
  );
});
