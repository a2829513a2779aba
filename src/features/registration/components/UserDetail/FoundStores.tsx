/*
 * Lists the stores found for a new account, with a short list on the card and the full one in a
 * searchable sheet. `FoundStores` cuts the list at `DefaultNoOfStores` and adds `AllStores` when
 * there are more. Both lists draw their entries with `Row`, so a store reads the same in each.
 * Nothing here selects or changes a store.
 */
import { useState } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { H6 } from '@/components/atoms/H6';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { useEnv } from '@/config/build';
import { DefaultNoOfStores } from '@/config/constants/app';
import { hasNewLayout } from '@/features/registration/forms/layout';
import type { Store } from '@/features/session/types';
import { BottomSheetStoreSearchSelector } from '@/features/stores/components/BottomSheetStoreSearchSelector';
import { useStoreSearch } from '@/features/stores/hooks/useStoreSearch';
import { optionText } from '@/features/stores/storeTexts';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

/** The shops that the new account will have, only to be read. */
export function FoundStores({ stores }: { stores: readonly Store[] }) {
  // The dividing line is left out for the last store of the whole list, not the last one shown. In
  // a cut list each visible row therefore has a line, the last of them setting it off from the
  // "view all" link. The comparison is by object identity, which works because the slice holds the
  // same objects. With exactly `DefaultNoOfStores` stores, all are shown and the link is absent.
  const { Translate: texts } = useTranslate();
  return (
    <>
      <View testID="scroll_vw_Browse_brand" style={styles.card}>
        <H6 style={styles.cardTitle}>{texts.registrationView_registration_store_heading}</H6>
        <View testID="vw_flatlist_user_detail">
          {stores.slice(0, DefaultNoOfStores).map(store => (
            <Row key={store.storeId} store={store} style={store !== stores.at(-1) && styles.line} />
          ))}
        </View>
        {stores.length > DefaultNoOfStores && <AllStores stores={stores} />}
      </View>
      <View>
        <Text style={styles.text}>{texts.registrationView_registration_store_error_info_first}</Text>
        <Text style={styles.text}>{texts.registrationView_registration_store_error_info_second}</Text>
        {hasNewLayout() && <WavyBorder style={styles.border} />}
      </View>
    </>
  );
}

/**
 * `style` comes last, so the caller's style wins over the row's own. It may be false, which React
 * Native ignores; the card relies on that for its last row.
 */
function Row({ store, style }: { store: Store; style: StyleProp<ViewStyle> }) {
  const { API_SITE_ID } = useEnv();
  return (
    <View style={[styles.store, style]}>
      <Text style={styles.storeName}>{store.storeName}</Text>
      <Text style={styles.address}>{optionText(store, API_SITE_ID)}</Text>
    </View>
  );
}

/**
 * The link and the sheet it opens. The count in the link covers all stores, including those
 * already on the card: with 12 stores it ends in "(12)".
 */
function AllStores({ stores }: { stores: readonly Store[] }) {
  const { Translate: texts } = useTranslate();
  // The search state lives here, outside the sheet, so it would outlast a closing.
  const { search, clearSearch } = useStoreSearch(stores);
  const [isOpen, setOpen] = useState(false);
  return (
    <View testID="vw_storeSelection_footer">
      <TouchableOpacity testID="vw_list_footer" style={styles.footer} onPress={() => setOpen(true)}>
        <Text testID="vw_footer_title" style={styles.viewAll}>
          {`${texts.StoreSelection_view_all} (${stores.length})`}
        </Text>
      </TouchableOpacity>
      <BottomSheetStoreSearchSelector
        {...search}
        showStoreDropDown={isOpen}
        onStorePopupClose={() => {
          setOpen(false);
          // Clears what was typed, so that the next opening begins without the earlier search.
          clearSearch();
        }}
        headerTitle={texts.MyProfileView_your_stores}
        allStores={stores}
        itemRow={({ item }) => <Row store={item} style={styles.storeInSheet} />}
        searchBarPlaceHolder={texts.StoreSelector_searchBox_placeholder}
        noResultTitle={texts.SearchProduct_noResult_text}
        noResultSubTitle={texts.StoreSelector_popup_noSearchResult_subtitle1}
        noResultSubTitle2={texts.StoreSelector_popup_noSearchResult_subtitle2}
        renderFooter={() => null}
      />
    </View>
  );
}
