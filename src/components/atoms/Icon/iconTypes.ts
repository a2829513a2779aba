import AntDesign from '@expo/vector-icons/AntDesign';
import createIconSet from '@expo/vector-icons/createIconSet';
import Entypo from '@expo/vector-icons/Entypo';
import EvilIcons from '@expo/vector-icons/EvilIcons';
import Feather from '@expo/vector-icons/Feather';
import FontAwesome from '@expo/vector-icons/FontAwesome';
import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import FontAwesome6 from '@expo/vector-icons/FontAwesome6';
import Foundation from '@expo/vector-icons/Foundation';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import Octicons from '@expo/vector-icons/Octicons';
import SimpleLineIcons from '@expo/vector-icons/SimpleLineIcons';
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
  const { glyphMap, font } = AntDesign;
  const renamed = {
    arrowleft: glyphMap['arrow-left'],
    arrowright: glyphMap['arrow-right'],
    arrowsalt: glyphMap['arrows-alt'],
    checkcircleo: glyphMap['check-circle'],
    closecircleo: glyphMap['close-circle'],
  };
  return createIconSet({ ...glyphMap, ...renamed }, AntDesign.getFontFamily(), font.anticon);
}

let antDesign: ReturnType<typeof makeAntDesign> | undefined;

/** Read on demand: each set brings a table of its glyphs, the largest with seven thousand. */
export const iconTypes = {
  get MaterialCommunityIcons() {
    return MaterialCommunityIcons;
  },
  get MaterialIcons() {
    return MaterialIcons;
  },
  get Ionicons() {
    return Ionicons;
  },
  get Feather() {
    return Feather;
  },
  get FontAwesome() {
    return FontAwesome;
  },
  get FontAwesome5(): IconSet<string> {
    return FontAwesome5;
  },
  get AntDesign() {
    antDesign ??= makeAntDesign();
    return antDesign;
  },
  get Entypo() {
    return Entypo;
  },
  get SimpleLineIcons() {
    return SimpleLineIcons;
  },
  get Octicons() {
    return Octicons;
  },
  get Foundation() {
    return Foundation;
  },
  get EvilIcons() {
    return EvilIcons;
  },
  get FontAwesome6(): IconSet<string> {
    return FontAwesome6;
  },
};
