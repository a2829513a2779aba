/*
 * Shows the quantity control `AddToBasket` in several modes, followed by one pop-up for each value
 * of `ExpressOrderPopUpType`. `Modes` reads texts, the site id and two sample products from hooks
 * and hands them down as props. The only state kept here is the quantity of the offer; whether a
 * pop-up is open comes from its `Opener`, together with the function that closes it.
 */
import { useState } from 'react';

import { ProductCardContentWrapper } from '@/components/atoms/ProductCardContentWrapper';
import { ProductCardWrapper } from '@/components/atoms/ProductCardWrapper';
import { Text } from '@/components/atoms/Text';
import { useEnv } from '@/config/build';
import { ExpressOrderPopUpType } from '@/config/constants/orders';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { useSampleProducts } from '@/controls/sampleProducts';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { SuggestedOrderPopUp } from '@/features/orders/components/SuggestedOrderPopUp';
import { useTranslate } from '@/hooks/formats/useTranslate';

/**
 * The points stand here twice, as the number 100 and as the text '100', so the two have to be
 * changed together.
 */
const voucher = {
  id: 'voucher',
  points: 100,
  pointsDisplay: '100',
  taxRate: 0,
  topUpPoints: 0,
  topUpAmountDisplay: '',
};

/**
 * The pop-ups come from the values of the enum, so a value added there gets its opener without a
 * change here. All three callbacks of a pop-up are the same `close`, so no choice leads away from
 * the page.
 */
function Modes() {
  const { Translate: translate, DepositTranslation } = useTranslate();
  const { API_SITE_ID } = useEnv();
  const { plain, rack } = useSampleProducts();
  // Starts at 6 and takes whatever `onChangeQuantity` reports. A report of 7 changes the heading
  // of that example to end in 7, which makes the callback visible.
  const [offered, setOffered] = useState(6);
  // Spread before the other props, so a prop of the same name written after it would win.
  const texts = { translate, DepositTranslation, title: translate.OrderView_product_catalogue_add_to_basket };
  return (
    <>
      <Example name="A product, in the frames of a line">
        <ProductCardWrapper>
          <ProductCardContentWrapper>
            <Text>{plain.displayName}</Text>
            <AddToBasket {...texts} item={plain} />
          </ProductCardContentWrapper>
        </ProductCardWrapper>
      </Example>
      <Example name="A deposit with a maximum">
        <AddToBasket {...texts} isDepositRack isAfhStore id="deposit_rack" item={rack} />
      </Example>
      <Example name="A reward">
        <AddToBasket {...texts} isRewardBasket hideSoldMultipleLabel item={voucher} />
      </Example>
      <Example name="A line that the suggested order lacks">
        <AddToBasket {...texts} isSuggestedOrder item={plain} />
      </Example>
      <Example name={`An offer that keeps its own quantity: ${offered}`}>
        <AddToBasket {...texts} isSkuModal onChangeQuantity={setOffered} item={plain} />
      </Example>
      {Object.values(ExpressOrderPopUpType).map(kind => (
        <Opener key={kind} name={kind}>
          {(isOpen, close) => (
            <SuggestedOrderPopUp
              visible={isOpen}
              PopupType={kind}
              translate={translate}
              API_SITE_ID={API_SITE_ID}
              count={24}
              totalAmount={plain.netPrice}
              extraData={{ categoryName: 'Biscuits & cakes' }}
              onGoToBasket={close}
              onContinueShoppingClick={close}
              onDismiss={close}
            />
          )}
        </Opener>
      ))}
    </>
  );
}

export default function Quantities() {
  return (
    <InMarket>
      <Modes />
    </InMarket>
  );
}
