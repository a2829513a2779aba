import type { CodedResult } from '@/features/session/signIn/authAnswer';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';

/** What an action that has a code sent resolves; nothing when no one answered. */
export type SendResult = CodeCheckResult | CodedResult | undefined;

/** How a flow has its codes sent and checked. */
export interface CodeActions {
  send?: () => Promise<SendResult>;
  /** Resolves nothing when no one judged the code. */
  verify?: (code: string) => Promise<CodeCheckResult | undefined>;
}

/** What a screen tells the code dialog that stands in it, and hears from it. */
export interface CodeDialogProps {
  /** Each change to true starts a check. */
  startVerificationFlow: boolean;
  /** Has a code sent when a check starts. Otherwise the screen has done so before. */
  isCallGenerateCode?: boolean;
  /** The screen's own attempt to have a code sent has failed. */
  isFirstCodeLost?: boolean;
  /** Codes are only asked for where the remote configuration wants them. */
  isUseFeatureFlag?: boolean;
  /** The user's own. Wrong codes and locks are counted for it; codes are sent to it unless `actions` say otherwise. */
  phoneNumber: string;
  /** Names the flow to the back end that checks the code, one of `OTPFlowType`. */
  OTPFlowType?: string;
  actions?: CodeActions;
  /** From where the dialog was opened, one of `OtpVerificationFromTypes`. */
  triggerFrom?: string;
  /** The screen was told that codes are locked. */
  showLockedErrorModalView?: boolean;
  /** Offers to send the code by mail instead. */
  isEmailFlowVisible?: boolean;
  onPressEmailVerify?: () => void;
  /** The code was right, or none is needed. */
  onVerified?: () => void;
  /** The dialog has closed: the screen lowers `startVerificationFlow`. */
  onCloseModal?: () => void;
  /** A lock is over or its notice was closed: the screen lowers `showLockedErrorModalView` too. */
  setRedirectedScreen?: () => void;
}

/** What a step hands to the code dialog that it holds. */
export type HostedCodeDialogProps = Omit<
  CodeDialogProps,
  'startVerificationFlow' | 'isCallGenerateCode' | 'isUseFeatureFlag' | 'onCloseModal'
> & {
  /** What the dialog says under its heading. Markup, so values in it must be escaped. */
  description: string;
  closeVerifyRequestCode: () => void;
};
