import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { withoutSpaces } from '@/utils/texts';

interface Typing extends Pick<TextInputProps, 'value' | 'keyboardType' | 'autoCapitalize' | 'secureTextEntry'> {
  length?: number | null;
  onChangeText?: (text: string) => void;
}

const numberKeyboards = new Set<TextInputProps['keyboardType']>(['numeric', 'number-pad', 'phone-pad']);

/**
 * How the keyboard treats a text, and what the field's owner gets of it. Passwords, numbers, mail addresses and codes
 * are no words: they are neither corrected nor learnt. A field is for one of them by being secret, by its keyboard, or
 * by asking for no capitals or for capitals alone.
 *
 * A suggested mail address ends with a space that nobody sees, and pasted numbers have some between their digits. They
 * show as they were typed, and the owner gets them without. Passwords are nobody's to change.
 */
export function useTyping({
  value,
  keyboardType = 'default',
  autoCapitalize,
  secureTextEntry = false,
  length,
  onChangeText,
}: Typing) {
  const [typed, setTyped] = useState('');
  const hasOwnCase = autoCapitalize === 'none' || autoCapitalize === 'characters';
  if (!secureTextEntry && keyboardType === 'default' && !hasOwnCase) {
    return { value, autoCapitalize, length, onChangeText };
  }

  const keyboard = { autoCapitalize: autoCapitalize ?? 'none', autoCorrect: false } as const;
  if (secureTextEntry) return { ...keyboard, value, length, onChangeText };

  const bare = (text: string) => (numberKeyboards.has(keyboardType) ? withoutSpaces(text) : text.trim());
  return {
    ...keyboard,
    value: bare(typed) === value ? typed : value,
    // The phone's own limit would count the spaces and cut off digits.
    length: undefined,
    onChangeText(text: string) {
      const entry = bare(text);
      const limit = length ?? Number.POSITIVE_INFINITY;
      // One more key in a full field does nothing, also in the middle of its text.
      const isRefused = value?.length === limit && entry.length === limit + 1;
      setTyped(text);
      onChangeText?.(isRefused ? value : entry.slice(0, limit));
    },
  };
}
