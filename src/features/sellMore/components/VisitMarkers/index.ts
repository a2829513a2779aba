export { VisitMarkers } from './VisitMarkers';
