/*
 * Draws a store in one of two forms, depending on whether it can receive points. If it can, it is
 * a normal StoreOption with the formatted points as its child. If not, it is a plain view with
 * name, address and a note, without a radio button or press handler, so it can't be chosen.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { SystemInfoDescription } from '@/components/molecules/SystemInfoDescription';
import { useEnv } from '@/config/build';
import { getStoreAddress } from '@/features/session/stores/storeNames';
import type { Store } from '@/features/session/types';
import { StoreOption, type StoreOptionProps } from '@/features/stores/components/StoreOption';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { images } from '@/resources/images';

import { styles } from './styles';

interface PointsRowProps extends StoreOptionProps {
  store: Store;
  /**
   * Decided by the parent and taken out of the props before the rest goes on to StoreOption.
   */
  canReceive: boolean;
}

/** A store with its points, or why it has none. */
export function PointsRow({ canReceive, ...option }: PointsRowProps) {
  const { store, translate: texts } = option;
  const { pointFormat } = useCurrencyFormatter();

  // A store without a points value shows 0 and not an empty text.
  if (canReceive) {
    return (
      <StoreOption {...option}>
        <Text testID={`txt_store_pointes_${store.storeId}`} style={styles.points}>
          {pointFormat(store.points ?? 0)} {texts.HomeView_points}
        </Text>
      </StoreOption>
    );
  }
  return (
    <View style={styles.plainRow}>
      <Text testID="txt_do_store_name" style={styles.name}>
        {store.name}
      </Text>
      <Text testID="txt_do_store_name" style={styles.address}>
        {getStoreAddress(store.postalCode, store.addresses, useEnv().API_SITE_ID).trim()}
      </Text>
      <SystemInfoDescription
        source={images.circleInfoIcon}
        isSourceVisible
        imageStyle={styles.infoIcon}
        description={texts.Transfer_points_store_dropdown_not_eligible_to_receive_points}
        numberOfLines={1}
      />
    </View>
  );
}
