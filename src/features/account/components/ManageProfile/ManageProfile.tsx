/*
 * Draws the user's name and, below it, a store picker taken from the `KitSlots` context instead of
 * an import. Where the context has no picker, only the name shows.
 */
import { useContext } from 'react';
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Title } from '@/components/atoms/Title';
import { KitSlots, type StorePickerProps } from '@/components/KitSlots';

import { styles } from './styles';

interface ManageProfileProps {
  /**
   * Missing details and a null name both give an empty title, so the component can render before
   * the user is known.
   */
  userDetail?: { fullName: string | null } | null;
  /**
   * Spread after `pickerContainer`, so a value of that name in here wins over the local style.
   */
  storeProps?: StorePickerProps;
}

/** The user's name over the current store. */
export function ManageProfile({ userDetail, storeProps }: ManageProfileProps) {
  const { StorePicker } = useContext(KitSlots);
  return (
    <View {...identified('manage_profile')} accessible={false}>
      <Title
        title={userDetail?.fullName ?? ''}
        fsClass="fs-mask"
        style={styles.name}
        textStyle={styles.nameText}
        testID="profile_Title"
      />
      {StorePicker && <StorePicker pickerContainer={styles.picker} {...storeProps} />}
    </View>
  );
}
