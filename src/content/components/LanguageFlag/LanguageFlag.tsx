/*
 * Draws a flag from plain data: flagOf picks the entry, the stripes are laid out in proportion to
 * their shares, the shapes are painted over them, and a thin translucent outline goes on last. The
 * field is 24 by 16 within a square of 24, so the view box starts at minus 4 to leave equal bands
 * above and below.
 */
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { marketOf } from '@/config/markets';
import type { LanguageEntry } from '@/state/global/types';

import { chinese, english, type Flag, own } from './flags';

interface LanguageFlagProps {
  language: LanguageEntry;
  /** Width and height of the square that it stands in. */
  size: number;
}

function flagOf({ languageCode, siteId }: LanguageEntry): Flag {
  // The language is asked before the market, so English in Spain gets the English flag and not
  // own.Spain. The test for a missing market also guards the lookup in own.
  const market = marketOf(siteId);
  if (languageCode === 'zh') return chinese;
  return languageCode === 'en' || !market ? english : own[market];
}

export function LanguageFlag({ language, size }: LanguageFlagProps) {
  const { stripes, upright, shapes = [] } = flagOf(language);
  const shares = stripes.reduce((sum, [, share]) => sum + share, 0);
  let from = 0;
  // One screen unit measured in drawing units: at size 48 it is 24 / 48 = 0.5. The outline is
  // inset by half its width, so the whole stroke stays inside the field.
  const hairline = 24 / size;
  return (
    <Svg width={size} height={size} viewBox="0 -4 24 24">
      <Defs>
        <ClipPath id="field">
          <Rect width={24} height={16} rx={2} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#field)">
        {stripes.map(([fill, share]) => {
          // Shares of 2, 1 and 1 add up to 4, so the starts are 0, 0.5 and 0.75; lying stripes
          // then begin at y 0, 8 and 12.
          const start = from / shares;
          from += share;
          // A stripe runs on past its own share, and the next one covers the surplus, so no gap
          // shows between neighbours. What passes the lower edge is cut off by the clip path.
          const along = upright
            ? { x: start * 24, width: 24 - start * 24, height: 16 }
            : { y: start * 16, width: 24, height: 16 };
          return <Rect key={start} fill={fill} {...along} />;
        })}
        {shapes.map(shape => (
          <Path key={shape.d} {...shape} />
        ))}
      </G>
      <Rect
        x={hairline / 2}
        y={hairline / 2}
        width={24 - hairline}
        height={16 - hairline}
        rx={2}
        fill="none"
        stroke="#00000033"
        strokeWidth={hairline}
      />
    </Svg>
  );
}
