/*
 * Shows the rows of a must-have challenge under a heading, together with the popup for a group's
 * products. The hook supplies the rows, the texts, the load state and the open group. The list and
 * the popup share its press handler and permission, so a tap in either takes the same path, and
 * the group it holds fills the popup.
 */
import { FlatList, View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyList } from '@/components/molecules/EmptyList';
import { NoFilterResult } from '@/components/molecules/NoFilterResult';
import type { MustHaveTarget } from '@/features/activities/types';
import { useHeroSkuProductList } from '@/features/sellMore/hooks/useHeroSkuProductList';
import { isGroup, Types } from '@/features/sellMore/mustHaves/rows';

import { HeroSkuGroupProductsPopUp } from './HeroSkuGroupProductsPopUp';
import { HeroSkuProductInfoCard } from './HeroSkuProductInfoCard';
import { styles } from './styles';

/** What a must-have challenge asks the store to buy. It scrolls with the page that it stands on. */
export function HeroSkuProductList({ data }: { data: MustHaveTarget }) {
  const list = useHeroSkuProductList(data);
  // There may be no open group, hence the optional reads below.
  const { permission, handleOnPressItem, group } = list;

  // The heading is part of the list, so it shows even when there are no rows. At first 11 rows are
  // drawn, then at most 15 in a batch: of 20 rows the other 9 fit into one. Products and groups
  // share the key space, so an id must not occur twice among them. The popup stands beside the
  // list and stays mounted while closed; the hook's flag opens it.
  return (
    <>
      <FlatList
        testID="vw_flatList_product_catalogue"
        data={list.displayProductList}
        keyExtractor={({ id }) => String(id)}
        scrollEnabled={false}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={11}
        maxToRenderPerBatch={15}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View testID="vw_list_header_component" style={styles.heading}>
            <Text testID="vw_herosku_product_list_header" style={styles.title} value={list.title} />
            <Text testID="vw_herosku_product_list_description" style={styles.description} value={list.description} />
            <WavyBorder style={styles.border} />
          </View>
        }
        ListEmptyComponent={
          <EmptyList isCompact loadState={list.loadState}>
            <NoFilterResult noResultTitle={list.noResult} />
          </EmptyList>
        }
        renderItem={({ item }) => (
          <HeroSkuProductInfoCard
            type={isGroup(item) ? Types.GROUP_LIST : Types.SKU_LIST}
            data={item}
            permission={permission}
            onPress={handleOnPressItem}
          />
        )}
      />
      <HeroSkuGroupProductsPopUp
        visible={list.isPopupOpen}
        headerText={group?.displayName}
        productsList={group?.list}
        permission={permission}
        onPressItem={handleOnPressItem}
        onCloseModal={list.closePopup}
      />
    </>
  );
}
