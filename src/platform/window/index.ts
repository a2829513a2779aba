export { DialogScreen, inTurn, leavePlace, openInTurn } from './dialogs';
export { screens } from './order';
export { Window } from './Window';
