/*
 * Lays out a heading block above whatever `renderCarouselCard` returns. Header, button, subtitle
 * and wavy line each depend on their own prop, while the carousel is drawn in any case.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';

import { styles } from './styles';

interface CarouselSectionProps {
  header?: string;
  /**
   * Affects the header alone; the subtitle has a fixed style.
   */
  headerStyle?: StyleProp<TextStyle>;
  /** Of the button that leads to the whole list; none without it. */
  title?: string;
  /**
   * Reaches nothing but the `title` button, so it has no effect without a `title`.
   */
  onPress?: () => void;
  subTitle?: string;
  showWavyBorder?: boolean;
  /**
   * Called as a plain function during the render, not mounted as a component, so a new inline
   * function on each render doesn't remount the carousel.
   */
  renderCarouselCard: () => ReactNode;
  /**
   * Goes on the whole section, heading included, in spite of its name.
   */
  carouselContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Shared by the boxes of header and subtitle, so a lookup by this id finds two elements when both
 * are shown.
 */
const headerId = {
  accessible: true,
  testID: 'vw_carouselSection_header',
  accessibilityLabel: 'vw_carouselSection_header_access',
};

/** A carousel under its heading. */
export function CarouselSection({
  header,
  headerStyle,
  title,
  onPress,
  subTitle,
  showWavyBorder = false,
  renderCarouselCard,
  carouselContainerStyle,
}: CarouselSectionProps) {
  // Without a header nothing fills the heading row, and the button moves to its start.
  return (
    <View style={[styles.section, carouselContainerStyle]}>
      <View style={styles.headingBlock}>
        <View style={styles.headingRow}>
          {!!header && (
            <View {...headerId} style={styles.headerBox}>
              <Text {...identified('vw_header_carouselSection')} style={[styles.header, headerStyle]}>
                {header}
              </Text>
            </View>
          )}
          {!!title && (
            <View {...identified('vw_seeAll_carouselSection')} style={styles.seeAllBox}>
              <Button
                isTextButton
                title={title}
                onPress={onPress}
                textStyle={styles.seeAll}
                testID="vw_btn_seeAll_products"
              />
            </View>
          )}
        </View>
        {!!subTitle && (
          <View {...headerId}>
            <Text {...identified('vw_header_carouselSection')} style={styles.subTitle}>
              {subTitle}
            </Text>
          </View>
        )}
        {showWavyBorder && (
          <View {...identified('vw_wavy_border_container')} style={styles.borderBox}>
            <WavyBorder style={styles.border} />
          </View>
        )}
      </View>
      {renderCarouselCard()}
    </View>
  );
}
