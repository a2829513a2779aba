/*
 * Draws the text part of the full-screen message, choosing the first form that applies: the
 * owner's own htmlContent, both messages as one piece of markup, or the messages one below the
 * other. In the last form the second message may be markup on its own.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { richText, secondRichText, styles } from './styles';
import type { ConfirmationModalProps } from './types';

export function Messages(props: ConfirmationModalProps) {
  // The richText flag is read through props, because destructuring it here would hide the imported
  // style record of the same name.
  const { messageText, secondryMessageText } = props;
  if (props.htmlContent) return props.htmlContent;

  if (props.richText) {
    return (
      <Text
        isHtml
        value={messageText}
        secondaryValue={secondryMessageText}
        textStyle={{ ...richText, ...props.richTextStyle }}
        testID="confirmation_modal_rich_text"
      />
    );
  }
  // The double negation turns an empty second message into false, as a bare string may not stand
  // outside a Text in React Native. For markup the style is flattened into one record; the plain
  // Text takes the array.
  return (
    <>
      <Text style={[styles.message, props.messageStyle]} testID="confirmation_modal_help_text">
        {messageText}
      </Text>
      {!!secondryMessageText &&
        (props.textWithRichText ? (
          <Text
            isHtml
            value={secondryMessageText}
            textStyle={{ ...secondRichText, ...StyleSheet.flatten(props.secondaryMessageStyle) }}
            fsClass={props.secondaryFsClass}
            testID="confirmation_modal_secondary_text"
          />
        ) : (
          <Text
            style={[styles.message, props.secondaryMessageStyle]}
            fsClass={props.secondaryFsClass}
            testID="confirmation_modal_secondary_text"
          >
            {secondryMessageText}
          </Text>
        ))}
    </>
  );
}
