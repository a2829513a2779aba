import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { Count } from '@/utils/numbers';

import { styles } from './styles';
import { Unfolding } from './Unfolding';

interface AccordionProps {
  title?: string;
  /** The title while open, with `showExpandedTitle`. */
  expandedTitle?: string;
  showExpandedTitle?: boolean;
  subTitle?: string;
  /** The body. */
  Children?: ReactNode;
  /** 2 puts the body into the header: a text of which the closed section shows one line. */
  type?: number;
  /** Whether it is open, when the caller holds that; without it the section opens and closes by itself. */
  showListState?: boolean | null;
  /** Called on a press when the caller holds whether it is open. */
  toggleExpand?: () => void;
  disableAnimation?: boolean;
  /** Shows the body alone, always. */
  removeHeader?: boolean;
  /** The last section of a list. */
  lastChild?: boolean;
  /** Of the last section's header while closed. */
  lastChild_seperatorStyle?: StyleProp<ViewStyle>;
  /** Of every other header. */
  cleanRadius?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Of the body inside the header. */
  subTitleStyle?: StyleProp<TextStyle>;
  questionRow?: StyleProp<ViewStyle>;
  questionBtn?: StyleProp<ViewStyle>;
  iconRight?: StyleProp<TextStyle>;
  answerRow?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

/** A section that opens and closes under its header. */
export function Accordion({
  title,
  expandedTitle,
  showExpandedTitle = false,
  subTitle,
  Children,
  type,
  showListState,
  toggleExpand,
  disableAnimation = false,
  removeHeader = false,
  lastChild = false,
  lastChild_seperatorStyle,
  cleanRadius,
  containerStyle,
  titleStyle,
  subTitleStyle,
  questionRow,
  questionBtn,
  iconRight,
  answerRow,
  testID,
  accessibilityLabel,
}: AccordionProps) {
  const [isOwnOpen, setIsOwnOpen] = useState(false);
  const isControlled = typeof showListState === 'boolean';
  const isOpen = isControlled ? showListState : isOwnOpen;
  const hasBodyInHeader = type === Count.TWO;

  const body = <View style={[styles.body, answerRow]}>{Children}</View>;
  const mainContainer = { ...identified('vw_accordion_main_container'), style: [styles.section, containerStyle] };

  if (removeHeader) return <View {...mainContainer}>{body}</View>;
  return (
    <View {...mainContainer}>
      <Pressable
        {...identified('vw_accordion_container')}
        style={[styles.header, questionRow, lastChild && !isOpen ? lastChild_seperatorStyle : cleanRadius]}
        onPress={isControlled ? toggleExpand : () => setIsOwnOpen(!isOwnOpen)}
      >
        <View accessible testID={testID} accessibilityLabel={accessibilityLabel} style={styles.titles}>
          <Text style={[styles.title, titleStyle]}>{isOpen && showExpandedTitle ? expandedTitle : title}</Text>
          {!!subTitle && <Text style={[styles.subTitle, titleStyle]}>{subTitle}</Text>}
          {hasBodyInHeader && (
            <View style={[styles.body, answerRow]}>
              <Text style={subTitleStyle} numberOfLines={isOpen ? undefined : 1}>
                {Children}
              </Text>
            </View>
          )}
        </View>
        <View style={[styles.chevronBox, questionBtn]}>
          <Icon
            type={Icon.Types.MaterialCommunityIcons}
            name={isOpen ? 'chevron-up' : 'chevron-down'}
            style={[styles.chevron, iconRight]}
          />
        </View>
      </Pressable>
      {!hasBodyInHeader &&
        (isControlled || disableAnimation ? isOpen && body : <Unfolding isOpen={isOpen}>{body}</Unfolding>)}
    </View>
  );
}
