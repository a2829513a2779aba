import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Title } from '@/components/atoms/Title';

import { styles } from './styles';

interface NoFilterResultProps {
  noResultTitle?: string;
  textContainerStyle?: StyleProp<ViewStyle>;
  /** Of the box round the text. */
  textStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
}

/** One line in place of a list that has nothing in it. */
export function NoFilterResult({ noResultTitle, textContainerStyle, textStyle, titleTextStyle }: NoFilterResultProps) {
  return (
    <View {...identified('vw_promotionCatalogue_noDataMessageContainer')} style={[styles.box, textContainerStyle]}>
      <Title
        title={noResultTitle}
        style={textStyle}
        textStyle={[styles.text, titleTextStyle]}
        testID="txt_promotionCatalogue_noDataMessage"
      />
    </View>
  );
}
