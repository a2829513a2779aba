/*
 * Turns a kind, a heading and up to two smaller lines into one pressable contact row. The kind
 * picks only the drawing; what a press does is up to the caller's `onIconPress`.
 */
import { View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import type { ValueOf } from '@/utils/values';

import { HelpBottomSheetItem } from './HelpBottomSheetItem';
import { styles } from './styles';

/**
 * `as const` keeps the literal values, so that `kind` accepts just these two strings.
 */
export const HelpBottomSheetHelplineKind = { DEFAULT: 'default', WHATSAPP: 'whatsapp' } as const;

/**
 * Defined outside the component to keep its identity between renders; one made during a render
 * would be mounted anew each time.
 */
const Helpline = () => <Icon type={Icon.Types.MaterialCommunityIcons} name="phone" style={styles.drawingIcon} />;
const Chat = () => (
  <Icon type={Icon.Types.MaterialCommunityIcons} name="whatsapp" style={[styles.drawingIcon, styles.chatIcon]} />
);

interface HelplineProps {
  kind?: ValueOf<typeof HelpBottomSheetHelplineKind>;
  headingText: string;
  firstLineText?: string;
  secondLineText?: string;
  onIconPress: () => void;
}

/** One way to reach the helpline. */
export function HelpBottomSheetHelpline({
  kind = HelpBottomSheetHelplineKind.DEFAULT,
  headingText,
  firstLineText,
  secondLineText,
  onIconPress,
}: HelplineProps) {
  // `!!` turns an empty line into false, as React Native allows no bare string inside a `View`.
  return (
    <HelpBottomSheetItem Icon={kind === HelpBottomSheetHelplineKind.WHATSAPP ? Chat : Helpline} onPress={onIconPress}>
      <View style={styles.lines}>
        <Text style={styles.heading}>{headingText}</Text>
        {!!firstLineText && <Text style={styles.line}>{firstLineText}</Text>}
        {!!secondLineText && <Text style={styles.line}>{secondLineText}</Text>}
      </View>
    </HelpBottomSheetItem>
  );
}
