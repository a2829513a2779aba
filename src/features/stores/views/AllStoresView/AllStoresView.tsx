/*
 * Shows the complete list of the user's stores under a header with search switched on. The list
 * comes straight from the app state and goes to YourStores unfiltered, so a change to the stored
 * list renders the view again.
 */
import { StyleSheet } from 'react-native';

import { CustomKeyboardAvoidingView, SafeView } from '@/components/atoms';
import { Header } from '@/components/organisms';
import { YourStores } from '@/features/stores/components/YourStores';
import { useTranslate } from '@/hooks';
import { useAppSelector } from '@/state/hooks';
import { theme } from '@/theme';

export function AllStoresView() {
  const { Translate } = useTranslate();
  const allStores = useAppSelector(state => state.store.allStores);
  return (
    <SafeView style={styles.screen}>
      <CustomKeyboardAvoidingView>
        <Header
          isLeftContainer
          isTextContainer
          headerText={Translate.MyStoreView_store_list}
          isRightContainer
          isSearchActive
          searchData
          containerStyle={styles.header}
        />
        <YourStores stores={allStores} />
      </CustomKeyboardAvoidingView>
    </SafeView>
  );
}

/**
 * The raised header stays above the list, which comes later and would otherwise be drawn over
 * whatever reaches beyond the header's edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  header: { zIndex: 1 },
});
