/*
 * Shows a found store's name, id and address in a sheet and lets the user go back or confirm. It
 * keeps no state: visibility and both outcomes belong to the caller, and the address is worked out
 * anew on each render.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { TitledSheet } from '@/features/registration/components/TitledSheet';
import { WarningBanner } from '@/features/registration/components/WarningBanner';
import type { Store } from '@/features/session/types';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface MexicoStoreAddressModalProps {
  store: Store;
  isVisible: boolean;
  /**
   * Serves the sheet's own closing as well as the back button, so the caller can't tell the two
   * apart.
   */
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks whether the store that was found is the user's. */
export function MexicoStoreAddressModal({ store, isVisible, onClose, onConfirm }: MexicoStoreAddressModalProps) {
  const { Translate: texts } = useTranslate();
  // A store without addresses gives three undefined lines here instead of an error. The postal
  // code is read from the store itself, so it can still be shown.
  const { addressLine1, addressLine2, city } = store.addresses ?? {};
  // Drops lines that are null, undefined or blank, so that no empty row is left in the address.
  // The template turns other values into text before trimming. For example, 'Calle 5', null, ' '
  // and '06000' become 'Calle 5' and '06000' on two rows. Trimming serves the test alone: lines
  // that stay keep their own spaces.
  const address = [addressLine1, addressLine2, city, store.postalCode]
    .filter(line => `${line ?? ''}`.trim())
    .join('\n');
  return (
    <TitledSheet
      isVisible={isVisible}
      title={store.storeName}
      subTitle={`ID: ${store.storeId}`}
      onClose={onClose}
      testID="store-address"
    >
      <WavyBorder style={styles.border} />
      <View style={styles.box}>
        <Text style={styles.question}>{texts.MexicoRegistrationView_store_address_modal_adress_title}</Text>
        <Text style={styles.address}>{address}</Text>
      </View>
      <WarningBanner kind="caution" testID="terms-conditions-error-banner">
        <Text>{texts.MexicoRegistrationView_store_address_modal_banner_text} </Text>
        <Text style={styles.bold}>{texts.MexicoRegistrationView_store_address_modal_banner_emphasized}</Text>
      </WarningBanner>
      <View style={styles.buttons}>
        <Button
          title={` ${texts.MexicoRegistrationView_store_address_modal_back_button}`}
          leftIcon={<Icon type={Icon.Types.AntDesign} name="arrowleft" style={styles.arrow} />}
          onPress={onClose}
          mainContainer={styles.back}
          style={styles.backButton}
          textStyle={styles.backText}
          testID="back-button"
        />
        <ButtonRightArrow
          title={texts.MexicoRegistrationView_store_address_modal_confirm_button}
          onPress={onConfirm}
          touchableOpacityStyle={styles.confirm}
          touchableOpacityTestID="store-address-next-step-button"
        />
      </View>
    </TitledSheet>
  );
}
