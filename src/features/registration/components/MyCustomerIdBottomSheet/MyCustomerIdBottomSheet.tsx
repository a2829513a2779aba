import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { HelpLink } from '@/features/registration/components/HelpLink';
import { TitledSheet } from '@/features/registration/components/TitledSheet';

interface MyCustomerIdBottomSheetProps {
  link: string;
  title: string;
  subTitle: string;
  /** A sample of the paper that the number stands on. */
  children: ReactNode;
  testID: string;
}

/** Shows where the customer id is printed, with the link that opens it. */
export function MyCustomerIdBottomSheet({ link, ...sheet }: MyCustomerIdBottomSheetProps) {
  const [isVisible, setVisible] = useState(false);
  return (
    <View>
      <HelpLink title={link} onPress={() => setVisible(true)} testID="my-customer-id-button" />
      <TitledSheet {...sheet} isVisible={isVisible} onClose={() => setVisible(false)} />
    </View>
  );
}
