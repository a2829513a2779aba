import { views } from '@/config/routes/views';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { NotBuiltView } from '@/navigation/NotBuiltView';

import { TabNavigator } from './TabNavigator';

export function CustomerSupportTopNavigator() {
  const { CustomerSupportTab: texts } = useTranslate();
  return (
    <TabNavigator
      screens={[
        {
          name: views.activeRequestCustomerSupportTab,
          getComponent: () => NotBuiltView,
          tabBarLabel: texts.customerSupportActiveRequestTabTitle,
        },
        {
          name: views.closedRequestCustomerSupportTab,
          getComponent: () => NotBuiltView,
          tabBarLabel: texts.customerSupportCloseRequestTabTitle,
        },
      ]}
    />
  );
}
