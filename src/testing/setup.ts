import { setMarket } from './setMarket';

setMarket('Poland');
