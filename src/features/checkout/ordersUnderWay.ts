/** The checkouts of which an order is on its way, also those that the user has left: no one else may touch its basket. */
export const ordersUnderWay = new Set<symbol>();
