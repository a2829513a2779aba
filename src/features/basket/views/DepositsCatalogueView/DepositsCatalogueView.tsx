/*
 * Shows the deposits that can be added to the basket as one paged list. useDepositCatalogue
 * supplies the products, the loading state and the rights of the store, and the view hands these
 * on to the cards. Heading, empty state and the button back to the basket are slots of the list
 * and scroll with it, while the header stays above.
 */
import { View } from 'react-native';

import { Loader, SafeView } from '@/components/atoms';
import { EmptyList, NoFilterResult, WavyBorder } from '@/components/molecules';
import { DepositInfoCard, Header, PagingFlatList } from '@/components/organisms';
import { BackToBasket } from '@/features/basket/components/checks/BackToBasket';
import { PriceWithVatBar } from '@/features/catalogue/components/lists/PriceWithVatBar';
import { useTranslate } from '@/hooks';

import { styles } from './styles';
import { useDepositCatalogue } from './useDepositCatalogue';

export function DepositsCatalogueView() {
  const { Translate, DepositTranslation } = useTranslate();
  // isLoading drives the compact loader and loadState goes to EmptyList. Both sit in the list's
  // empty slot, so they show only while depositProducts has no items; a load with cards already on
  // the screen brings up neither.
  const { depositProducts, isLoading, loadState, permission, isAfhStore } = useDepositCatalogue();

  // The way back is the list's footer, so it comes after the last card and is there for an empty
  // list too. The loader is drawn without a modal, inside the list, and leaves the header and that
  // button uncovered.
  return (
    <SafeView avoidsKeyboard style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={Translate.Deposit_proof_header_label} />
      <PagingFlatList
        testID="vw_flatlist_deposit_catalogue"
        data={depositProducts}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <DepositInfoCard
            data={item}
            index={index}
            testID={String(item.id)}
            translate={Translate}
            DepositTranslation={DepositTranslation}
            permission={permission}
            isAfhStore={isAfhStore}
          />
        )}
        ListHeaderComponent={
          <View testID="vw_header_view_container" style={styles.heading}>
            <View testID="vw_wavy_border_container">
              <WavyBorder title={Translate.Deposit_proof_select_racks_to_deposit} />
            </View>
            <PriceWithVatBar title={Translate.Deposit_proof_all_prices_without_vat} />
          </View>
        }
        ListEmptyComponent={
          <View style={styles.empty}>
            <Loader loading={isLoading} withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.LARGE} />
            <EmptyList isCompact loadState={loadState}>
              <NoFilterResult noResultTitle={Translate.PointsBreakdownView_NoDataFound_Message} />
            </EmptyList>
          </View>
        }
        ListFooterComponent={
          <BackToBasket title={Translate.Deposit_proof_go_back_to_basket} testID="btn_back_to_basket" />
        }
        scrollToTop={{ enabled: true, style: styles.backToTop }}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
    </SafeView>
  );
}
