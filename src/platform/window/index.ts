export { DialogScreen, inTurn, leavePlace, leavePlaces, openInTurn } from './dialogs';
export { WindowsElsewhere } from './elsewhere';
export { isClosingLeft } from './leaving';
export { screens } from './turns';
export { PageSight, type Sight } from './page';
export { Window, type WindowProps } from './Window';
