export { DialogScreen, inTurn, leavePlace, leavePlaces, openInTurn } from './dialogs';
export { WindowsElsewhere } from './elsewhere';
export { isClosingLeft, stayOpen } from './leaving';
export { PageSight, PageWindows, type Sight, WindowsOfPage } from './page';
export { addReasonToStay, forgetWaysOn, hasReasonToStay, interrupt, leadOn } from './staying';
export { screens } from './turns';
export { Window, type WindowProps } from './Window';
