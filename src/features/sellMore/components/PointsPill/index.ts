export { PointsPill } from './PointsPill';
