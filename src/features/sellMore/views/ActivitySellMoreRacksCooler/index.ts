export { ActivitySellMoreRacksCooler } from './ActivitySellMoreRacksCooler';
