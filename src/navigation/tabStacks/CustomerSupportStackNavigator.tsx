/*
 * Shows the customer support tabs under a header whose back button leaves the screen and, if the
 * help sheet led here, opens that sheet again. The origin is read from the route parameters at the
 * first render and kept in state until the button is pressed.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { showHelpBottomSheetAction } from '@/features/support/actions';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { CustomerSupportTopNavigator } from '@/navigation/topTabs/CustomerSupportTopNavigator';
import { useAppDispatch } from '@/state/hooks';

import { StackHeader } from './StackHeader';
import { TabStack } from './TabStack';

export function CustomerSupportStackNavigator() {
  const { params } = useRoute<RouteProp<RouteParameters, 'CustomerSupport'>>();
  // The way back from a new ticket replaces the parameters.
  const [isFromHelpBottomSheet] = useState(params?.isFromHelpBottomSheet);
  const { GoBack } = useNavigate();
  const dispatch = useAppDispatch();

  // Still sees the first value: opened with true and later given parameters without the flag, the
  // screen reopens the sheet all the same. A missing flag counts as false.
  const handleBackPress = () => {
    GoBack();
    if (isFromHelpBottomSheet) dispatch(showHelpBottomSheetAction());
  };

  return (
    <TabStack
      screens={[
        {
          name: 'CustomerSupportStackNavigator',
          getComponent: () => CustomerSupportTopNavigator,
          header: (
            <View testID="header_customer_support">
              <StackHeader
                title={texts => texts.CustomerSupportTab.customerSupportTabTitle}
                isLeftContainer
                onBackClick={handleBackPress}
                showStoreSelector
                hideHeaderShadow
              />
            </View>
          ),
        },
      ]}
    />
  );
}
