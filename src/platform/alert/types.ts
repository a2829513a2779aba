interface AlertButton {
  text: string;
  onPress?: () => void;
}

/** The system's dialog. Without buttons it has one that only closes it. */
export type ShowAlert = (title: string, message: string, buttons?: readonly AlertButton[]) => void;
