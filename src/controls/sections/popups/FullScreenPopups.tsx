/*
 * Samples of the pop-ups for a question, a success, a failure, a lost connection and an update,
 * each behind its own `Opener`. The `Opener` calls its child with a flag and a closing function;
 * the flag becomes the pop-up's visibility, and every callback passed on is that closing function.
 * So pressing "Log out" or "Update now" here closes the sample and does nothing more. The samples
 * share no state with each other.
 */
import { Asset } from 'expo-asset';

import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { FailureModalPopup } from '@/components/organisms/FailureModalPopup';
import { NoInternetModal } from '@/components/organisms/NoInternetModal';
import { UpdateModalPopup } from '@/components/organisms/UpdateModalPopup';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';

/**
 * The reference that `require` yields goes to `source` as it is; only the pop-ups that take an
 * address need `addressOf`.
 */
const medal = require('@/resources/images/medal.png');
/**
 * Turns the module reference of a bundled picture into an address, for the props that want a URL.
 * `fromModule` looks the asset up without downloading it. The `require` stays with the caller and
 * keeps a literal path, because the bundler resolves it while building and can't follow a path
 * held in a variable.
 */
const addressOf = (picture: number) => Asset.fromModule(picture).uri;

/**
 * The confetti sample sets `richText` because its message contains a `<b>` tag. The update and the
 * plain sample pass no other callback than `onConfirm`, so here the button is the one way out that
 * they are given.
 */
export default function FullScreenPopups() {
  return (
    <InMarket>
      <Opener name="Question">
        {(isOpen, close) => (
          <ConfirmationModalPopup
            visible={isOpen}
            headerText="Do you want to log out?"
            source={require('@/resources/images/account-updated.png')}
            messageText="You will need your password to log in again."
            confirmationText="Log out"
            onConfirm={close}
            footerText="Stay logged in"
            onFooterLinkBtnPress={close}
            onCloseModal={close}
          />
        )}
      </Opener>
      <Opener name="Success with confetti">
        {(isOpen, close) => (
          <ConfirmationModalPopup
            visible={isOpen}
            enableConfetti
            headerText="You have won"
            decoratedTitle=" 250 points!"
            decoratedTitleStyle={{ color: '#FFE14A' }}
            source={medal}
            richText
            messageText="<b>Corner Shop</b> now has 1 480 points."
            secondryMessageText="Come back tomorrow for another turn."
            confirmationText="See my points"
            buttonWithRightArrow
            onConfirm={close}
            footerText="Back to the games"
            buttonWithLeftArrow
            onFooterLinkBtnPress={close}
            onCloseModal={close}
          />
        )}
      </Opener>
      <Opener name="Failure">
        {(isOpen, close) => (
          <FailureModalPopup
            visible={isOpen}
            headerText="Check your details"
            imageSourceUrl={addressOf(require('@/resources/images/help-centre.png'))}
            messageText="Your account is locked after too many attempts. Call us and we will open it again."
            tryAgainText="Call the help centre"
            onTryAgain={close}
            cancelButtonText="Cancel"
            onCancel={close}
            showHelpLineBanner
            onCloseModal={close}
          />
        )}
      </Opener>
      <Opener name="No internet">
        {(isOpen, close) => <NoInternetModal isVisible={isOpen} onRetry={close} translate={{}} currentLanguage="en" />}
      </Opener>
      <Opener name="Update">
        {(isOpen, close) => (
          <UpdateModalPopup
            visible={isOpen}
            titleText="A new version is here"
            descriptionText="Update the app to go on ordering."
            buttonText="Update now"
            imgSourceUrl={addressOf(require('@/resources/images/update-app.png'))}
            onConfirm={close}
          />
        )}
      </Opener>
      <Opener name="Plain">
        {(isOpen, close) => (
          <ConfirmationModalPopup
            visible={isOpen}
            headerText="Thank you for your feedback"
            source={require('@/resources/images/help-centre.png')}
            confirmationText="Go to Home"
            onConfirm={close}
          />
        )}
      </Opener>
    </InMarket>
  );
}
