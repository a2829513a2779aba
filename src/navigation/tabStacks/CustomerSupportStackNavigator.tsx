import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { showHelpBottomSheetAction } from '@/features/support/actions';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { CustomerSupportTopNavigator } from '@/navigation/topTabs/CustomerSupportTopNavigator';
import { useAppDispatch } from '@/state/hooks';

import { StackHeader } from './StackHeader';
import { TabStack } from './TabStack';

type Support = { CustomerSupport: { isFromHelpBottomSheet?: boolean } | undefined };

export function CustomerSupportStackNavigator() {
  const { params } = useRoute<RouteProp<Support>>();
  const { GoBack } = useNavigate();
  const dispatch = useAppDispatch();

  const handleBackPress = () => {
    GoBack();
    if (params?.isFromHelpBottomSheet) dispatch(showHelpBottomSheetAction());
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
