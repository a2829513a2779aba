/*
 * Shows the components for phone numbers, codes and new passwords without a server behind them.
 * The handlers either do nothing or resolve at once with a fixed answer, so a press leads no
 * further than the component itself. Three of them stand on the page, and the code for another
 * number sits behind an Opener, which supplies its visibility and the way to close it.
 */
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { CodeVerification } from '@/features/codes/components/CodeVerification';
import { MobileVerify } from '@/features/codes/components/MobileVerify';
import { VerifyRequestCode } from '@/features/codes/components/VerifyRequestCode';
import { CreatePassword } from '@/features/passwords/components/CreatePassword';

/**
 * Stands in for the callbacks whose outcome doesn't matter here, so that required props are
 * filled.
 */
const nothing = () => {};

/** The steps that log-in, registration and profile share. */
export default function CodesAndPasswords() {
  // The answers are chosen to bring out one state: onCreatePassword resolves to a code as text,
  // and onResend to true.
  return (
    <InMarket>
      <Example name="A phone number under the market's rules">
        <MobileVerify
          title="Your phone number"
          isInfoMessageShow
          isApplyNumberStartWith9AndLength10Validation
          onMobileVerification={nothing}
          phoneNumber=""
          description=""
          verifyMobileRequestCodeVisible={false}
          closeVerifyRequestCode={nothing}
        />
      </Example>
      <Example name="A code in a form">
        <CodeVerification
          userMaskedPhone="48XXXXXX101"
          isEmailFlowVisible
          onVerify={nothing}
          onPressResendCode={nothing}
          onPressEmailVerify={nothing}
        />
      </Example>
      <Example name="A new password, refused as too common">
        <CreatePassword userId="501234101" isHelpCircleEnable onCreatePassword={async () => '128'} />
      </Example>
      <Opener name="A code for another phone number">
        {(isOpen, close) => (
          <VerifyRequestCode
            visible={isOpen}
            headerLabel="Confirm the new number"
            description="We sent a code to *XXXXXX202*."
            subTitle="It comes by text message."
            submitBtnTitle="Confirm"
            onCloseModal={close}
            onVerified={nothing}
            onResend={async () => true}
            isLost={false}
          />
        )}
      </Opener>
    </InMarket>
  );
}
