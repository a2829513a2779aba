import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { withoutSpaces } from '@/utils/texts';

export interface Typing extends Pick<TextInputProps, 'value' | 'keyboardType' | 'autoCapitalize' | 'secureTextEntry'> {
  length?: number | null;
  /** Takes out of a typed text what doesn't count, before its length is looked at. */
  clean?: (text: string) => string;
  onChangeText?: (text: string) => void;
}

const numberKeyboards = new Set<TextInputProps['keyboardType']>(['numeric', 'number-pad', 'phone-pad']);

/**
 * How the keyboard treats a text, and what the field's owner gets of it. Passwords, numbers, mail addresses and codes
 * are no words: they are neither corrected nor learnt. A field is for one of them by being secret, by its keyboard, or
 * by asking for no capitals or for capitals alone.
 *
 * A suggested mail address ends with a space that nobody sees, and pasted numbers and codes have some in their middle,
 * or the signs of their printed form. They show as they were typed, and the owner gets them without. A password is left
 * as it is, unless its owner cleans it.
 */
export function useTyping({
  value,
  keyboardType = 'default',
  autoCapitalize,
  secureTextEntry = false,
  length,
  clean = text => text,
  onChangeText,
}: Typing) {
  const [typed, setTyped] = useState('');
  const isCode = autoCapitalize === 'characters';
  const plain = { value, length, onChangeText: (text: string) => onChangeText?.(clean(text)) };
  if (!secureTextEntry && keyboardType === 'default' && !isCode && autoCapitalize !== 'none') {
    return { ...plain, autoCapitalize };
  }

  const keyboard = { autoCapitalize: autoCapitalize ?? 'none', autoCorrect: false } as const;
  if (secureTextEntry) return { ...keyboard, ...plain };

  const hasNoSpaces = isCode || numberKeyboards.has(keyboardType);
  const bare = (text: string) => clean(hasNoSpaces ? withoutSpaces(text) : text.trim());
  return {
    ...keyboard,
    value: bare(typed) === value ? typed : value,
    // The phone's own limit would count what is left out, and cut off digits.
    length: undefined,
    onChangeText(text: string) {
      const entry = bare(text);
      const limit = length ?? Number.POSITIVE_INFINITY;
      // One more key in a full field does nothing, also in the middle of its text.
      const isRefused = value?.length === limit && entry.length === limit + 1;
      if (!isRefused) setTyped(text);
      onChangeText?.(isRefused ? value : entry.slice(0, limit));
    },
  };
}
