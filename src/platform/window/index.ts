export { DialogScreen, inTurn, leavePlace, leavePlaces, openInTurn } from './dialogs';
export { WindowsElsewhere } from './elsewhere';
export { isClosingLeft, stayOpen } from './leaving';
export { PageSight, type Sight } from './page';
export { screens } from './turns';
export { Window, type WindowProps } from './Window';
