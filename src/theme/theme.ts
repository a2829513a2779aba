/*
 * Names colours by their use, so that a screen asks for a purpose and not for a shade. Many uses
 * share one palette entry: another value for `_WHITE` moves the header, the main background and
 * the status bar together, while another entry on one line here moves that use alone. The values
 * are read once, when the module loads.
 */
import { color } from './color';

/** What the colours are used for. */
export const theme = {
  mode: 'light',
  PRIMARY_COLOR: color._0073da,
  SECONDARY_COLOR: color._WHITE,
  Header_Background_color: color._WHITE,
  Header_Icon_Color: color._BLACK,
  PRIMARY_BG_COLOR: color._WHITE,
  SECONDARY_BG_COLOR: color._ecf7fc,
  Header_Bell_Icon: color._0073DA,
  HelpLine_Background_color: color._0073da,
  HelpLine_Background_color_2: color._WHITE,
  Password_eye_icon_color: color._BLACK,
  Neutral_Black_Color: color._Neutral_Black,
  PRIMARY_BORDER_COLOR: color._C4CBD2,
  PRIMARY_TEXT_COLOR: color._BLACK,
  PRIMARY_TEXT_COLOR_BLACK: color._BLACK,
  SECONDARY_BUTTON_COLOR: color._0073da,
  INPUT_BORDER_COLOR: color._INPUT_BORDER_COLOR,
  READONLY_INPUT_BORDER_COLOR: color._E0E4E8,
  INPUT_TEXT_COLOR: color._INPUT_TEXT_COLOR,
  CHECKBOX_COLOR: color._BORDER_CHECKBOX_COLOR,
  INPUT_ERROR: color._DA291C,
  SUBTITLE_COLOR: color._6C767F,
  LANGUAGE_SELECTOR_SEPARATOR_COLOR: color._E0E4E8,
  LANGUAGE_SELECTOR_TITLE_COLOR: color._6C767F,
  OVERLAY_BG_COLOR: color._17171780,
  REWARDS_SHADOW_COLOR: color._0076e080,
  SHADOW_COLOR: color._Shadow,
  POINT_CARD_SHADOW_COLOR: '#2d2f31',
  BORDER_COLOR: '#F2F8FD',
  CARD_BORDER_COLOR: '#E0E4E8',
  SECONDARY_TXT_COLOR: color._171717,
};

/**
 * `as const` keeps "dark-content" a literal type; widened to string, it would not fit the
 * `barStyle` prop of React Native's StatusBar.
 */
export const StatusBarStyle = {
  backgroundColor: color._WHITE,
  barStyle: 'dark-content',
} as const;

/** Also the colours of the suggested-order and add-all-to-basket popups. */
export const noInternetModalStyles = {
  MESSAGE_TXT_COLOR: color._171717,
  MODAL_BG_COLOR: color._f2f8fd,
};
