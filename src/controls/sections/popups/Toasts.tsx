/*
 * Shows each toast type twice: drawn in place on the page, and raised for real inside a modal.
 * `AllKinds` and `Raisers` both run through the values of `ToastType` and take sample content from
 * `examples`, so a new type turns up in both. The first calls the renderers of `toastConfig`
 * directly, the second goes through `showToast`.
 */
import { Modal, ScrollView, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Text } from '@/components/atoms/Text';
import { ToastHost, toastConfig } from '@/components/molecules/Toast';
import { ToastType } from '@/config/codes/toastTypes';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { styles } from '@/controls/sections/styles';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { ToastKind, ToastOptions } from '@/hooks/toasts/toastOptions';
import { useToast } from '@/hooks/toasts/useToast';
import { joinTexts } from '@/translations/joinTexts';

/** What the kinds leave to whoever raises them. */
const examples: { [kind in ToastKind]?: ToastOptions['customProps'] } = {
  [ToastType.NEWDELIVERYDATE]: {
    message: (
      <Text>
        Your order now arrives on <Text style={styles.bold}>24/05/2026</Text>
      </Text>
    ),
  },
  [ToastType.BENEFICIARYPHONENUMBERREMOVED]: { beneficiaryMessage: 'The phone number of Ana Silva was removed.' },
  [ToastType.ERROR]: { title: 'The photos could not be sent', message: 'Please try again in a moment.' },
  [ToastType.API_401_ERROR]: { errorMsg: 'Something went wrong. Please try again.' },
  [ToastType.SALES_BLOCK_ERROR]: { title: 'Your store can’t order at the moment', hideProgressbar: true },
  [ToastType.CREDIT_USAGE_ALERT]: { title: 'You have used 85% of your credit' },
  [ToastType.PROMOTIONPOINTSTOAST]: { message: 'This order earns 120 points more.' },
};

/**
 * Each renderer is called as a plain function, so every type needs an entry in `toastConfig`. A
 * type without an example spreads undefined, which adds nothing, and leaves `translate` as its
 * only prop.
 */
function AllKinds() {
  const { Translate, GamesViewTranslation } = useTranslate();
  const translate = joinTexts(Translate, GamesViewTranslation);
  return Object.values(ToastType).map(type => (
    <Example key={type} name={type}>
      {toastConfig[type]({ isVisible: false, props: { translate, ...examples[type] } })}
    </Example>
  ));
}

/**
 * `autoHide` is false for `API_401_ERROR` and true for the rest. The prefix in the test id tells a
 * button from the example on the page that bears the same type as its name.
 */
function Raisers() {
  const { showToast } = useToast();
  return Object.values(ToastType).map(type => (
    <Button
      key={type}
      isTextButton
      title={type}
      testID={`raise ${type}`}
      onPress={() => showToast({ type, customProps: examples[type], autoHide: type !== ToastType.API_401_ERROR })}
    />
  ));
}

/**
 * `ToastHost` sits inside the modal because a native modal covers what lies outside it. It follows
 * the `ScrollView` instead of being part of it, so toasts don't scroll away with the buttons.
 */
export default function Toasts() {
  return (
    <InMarket>
      <Opener name="Raise some: each waits for the one before">
        {(isOpen, close) => (
          <Modal visible={isOpen} animationType="fade" onRequestClose={close}>
            <ScrollView contentContainerStyle={styles.toastScreen}>
              <Raisers />
              <Button title="Close" style={styles.filled} textStyle={styles.onFilled} onPress={close} />
            </ScrollView>
            <ToastHost />
          </Modal>
        )}
      </Opener>
      <View>
        <AllKinds />
      </View>
    </InMarket>
  );
}
