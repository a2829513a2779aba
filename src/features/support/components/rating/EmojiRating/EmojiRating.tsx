/*
 * Draws one button per rating tile and marks the last one pressed. The mark is local state, while
 * the id goes up through onRatingSelected, so the owner hears of a choice but cannot set one.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { RatingTile } from '@/features/support/types';
import type { Id } from '@/pricing/products/types';

import { EmojiButton } from './EmojiButton';
import { styles } from './styles';

interface EmojiRatingProps {
  ratingData?: readonly RatingTile[];
  onRatingSelected: (id: Id) => void;
}

/** A row of faces. A choice can be replaced, not taken back. */
export function EmojiRating({ ratingData = [], onRatingSelected }: EmojiRatingProps) {
  // Undefined until the first press, so no face starts out marked.
  const [selectedId, setSelectedId] = useState<Id>();
  return (
    <View role="radiogroup" style={styles.row}>
      {ratingData.map(({ id, emoji, text }) => (
        <EmojiButton
          key={id}
          emoji={emoji}
          label={text}
          isSelected={id === selectedId}
          onPress={() => {
            setSelectedId(id);
            onRatingSelected(id);
          }}
        />
      ))}
    </View>
  );
}
