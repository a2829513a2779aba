/*
 * Shows the plain buttons and text links in their variants, without any state. What differs
 * between the examples is the props alone: where the button sits, whether it has a second text or
 * an icon, and whether the caller gives it colours. One example passes no style at all, to show
 * what Button looks like by itself.
 */
import { Button } from '@/components/atoms/Button';
import { ButtonWrapper } from '@/components/atoms/ButtonWrapper';
import { Icon } from '@/components/atoms/Icon';
import { LinkButton } from '@/components/atoms/LinkButton';
import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';

/**
 * Text and icon are coloured separately: textStyle reaches the title, while an icon handed in as
 * leftIcon needs styles.onFilled of its own. The two LinkButtons differ in layout through
 * viewStyle and linkBtnStyle, and the space at the end of the second title keeps it off the link.
 */
export default function Buttons() {
  return (
    <>
      <Example name="Bar at the lower end of a screen">
        <Button bottom title="Join the campaign" />
      </Example>
      <Example name="Two texts">
        <Button title="Checkout" subTitle="1 204,50 zł" style={styles.filled} textStyle={styles.onFilled} />
      </Example>
      <Example name="One text with icons">
        <Button
          title="Add to basket"
          style={[styles.filled, styles.iconRow]}
          textStyle={styles.onFilled}
          leftIcon={<Icon type={Icon.Types.Feather} name="shopping-cart" size={18} style={styles.onFilled} />}
        />
      </Example>
      <Example name="Without colours of the caller's">
        <Button title="Load more" />
      </Example>
      <Example name="Whatever it holds">
        <ButtonWrapper onPress={() => {}} style={styles.fitting}>
          <Icon type={Icon.Types.Ionicons} name="close" />
        </ButtonWrapper>
      </Example>
      <Example name="Text button">
        <Button isTextButton title="Show all brands" />
      </Example>
      <Example name="Link with an icon">
        <SecondaryLinkButton title="Forgot your password?" imageUrl="lock-reset" />
      </Example>
      <Example name="Link after a text: below it, and on its line">
        <LinkButton title="No code yet?" btnLinkTitle="Send it again" />
        <LinkButton
          title="No code yet? "
          btnLinkTitle="Send it again"
          viewStyle={styles.iconRow}
          linkBtnStyle={styles.level}
        />
      </Example>
    </>
  );
}
