/*
 * Gives basket lines a common layout: picture and name, then the caller's prices, control and
 * optional extras in fixed places. It also runs the removal: the bin opens a question through
 * `useBasket`, and the caller's `onRemove` is called only when the user agrees. The frame itself
 * never changes the basket.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { ProductCardContentWrapper } from '@/components/atoms/ProductCardContentWrapper';
import { ProductCardWrapper, type ProductFrameProps } from '@/components/atoms/ProductCardWrapper/ProductCardWrapper';
import { ProductName } from '@/components/atoms/ProductName';
import { BinImage } from '@/features/basket/components/adding/BinImage';
import { RemoveProductConfirmation } from '@/features/basket/components/adding/RemoveProductConfirmation';
import { useBasket } from '@/features/basket/hooks/useBasket';
import type { BasketProduct } from '@/pricing/basket/types';
import type { Translations } from '@/translations/useTranslation';
import { sanitizeDisplayValue } from '@/utils/texts';

import { styles } from './styles';

interface BasketLineFrameProps {
  /**
   * Supplies the picture, name and size, and is also what the bin hands over when it opens the
   * question.
   */
  product: BasketProduct;
  /**
   * Ends nearly every id in the frame, so it has to differ between lines on the same screen. The
   * bin's two ids are fixed and the same on each line.
   */
  testID: string;
  translate: Translations['Translate'];
  /** Once the user has said yes. Without it there is no bin. */
  onRemove?: () => void;
  /** Above the line. */
  heading?: ReactNode;
  /** Over the picture. */
  labels?: ReactNode;
  /** The stepper. */
  control: ReactNode;
  /**
   * Applied after the frame's own style, so the caller's values win.
   */
  style?: ProductFrameProps['wrapperStyle'];
  /** The prices. */
  children: ReactNode;
}

/** A product, deposit or return in the basket, with its bin and the question that the bin asks. */
export function BasketLineFrame({
  product,
  testID,
  translate,
  onRemove,
  heading,
  labels,
  control,
  style,
  children,
}: BasketLineFrameProps) {
  // Holds whether the question is open and which product it is about; the bin sets both, and the
  // confirmation below reads them.
  const question = useBasket<BasketProduct>();
  // Builds the ids of the nested boxes. For `detail` and a `testID` of 7 the test id is
  // vw_basket_product_detail_7, but the label is vw_product_detail_7, without "basket", so the two
  // can't be made from one string.
  const box = (name: string) => ({
    testID: `vw_basket_product_${name}_${testID}`,
    accessibilityLabel: `vw_product_${name}_${testID}`,
  });
  const title = identified(`txt_basket_product_left_detail_title_${testID}`);

  // The bin and the confirmation hang on the same `onRemove` check and should stay together, as
  // the question can only be opened from the bin. Agreeing calls `onRemove`, while closing only
  // hides the question.
  return (
    <ProductCardWrapper wrapperStyle={[styles.frame, style]}>
      {heading}
      <ProductCardContentWrapper>
        <View style={styles.pictureColumn}>
          <FastImage imagePath={product.imageUrl} imageWrapperStyle={styles.picture} testID={testID} />
          {labels}
        </View>
        <View {...box('detail')} style={styles.detail}>
          <View {...box('left_detail')} style={styles.left}>
            <View {...box('left_detail_title')}>
              <ProductName
                name={sanitizeDisplayValue(product.displayName)}
                size={product.displaySize}
                style={styles.name}
                {...title}
              />
            </View>
            {children}
          </View>
          {onRemove && (
            <View {...identified(`vw_basket_product_right_detail_${testID}`)}>
              <BinImage
                onClick={() => question.showRemoveProductPopup(product)}
                testID="to_delete"
                viewTestID="trash_can_remove_product"
                binImageWrapperStyle={styles.bin}
                binImageStyle={styles.binIcon}
              />
            </View>
          )}
        </View>
      </ProductCardContentWrapper>
      <View {...identified(`vw_product_add_to_basket_${testID}`)} style={styles.control}>
        {control}
      </View>
      {onRemove && (
        <RemoveProductConfirmation
          show={question.showRemoveProduct}
          data={question.showRemoveProductData}
          translate={translate}
          onContinue={onRemove}
          onClose={question.hideRemoveProductPopup}
        />
      )}
    </ProductCardWrapper>
  );
}
