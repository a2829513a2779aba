/*
 * Shows the active and the closed support requests as two tabs, with the active ones open at the
 * start.
 */
import { views } from '@/config/routes/views';
import { CustomerSupportActiveRequestView } from '@/features/support/views/CustomerSupportActiveRequestView';
import { CustomerSupportCloseRequestView } from '@/features/support/views/CustomerSupportCloseRequestView';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { TabNavigator } from './TabNavigator';

export function CustomerSupportTopNavigator() {
  const { CustomerSupportTab: texts } = useTranslate();
  return (
    <TabNavigator
      noResultTitle={texts.customerSupportTabTitle}
      screens={[
        {
          name: views.activeRequestCustomerSupportTab,
          // This function is new on each render but returns the same component, so an open tab
          // keeps its state. A component written inline here would be mounted again each time.
          getComponent: () => CustomerSupportActiveRequestView,
          tabBarLabel: texts.customerSupportActiveRequestTabTitle,
        },
        {
          name: views.closedRequestCustomerSupportTab,
          getComponent: () => CustomerSupportCloseRequestView,
          tabBarLabel: texts.customerSupportCloseRequestTabTitle,
        },
      ]}
    />
  );
}
