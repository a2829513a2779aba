import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ToastShowParams } from 'react-native-toast-message';

import type { ToastType } from '@/config/codes/toastTypes';
import type { Translations } from '@/translations/useTranslation';
import type { ValueOf } from '@/utils/values';

type IconName = keyof typeof Ionicons.glyphMap;

/** What a banner shows, and how. */
export interface ToastLook {
  title?: string;
  /** A text, or texts within a text. */
  message?: ReactNode;
  leftIcon?: IconName;
  /** A drawing in place of `leftIcon`. */
  checkIcon?: ReactNode;
  /** A drawing that follows either. */
  leftIconResource?: ReactNode;
  /** A drawing in place of the usual cross. */
  crossIcon?: ReactNode;
  backgroundColor?: string;
  /** Of the bar that fills while the toast is on screen. */
  borderBottomColor?: string;
  /** Behind that bar; the background's colour by default. */
  borderBackgroundColor?: string;
  hideProgressbar?: boolean;
  undoBtn?: boolean;
  undoBtnOnPress?: () => void;
  showButton?: boolean;
  buttonTitle?: string;
  showButtonOnPress?: () => void;
  iconContainerStyle?: StyleProp<ViewStyle>;
  leftIconStyle?: StyleProp<TextStyle>;
  textTitleStyle?: StyleProp<TextStyle>;
  textMessageStyle?: StyleProp<TextStyle>;
  rightIconStyle?: StyleProp<TextStyle>;
  crossIconCheckMark?: StyleProp<ViewStyle>;
}

/** What one toast adds to its kind. A member of the look wins over the kind's own. */
interface CustomProps extends ToastLook {
  /** Of `API_401_ERROR`. */
  errorMsg?: string;
  /** Of `BENEFICIARYPHONENUMBERREMOVED`. */
  beneficiaryMessage?: string;
  /** Of `BENEFICIARYPHONENUMBERREMOVED`. */
  onUndoBtnPress?: () => void;
  /** Of `CREDIT_BLOCK_ERROR`. */
  onReviewCreditPress?: () => void;
  /** Of `CREDIT_USAGE_ALERT`, with its colours. */
  notifyIcon?: IconName;
  bgColor?: string;
  fillColor?: string;
  fillBg?: string;
}

export interface ToastProps extends CustomProps {
  translate: Translations['Translate'] & Translations['GamesViewTranslation'];
}

export type ToastKind = ValueOf<typeof ToastType>;

export interface Toast extends Omit<ToastShowParams, 'type' | 'props'> {
  type: ToastKind;
  props: ToastProps;
}

export interface ToastOptions extends Omit<Toast, 'props' | 'topOffset'> {
  customProps?: CustomProps;
  /** False keeps the toast until the user closes it or another one is raised. */
  autoHide?: boolean;
}
