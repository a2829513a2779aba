/*
 * Shows the current store in a pill that opens a drawer of stores, but only if the user has more
 * than one. useStorePicker holds the whole course of a change and hands out ready props: drawer
 * for the choice and question for the alert about a filled basket. The popup for log-in points
 * stands outside that condition, so users with a single store get it too.
 */
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { CustomIcon } from '@/components/atoms/CustomIcon';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { StorePickerProps } from '@/components/KitSlots';
import { getStoreName } from '@/features/session/stores/storeNames';
import { StoreSelectorDrawer } from '@/features/stores/components/StoreSelectorDrawer';
import { useStorePicker } from '@/features/stores/hooks/useStorePicker';
import { useAppSelector } from '@/state/hooks';

import { ChangeStoreAlert } from './ChangeStoreAlert';
import { LoginPointsPopup } from './LoginPointsPopup';
import { styles } from './styles';

/** The current store and the way to another one, for those who have several. Announces log-in points to everyone. */
export const StorePicker = memo(function StorePicker(props: StorePickerProps) {
  // Selecting the boolean instead of the list spares a render when the list changes but the answer
  // doesn't.
  const hasSeveral = useAppSelector(state => state.store.allStores.length > 1);
  return (
    <>
      {hasSeveral && <Field {...props} />}
      <LoginPointsPopup />
    </>
  );
});

/**
 * Kept apart from StorePicker so that useStorePicker runs only for those who can change stores. If
 * the list shrinks to one store, this unmounts along with its drawer and alert.
 */
function Field({ isDisabled = false, pickerContainer, pickerText, arrowIcon }: StorePickerProps) {
  const { currentStore, openDrawer, drawer, question } = useStorePicker();
  // False when enabled, which a style array ignores. The caller's styles come later in the arrays
  // and so win even over the grey.
  const greyed = isDisabled && styles.greyed;

  return (
    <View {...identified('vw_picker_View')} style={[styles.field, pickerContainer]}>
      <TouchableOpacity
        {...identified('test-onPickerClick')}
        style={[styles.pill, isDisabled && styles.disabledPill]}
        disabled={isDisabled}
        onPress={openDrawer}
      >
        <CustomIcon {...identified('vw_input_shop_icon')} name="shop" style={[styles.icon, greyed, arrowIcon]} />
        <Text {...identified('vw_current_store_name')} numberOfLines={1} style={[styles.name, greyed, pickerText]}>
          {currentStore && getStoreName(currentStore)}
        </Text>
        <Icon
          type={Icon.Types.Feather}
          name="chevron-down"
          style={[styles.icon, greyed, arrowIcon]}
          testID="chevron-down"
        />
      </TouchableOpacity>
      <StoreSelectorDrawer {...drawer} />
      <ChangeStoreAlert {...question} />
    </View>
  );
}
