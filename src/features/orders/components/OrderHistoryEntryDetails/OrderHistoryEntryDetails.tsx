import { View } from 'react-native';

import { Dot } from '@/components/atoms/Dot';
import { Text } from '@/components/atoms/Text';
import { facts } from '@/features/orders/components/factStyles';

export interface EntryDetails {
  totalProducts?: string;
  /** How the order was placed. */
  onlineOrder?: string;
  routeTypeName?: string;
  showRouteTypeName?: boolean;
  /** Bars between the facts instead of dots. */
  showNewDetailsLayoutInOrderHistory?: boolean;
}

/** An order's route type, number of products and kind, side by side as far as there is room. */
export function OrderHistoryEntryDetails({ totalProducts, onlineOrder, routeTypeName, ...props }: EntryDetails) {
  const separator = props.showNewDetailsLayoutInOrderHistory ? (
    <View style={facts.bar} />
  ) : (
    <Dot containerStyle={facts.dotBox} dotStyle={facts.dot} />
  );
  return (
    <View style={[facts.line, facts.wrapping]}>
      {props.showRouteTypeName && !!routeTypeName && (
        <>
          <Text style={facts.text}>{routeTypeName}</Text>
          {separator}
        </>
      )}
      <Text style={facts.text}>{totalProducts}</Text>
      {separator}
      <Text style={[facts.text, facts.shrinking]} numberOfLines={1}>
        {onlineOrder}
      </Text>
    </View>
  );
}
