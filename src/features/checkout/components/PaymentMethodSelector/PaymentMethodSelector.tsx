/*
 * Shows the current payment type on a card and lets the user change it in a sheet. A tap in the
 * sheet only marks an option in local state. The choice reaches the owner through onConfirm, and
 * the card follows when a new value comes in. Whether the sheet is open is also decided by the
 * owner.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { Icon } from '@/components/atoms/Icon';
import { SelectionCard } from '@/components/atoms/SelectionCard';
import { Text } from '@/components/atoms/Text';
import { FilterTitle } from '@/components/molecules/FilterTitle';
import { FilterWrapper } from '@/components/molecules/FilterWrapper';
import { SortingItem } from '@/components/molecules/SortingItem';
import type { PaymentChoice } from '@/features/checkout/hooks/usePaymentChoice';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

type PaymentMethodSelectorProps = PaymentChoice['paymentMethodSelector'] & {
  /** The confirming button has its title in the middle, and no arrow. */
  isPlain?: boolean;
};

/** The type of payment on a card, and the sheet that changes it. */
export function PaymentMethodSelector({ data, value, isPlain = false, ...selector }: PaymentMethodSelectorProps) {
  const { Translate } = useTranslate();
  // The starting value is read on the first render only. If there is none yet, nothing is marked
  // until the user taps an option.
  const [marked, mark] = useState(value?.sortType);
  // With A as the value and a tap on B, pending is B while the card still reads A, until the
  // button confirms B. A mark that is not in the data falls back to the value.
  const pending = data.find(({ sortType }) => sortType === marked) ?? value;
  // This return must stay below the hooks, which have to run in the same order on each render.
  // Once there is a value there is a pending option too, so the second test merely narrows the
  // type.
  if (!value || !pending) return null;

  // isSetByRoute hides the select icon and isFixed greys the card, yet onPresent is wired up in
  // both cases, so it is for the owner to decide whether a press opens the sheet.
  return (
    <View style={styles.block}>
      <Text numberOfLines={1} style={styles.header}>
        {Translate.PaymentMethod_header}
      </Text>
      <SelectionCard
        titleText={null}
        valueText={value.title}
        showSelectIcon={!selector.isSetByRoute}
        innerContainerStyle={selector.isFixed && styles.fixed}
        onPress={selector.onPresent}
        testId="payment_method_selector"
      />
      {!!value.footerMessage && (
        <Text numberOfLines={2} style={styles.terms}>
          {value.footerMessage}
        </Text>
      )}

      <FilterWrapper visible={selector.visible} onCloseFilterContainer={selector.onDismiss}>
        <View style={styles.sheet}>
          <FilterTitle
            title={Translate.PaymentMethod_header}
            headerTitleStyle={styles.sheetTitle}
            closeIcon={<Icon type={Icon.Types.AntDesign} name="close" style={styles.close} />}
            onCloseFilterContainer={selector.onDismiss}
          />
          <ScrollView>
            <SortingItem
              optionArr={data}
              sortOptionValue={pending.sortType}
              handleSortOption={option => mark(option.sortType)}
            />
          </ScrollView>
          <ButtonRightArrow
            title={Translate.PaymentMethod_confirm}
            showIcon={!isPlain}
            titleContainerStyle={isPlain && styles.centred}
            touchableOpacityStyle={styles.confirm}
            onPress={() => selector.onConfirm(pending)}
            testID="vw_confirm_payment_method_btn"
          />
        </View>
      </FilterWrapper>
    </View>
  );
}
