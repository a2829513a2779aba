/*
 * Shows an add button for a line, or its stepper and label once useAddToBasket says that it has
 * one. AddToBasket settles the id and the React key, and LineControl draws what the hook returns
 * for that line. Button and stepper both report their use through onUse, which comes from
 * useControlKey together with the key. The question about a conflict stands beside either of them,
 * and its answers go back to the hook.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { BasketQuestion } from '@/features/basket/components/adding/BasketQuestion';
import { IncrementCounter } from '@/features/basket/components/adding/IncrementCounter';

import { styles } from './styles';
import type { AddToBasketProps, LineProps } from './types';
import { useAddToBasket } from './useAddToBasket';
import { useControlKey } from './useControlKey';

/**
 * Everything but onUse is handed to the hook as the line, so a new prop of the line reaches it
 * without a change here.
 */
function LineControl({ onUse, ...line }: LineProps & { onUse(): void }) {
  const { id, testIDContext } = line;
  const { hasStepper, stepper, label, add, conflict, replaceBasket, keepBasket } = useAddToBasket(line);

  return (
    <View {...identified(`vw_add_to_basket${id}`)} style={[styles.row, line.containerStyle]}>
      {hasStepper ? (
        <View
          {...identified(`vw_increment_counter_and_sold_in_multiple_unit_container_${id}`)}
          style={[styles.stepper, line.innerContainerStyle]}
        >
          <IncrementCounter
            {...stepper}
            onUse={onUse}
            isRewardBasket={line.isRewardBasket}
            btnContainerStyle={line.btnContainerStyle}
            testID="increment_counter_card"
            testIDContext={testIDContext}
            minusButtonTestID={line.minusButtonTestID}
            textFieldTestID={line.textFieldTestID}
            plusButtonTestID={line.plusButtonTestID}
          />
          {label !== undefined && (
            <Text {...identified(`sold_in_multiple_unit_text_${id}`)} style={styles.label}>
              {label}
            </Text>
          )}
        </View>
      ) : (
        <Button
          title={line.title}
          onPress={() => {
            // Runs before add, so the use is reported by the time the basket changes.
            onUse();
            add();
          }}
          mainContainer={styles.buttonBox}
          style={[styles.button, line.btnStyle]}
          textStyle={styles.buttonText}
          testID={`add_to_basket_btn${id}`}
          testIDContext={testIDContext}
        />
      )}
      <BasketQuestion about={conflict} translate={line.translate} onReplace={replaceBasket} onKeep={keepBasket} />
    </View>
  );
}

/** The add button of a line, and its stepper once it holds a quantity. */
export const AddToBasket = memo(function AddToBasket(props: AddToBasketProps) {
  // The item's id serves when none is passed, and the empty string when there is no item either.
  // The result is set after the spread props, so the hook and the test ids see the same id.
  const id = props.id ?? props.item?.id ?? '';
  // React builds a new LineControl, with fresh state, whenever the key changes, so the key decides
  // how long a typed or waiting number can live.
  const { key, onUse } = useControlKey(id);
  // One that keeps the quantity itself always holds something of its product.
  return <LineControl key={props.isSkuModal ? id : key} {...props} id={id} onUse={onUse} />;
});
