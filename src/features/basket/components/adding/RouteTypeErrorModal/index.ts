export { RouteTypeErrorModal } from './RouteTypeErrorModal';
