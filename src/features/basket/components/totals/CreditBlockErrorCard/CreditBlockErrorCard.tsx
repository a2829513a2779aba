/*
 * Draws a bordered card with an icon beside an optional bold line, an HTML message and an optional
 * link button. The look comes from the caller, whose styles are applied over the defaults, and the
 * card keeps no state.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon, type IconSet } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';

import { message, styles } from './styles';

interface CreditBlockErrorCardProps<Glyph extends string> {
  /** HTML. */
  title?: string;
  /**
   * Plain text on a line above the title, unlike the title, which is rendered as HTML.
   */
  boldTitle?: string;
  iconType?: IconSet<Glyph>;
  /**
   * NoInfer makes iconType alone fix the glyph set, so a name from another set is a type error
   * instead of widening Glyph.
   */
  iconName?: NoInfer<Glyph> | '';
  /**
   * Without it no button is drawn, even if onPress is given.
   */
  buttonTitle?: string;
  onPress?: () => void;
  /** Leaves the link out. */
  isTurkey?: boolean;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  /** Of both lines. */
  textStyle?: Pick<TextStyle, 'fontSize'> & { color?: string };
}

/** A warning about the store's credit or a block, within a screen. */
export function CreditBlockErrorCard<Glyph extends string>(props: CreditBlockErrorCardProps<Glyph>) {
  const { title, boldTitle, buttonTitle, onPress, isTurkey = false, textStyle } = props;
  // The HTML message gets one merged object where the bold line takes an array; in both, textStyle
  // comes last, so a fontSize given there replaces share(3.7).
  return (
    <View testID="CreditBlockErrorCard" style={[styles.card, props.style]}>
      <View style={styles.iconColumn}>
        <Icon type={props.iconType} name={props.iconName} style={[styles.icon, props.iconStyle]} />
      </View>
      <View style={styles.texts}>
        {!!boldTitle && <Text style={[styles.bold, textStyle]}>{boldTitle}</Text>}
        <Text isHtml value={title} richTextStyle={{ ...message, ...textStyle }} />
        {!isTurkey && !!buttonTitle && (
          <Button
            isTextButton
            title={buttonTitle}
            onPress={() => onPress?.()}
            mainContainer={styles.link}
            textStyle={styles.linkText}
            testID="vw_btn_contact_helpline"
          />
        )}
      </View>
    </View>
  );
}

// Lets a caller pick an iconType from the card itself, without importing Icon.
CreditBlockErrorCard.Types = Icon.Types;
