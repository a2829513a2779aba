/*
 * Checks that three confirmation popups pass on a single answer per showing, even when two buttons
 * are pressed before the screen redraws. The table fits their different props to one Question
 * shape, so the same test runs on each. Owner holds the open state and either closes on an answer
 * or stays open.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { InSafeArea } from '@/testing/InSafeArea';

import { StackedConfirmation } from './ClearAllConfirmation';
import { ConfirmationModalPopup } from './ConfirmationModalPopup';
import { FailureModalPopup } from './FailureModalPopup';

interface Question {
  isOpen: boolean;
  confirm: () => void;
  cancel: () => void;
}

const popups = {
  StackedConfirmation: ({ isOpen, confirm, cancel }: Question) => (
    <StackedConfirmation show={isOpen} confirmTitle="Yes" cancelTitle="No" onConfirm={confirm} onClose={cancel} />
  ),
  ConfirmationModalPopup: ({ isOpen, confirm, cancel }: Question) => (
    <ConfirmationModalPopup
      visible={isOpen}
      confirmationText="Yes"
      onConfirm={confirm}
      footerText="No"
      onFooterLinkBtnPress={cancel}
    />
  ),
  FailureModalPopup: ({ isOpen, confirm, cancel }: Question) => (
    <FailureModalPopup
      visible={isOpen}
      tryAgainText="Yes"
      onTryAgain={confirm}
      cancelButtonText="No"
      onCancel={cancel}
    />
  ),
};

/** Taps that all come before the first of them is drawn. */
const tap = (...titles: string[]) =>
  act(() => {
    // The buttons are all looked up before the first press, so the second press still lands on one
    // from the same drawing.
    for (const button of titles.map(title => screen.getByText(title))) fireEvent.press(button);
  });

test.each(Object.entries(popups))('%s takes one answer for each showing', (_, Popup) => {
  const confirmed = jest.fn();
  let open = () => {};
  function Owner({ closes }: { closes: boolean }) {
    const [isOpen, setOpen] = useState(true);
    open = () => setOpen(true);
    const cancel = () => closes && setOpen(false);
    const confirm = () => {
      cancel();
      confirmed();
    };
    return <Popup isOpen={isOpen} confirm={confirm} cancel={cancel} />;
  }

  const { rerender } = render(<Owner closes />, { wrapper: InSafeArea });
  tap('Yes', 'Yes');
  expect(confirmed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Yes')).toBeNull();

  act(() => open());
  tap('No', 'Yes');
  // "No" came first, so the "Yes" after it is dropped and the count stays at 1.
  expect(confirmed).toHaveBeenCalledTimes(1);

  // It stays open after a failure, or a call to the helpline.
  act(() => open());
  rerender(<Owner closes={false} />);
  tap('Yes', 'Yes');
  tap('Yes');
  // One from the first showing, one from the double tap, one from the tap after it: 1 + 1 + 1 = 3.
  expect(confirmed).toHaveBeenCalledTimes(3);
});
