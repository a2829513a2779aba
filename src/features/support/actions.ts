import { HIDE_HELP_BOTTOM_SHEET, SHOW_HELP_BOTTOM_SHEET } from './actionTypes';

/** Opens every help sheet that is placed on a screen, hidden screens included. */
export const showHelpBottomSheetAction = () => ({ type: SHOW_HELP_BOTTOM_SHEET });
export const hideHelpBottomSheetAction = () => ({ type: HIDE_HELP_BOTTOM_SHEET });

export type HelpBottomSheetAction = ReturnType<typeof showHelpBottomSheetAction | typeof hideHelpBottomSheetAction>;
