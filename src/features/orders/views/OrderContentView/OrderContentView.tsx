/*
 * Shows one order, or an empty state while there is none to show. The route parameters go to
 * useOrderContent, which finds the order and hands back its load state and the setting. The
 * setting supplies the header texts and is passed on to the details.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { Loader, SafeView } from '@/components/atoms';
import { EmptyList, PrivacyPolicyFooter } from '@/components/molecules';
import { Header, OrderContentDetails } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { isCE } from '@/features/orders/history/list/historyList';

import { styles } from './styles';
import { useOrderContent } from './useOrderContent';

export function OrderContentView() {
  const { params } = useRoute<RouteProp<RouteParameters, 'OrderDetail'>>();
  const { orderDetail, isLoading, loadState, setting } = useOrderContent(params);
  const { texts, permission } = setting;

  // EmptyList stands in whenever orderDetail is undefined: while a request runs, after one that
  // failed, and when the answer lacks the order.
  return (
    <SafeView testID="vw_order_content_container" style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        headerText={isCE(permission) ? texts.AccountView_invoice_details : texts.Order_Content_Header}
        headerTextStyle={styles.title}
      />
      <View testID="vw_order_content_inner_container" style={styles.body}>
        {orderDetail ? (
          <OrderContentDetails orderDetail={orderDetail} setting={setting} />
        ) : (
          <EmptyList loadState={loadState} />
        )}
      </View>
      <PrivacyPolicyFooter />
      <Loader loading={isLoading} withModal={false} />
    </SafeView>
  );
}
