export { screens } from './order';
export { DialogScreen, Window } from './Window';
