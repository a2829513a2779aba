/*
 * Asks a yes-or-no question through ClearAllConfirmation, with the buttons in a column. The card's
 * onContinue and onClose are the same function, so declining and closing do the same thing.
 */
import { ClearAllConfirmation } from './ClearAllConfirmation';
import { failure, stacked } from './styles';
import type { ClearAllConfirmationProps } from './types';

type Passed =
  'show' | 'testID' | 'title' | 'description' | 'isDescriptionHtml' | 'iconType' | 'iconName' | 'isDestructive';

interface StackedConfirmationProps extends Pick<ClearAllConfirmationProps, Passed> {
  confirmTitle: string;
  cancelTitle: string;
  /** After `onClose`. */
  onConfirm: () => void;
  onClose: () => void;
}

/** A question whose yes stands above its no. */
export function StackedConfirmation({ confirmTitle, cancelTitle, onConfirm, ...props }: StackedConfirmationProps) {
  return (
    <ClearAllConfirmation
      {...props}
      isColumn
      isCallHelpLine
      titleWithHeading
      primaryBtnTitle={confirmTitle}
      onPrimaryPress={() => {
        // The owner closes the card before the confirmed action starts, so whatever onConfirm
        // shows or opens comes after the request to close. If onClose throws, onConfirm is not
        // reached.
        props.onClose();
        onConfirm();
      }}
      secondaryBtnTitle={cancelTitle}
      onContinue={props.onClose}
      iconContainerStyle={[failure.iconHolder, !props.isDestructive && stacked.iconHolder]}
      iconStyle={[failure.icon, !props.isDestructive && stacked.icon]}
      descriptionContainerStyle={stacked.description}
    />
  );
}
