import dayjs from 'dayjs';

/** A round of the van: a store that orders until its last hour gets the goods the day after. */
export interface DeliveryRound {
  /** Days from today to the day of the last hour. */
  cutOffIn: number;
  /** How many hours before that day the app begins to tell of it. */
  leadTime: number;
}

export const createDeliveryRounds = (): DeliveryRound[] => [1, 4, 8].map(cutOffIn => ({ cutOffIn, leadTime: 48 }));

export const cutOffOf = ({ cutOffIn }: DeliveryRound) => dayjs().startOf('day').add(cutOffIn, 'day').hour(18);

/** YYYY-MM-DD; nothing where no van goes. */
export const deliveryDay = (round: DeliveryRound | undefined) =>
  round && cutOffOf(round).add(1, 'day').format('YYYY-MM-DD');

export const routeIdOf = (storeId: string) => `R${storeId.slice(-3)}`;
