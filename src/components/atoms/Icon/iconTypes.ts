import type AntDesign from '@expo/vector-icons/AntDesign';
import createIconSet from '@expo/vector-icons/createIconSet';
import type Entypo from '@expo/vector-icons/Entypo';
import type EvilIcons from '@expo/vector-icons/EvilIcons';
import type Feather from '@expo/vector-icons/Feather';
import type FontAwesome from '@expo/vector-icons/FontAwesome';
import type Foundation from '@expo/vector-icons/Foundation';
import type Ionicons from '@expo/vector-icons/Ionicons';
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type Octicons from '@expo/vector-icons/Octicons';
import type SimpleLineIcons from '@expo/vector-icons/SimpleLineIcons';
import type { Component } from 'react';
import type { ColorValue, TextProps } from 'react-native';

interface GlyphProps<Glyph extends string> extends TextProps {
  name: Glyph;
  size?: number;
  color?: ColorValue;
}

// A class, because constructors alone let a set of known names pass as a set of any names.
declare class GlyphSet<Glyph extends string> extends Component<GlyphProps<Glyph>> {
  constructor(props: GlyphProps<Glyph>);
}

/** Draws the glyphs of one icon font. `IconSet<string>` is any of them, for tables that mix sets. */
export type IconSet<Glyph extends string> = typeof GlyphSet<Glyph>;

/**
 * The set under the names that the app uses: the font's makers have renamed these glyphs. Its filled circles
 * ("checkcircle", "closecircle") are gone; Ionicons has them as "checkmark-circle" and "close-circle".
 */
function makeAntDesign() {
  const set: typeof AntDesign = require('@expo/vector-icons/AntDesign').default;
  const { glyphMap, font } = set;
  const renamed = {
    arrowleft: glyphMap['arrow-left'],
    arrowright: glyphMap['arrow-right'],
    arrowsalt: glyphMap['arrows-alt'],
    checkcircleo: glyphMap['check-circle'],
    closecircleo: glyphMap['close-circle'],
  };
  return createIconSet({ ...glyphMap, ...renamed }, set.getFontFamily(), font.anticon);
}

let antDesign: ReturnType<typeof makeAntDesign> | undefined;

/**
 * Read on demand: each set brings a table of its glyphs, the largest with seven thousand. Hence `require`: what is
 * imported from a package by default loads together with the module that imports it.
 */
export const iconTypes = {
  get MaterialCommunityIcons(): typeof MaterialCommunityIcons {
    return require('@expo/vector-icons/MaterialCommunityIcons').default;
  },
  get MaterialIcons(): typeof MaterialIcons {
    return require('@expo/vector-icons/MaterialIcons').default;
  },
  get Ionicons(): typeof Ionicons {
    return require('@expo/vector-icons/Ionicons').default;
  },
  get Feather(): typeof Feather {
    return require('@expo/vector-icons/Feather').default;
  },
  get FontAwesome(): typeof FontAwesome {
    return require('@expo/vector-icons/FontAwesome').default;
  },
  get FontAwesome5(): IconSet<string> {
    return require('@expo/vector-icons/FontAwesome5').default;
  },
  get AntDesign() {
    antDesign ??= makeAntDesign();
    return antDesign;
  },
  get Entypo(): typeof Entypo {
    return require('@expo/vector-icons/Entypo').default;
  },
  get SimpleLineIcons(): typeof SimpleLineIcons {
    return require('@expo/vector-icons/SimpleLineIcons').default;
  },
  get Octicons(): typeof Octicons {
    return require('@expo/vector-icons/Octicons').default;
  },
  get Foundation(): typeof Foundation {
    return require('@expo/vector-icons/Foundation').default;
  },
  get EvilIcons(): typeof EvilIcons {
    return require('@expo/vector-icons/EvilIcons').default;
  },
  get FontAwesome6(): IconSet<string> {
    return require('@expo/vector-icons/FontAwesome6').default;
  },
};
