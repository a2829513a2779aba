/*
 * Picks one of three outcomes for the foot of a product card: a button that opens the product,
 * nothing at all, or the basket control. The permission is tested before the stock, so a
 * browse-only store keeps its button even when the product is out of stock.
 */
import { Button } from '@/components/atoms/Button';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { styles as addStyles } from '@/features/basket/components/adding/AddToBasket/styles';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';

import { controlIds, type ListCardProps } from './shared';
import { styles } from './styles';

interface ProductStatusProps extends Pick<ListCardProps, 'data' | 'translate' | 'permission'> {
  redirectToProductProof(): void;
}

/** The foot of a card: what the store can do with the product. */
export function RenderProductStatus({ data, translate, permission, redirectToProductProof }: ProductStatusProps) {
  if (isBrowseOnly(permission)) {
    return (
      <Button
        title={translate.View_product_label}
        onPress={redirectToProductProof}
        mainContainer={styles.viewProduct}
        style={addStyles.button}
        textStyle={addStyles.buttonText}
        testID="view_product_btn"
      />
    );
  }
  // Reached only when the browse-only test has failed; null leaves the foot of the card empty.
  if (data.outStock) return null;
  return (
    <AddToBasket
      {...controlIds}
      item={data}
      title={translate.OrderView_product_catalogue_add_to_basket}
      translate={translate}
      containerStyle={styles.control}
    />
  );
}
