/*
 * Draws a header and, under it, the campaign's products or the view for an empty list. It takes no
 * props: whoever opens the screen must first put the ids into the Redux state, where the hook
 * finds them and looks them up in the current catalogue. Without products the load state goes to
 * the empty view, which can then tell a failed load from a campaign that has nothing here.
 */
import { View } from 'react-native';

import { SafeView } from '@/components/atoms/SafeView';
import { EmptyList } from '@/components/molecules/EmptyList';
import { Header } from '@/components/organisms/Header';
import { ProductList } from '@/features/catalogue/components/lists/ProductList';
import { useCampaignProducts } from '@/features/targets/hooks/useCampaignProducts';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/** The products of the campaign that was chosen last, to put into the basket. */
export function CampaignTargetProducts() {
  // Products come before the load state: with at least one found, the list is drawn whatever that
  // state says. The back handler goes to the rewards view by name and not one step back in the
  // history.
  const { campaignProducts, loadState, backHandlerListener } = useCampaignProducts();
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  const { Translate } = useTranslate();
  return (
    <SafeView avoidsKeyboard style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        isRightContainer
        isSearchActive
        headerText={Translate.OrderView_headerTitle}
        onBackClick={backHandlerListener}
        containerStyle={styles.header}
      />
      {campaignProducts.length > 0 ? (
        <ProductList
          testID="vw_flatlist_campaign_products"
          products={campaignProducts}
          permission={permission}
          header={<View style={styles.space} />}
        />
      ) : (
        <EmptyList loadState={loadState} />
      )}
    </SafeView>
  );
}
