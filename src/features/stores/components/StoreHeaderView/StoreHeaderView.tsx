/*
 * Draws a title and, next to it, a text button that calls the caller's handler if there is one.
 * Each part merges a base style with one from the caller, which comes last and so wins.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Title } from '@/components/atoms/Title';

import { styles } from './styles';

export interface StoreHeaderViewProps {
  title?: string;
  /** The link's text. */
  subTitle?: string;
  /** Follows it in brackets. */
  count?: number;
  onPress?: () => void;
  textContainer?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<ViewStyle>;
  subTitleTextStyle?: StyleProp<TextStyle>;
}

/** A heading with a link beside it. */
export function StoreHeaderView({
  title,
  subTitle = '',
  count,
  onPress,
  textContainer,
  titleStyle,
  titleTextStyle,
  subTitleStyle,
  subTitleTextStyle,
}: StoreHeaderViewProps) {
  // A count of 0 adds no brackets: 'See all' stays as it is, while 12 makes it 'See all (12)'. The
  // double negation keeps a bare 0 from being rendered, which React Native rejects outside a Text.
  return (
    <View style={[styles.line, textContainer]}>
      <Title
        title={title}
        numberOfLines={2}
        style={[styles.titleBox, titleStyle]}
        textStyle={[styles.title, titleTextStyle]}
      />
      {!!(subTitle || count) && (
        <Button
          isTextButton
          title={count ? `${subTitle} (${count})` : subTitle}
          onPress={() => onPress?.()}
          mainContainer={subTitleStyle}
          textStyle={[styles.link, subTitleTextStyle]}
          testID="vw_btn_store_header_view"
        />
      )}
    </View>
  );
}
