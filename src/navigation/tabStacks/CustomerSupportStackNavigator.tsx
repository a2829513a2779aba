import { View } from 'react-native';

import { CustomerSupportTopNavigator } from '@/navigation/topTabs/CustomerSupportTopNavigator';

import { StackHeader } from './StackHeader';
import { type StackScreen, TabStack } from './TabStack';

const screens: StackScreen[] = [
  {
    name: 'CustomerSupportStackNavigator',
    getComponent: () => CustomerSupportTopNavigator,
    header: (
      <View testID="header_customer_support">
        <StackHeader
          title={texts => texts.CustomerSupportTab.customerSupportTabTitle}
          isLeftContainer
          showStoreSelector
          hideHeaderShadow
        />
      </View>
    ),
  },
];

export function CustomerSupportStackNavigator() {
  return <TabStack screens={screens} />;
}
