/*
 * Offers a button for each kind of card that lies over the screen: a question, a refusal, a failed
 * payment, a long text and a plain card with a title line. `Opener` keeps the open state for each
 * button apart and passes it to the function between its tags, together with `close`. The cards
 * hold no state here; they get `isOpen` as a prop and report back through their callbacks.
 */
import { Icon } from '@/components/atoms/Icon';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { Text } from '@/components/atoms/Text';
import { ClearAllConfirmation, FailureModal } from '@/components/organisms/ClearAllConfirmation';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { styles } from '@/controls/sections/styles';

/**
 * Every answer on these cards leads to `close`, so "Yes", "Delete" and "Try again" only shut the
 * card: no basket, account or payment is touched. A new card needs `close` on each of its buttons
 * too, or it stays open after a press.
 */
export default function Cards() {
  // The examples differ in which props they leave out. The helpline card passes no second button,
  // and the long text is HTML in a string, which `isDescriptionHtml` announces. Sums and times,
  // such as 45,00 zł or 15 minutes, are fixed words and follow neither market nor language.
  return (
    <InMarket>
      <Opener name="Clear the basket">
        {(isOpen, close) => (
          <ClearAllConfirmation
            show={isOpen}
            testID="basket"
            renderIcon={() => <Icon type={Icon.Types.FontAwesome} name="trash-o" size={40} />}
            title="Do you want to remove all products from your basket?"
            primaryBtnTitle="No"
            onClose={close}
            secondaryBtnTitle="Yes"
            onContinue={close}
          />
        )}
      </Opener>
      <Opener name="With the helpline">
        {(isOpen, close) => (
          <ClearAllConfirmation
            show={isOpen}
            iconType={Icon.Types.AntDesign}
            iconName="warning"
            closeIconType={Icon.Types.AntDesign}
            closeIconName="close"
            titleWithHeading
            title="We can't take this order"
            description="Your store has no delivery day for drinks yet."
            primaryBtnTitle="Back to my basket"
            onClose={close}
            showHelpLineBanner
            helplineRouteTypeErrorText
          />
        )}
      </Opener>
      <Opener name="Failed payment">
        {(isOpen, close) => (
          <FailureModal
            show={isOpen}
            iconType={Icon.Types.AntDesign}
            iconName="warning"
            title="Your payment did not go through"
            description="Check your card or choose another way to pay."
            isShowWarningView
            warningIconType={Icon.Types.AntDesign}
            warningIconName="info-circle"
            warningTitle="Your order is kept for"
            warningSecondaryTitle="15 minutes."
            primaryButtonText="Cancel"
            onClose={close}
            secondaryButtonText="Try again"
            secondaryButtonPress={close}
          />
        )}
      </Opener>
      <Opener name="Long text">
        {(isOpen, close) => (
          <ClearAllConfirmation
            show={isOpen}
            closeIconType={Icon.Types.AntDesign}
            closeIconName="close"
            title="Delete your account?"
            isDescriptionHtml
            isScrollableDescription
            description={`<p>This removes <b>all your data</b>:</p><ul><li>your points</li><li>your orders</li><li>your stores</li></ul><p>Read our <a href="https://example.com">privacy notice</a> for what we must keep.</p>`}
            primaryBtnTitle="Keep it"
            onClose={close}
            secondaryBtnTitle="Delete"
            onContinue={close}
          />
        )}
      </Opener>
      <Opener name="Card with a title line">
        {(isOpen, close) => (
          <OverlayModal
            visible={isOpen}
            title="Smallest order"
            showTitleBorder
            onCloseModal={close}
            renderBody={() => (
              <Text style={styles.cardText}>Add products for 45,00 zł more and we will deliver on Thursday.</Text>
            )}
          />
        )}
      </Opener>
    </InMarket>
  );
}
