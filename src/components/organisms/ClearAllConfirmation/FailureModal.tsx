/*
 * Dresses ClearAllConfirmation as a failure message and passes its own button props on under the
 * names that the card knows. Styles and button props stand after the spread of the caller's props,
 * so they hold; isNews stands before it and can be overridden.
 */
import { Icon } from '@/components/atoms/Icon';

import { ClearAllConfirmation } from './ClearAllConfirmation';
import { failure } from './styles';
import type { ClearAllConfirmationProps } from './types';

/**
 * Names that typed callers may not pass. The modal sets them itself, except titleWithHeading and
 * helplineRouteTypeErrorText, which therefore stay undefined in the card.
 */
type Fixed =
  | 'primaryBtnTitle'
  | 'onPrimaryPress'
  | 'secondaryBtnTitle'
  | 'onContinue'
  | 'titleWithHeading'
  | 'helplineRouteTypeErrorText'
  | 'mainContainerStyle'
  | 'iconContainerStyle'
  | 'iconStyle'
  | 'titleSectionContainerStyle'
  | 'titleStyle'
  | 'descriptionContainerStyle'
  | 'descriptionTextStyle';

interface FailureModalProps extends Omit<ClearAllConfirmationProps, Fixed> {
  primaryButtonText?: string;
  /** With `isCallHelpLine`; the button calls `onClose` otherwise. */
  primaryButtonPress?: () => void;
  secondaryButtonText?: string;
  secondaryButtonPress?: () => void;
}

/** The card in the look of a failure, its confirming button on top. */
export function FailureModal({
  primaryButtonText,
  primaryButtonPress,
  secondaryButtonText,
  secondaryButtonPress,
  closeIconType = Icon.Types.AntDesign,
  closeIconName = 'close',
  ...others
}: FailureModalProps) {
  // The bottomButtonRow of the caller is the one style that is merged instead of replaced: it
  // comes second in the array, so a gap of 20 there would win over the 12 of failure.buttons.
  return (
    <ClearAllConfirmation
      isNews
      {...others}
      primaryBtnTitle={primaryButtonText}
      onPrimaryPress={primaryButtonPress}
      secondaryBtnTitle={secondaryButtonText}
      onContinue={secondaryButtonPress}
      closeIconType={closeIconType}
      closeIconName={closeIconName}
      mainContainerStyle={failure.card}
      iconContainerStyle={failure.iconHolder}
      iconStyle={failure.icon}
      titleSectionContainerStyle={failure.titleSection}
      titleStyle={failure.title}
      descriptionContainerStyle={failure.description}
      descriptionTextStyle={failure.descriptionText}
      bottomButtonRow={[failure.buttons, others.bottomButtonRow]}
    />
  );
}
