import type { MixedStyleDeclaration } from '@native-html/render';
import type { StyleProp, TextStyle } from 'react-native';

/** The style of a text that may be plain or HTML, whose renderer takes it flattened. */
export type TextLook = StyleProp<TextStyle & MixedStyleDeclaration>;
