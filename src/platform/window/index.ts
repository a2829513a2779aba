export { DialogScreen, inTurn, leavePlace, leavePlaces, openInTurn } from './dialogs';
export { screens } from './order';
export { Window } from './Window';
