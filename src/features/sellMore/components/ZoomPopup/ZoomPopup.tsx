/*
 * Shows one picture in a transparent window and scales it while it is pinched. The gesture writes
 * a shared value and the animated style reads it, so the zoom follows the fingers without a React
 * render. The popup keeps no open state: the close button and the window's own close request both
 * call the owner, whose visible prop decides.
 */
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { BlurView } from '@/components/atoms/BlurView';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Window } from '@/platform/window';
import { color, share, shareOfHeight } from '@/theme';

interface ZoomPopupProps {
  visible: boolean;
  /**
   * Has to make visible false, or the window stays open.
   */
  onClose: () => void;
  /**
   * Without one the window still opens, with no picture in it.
   */
  address: string | undefined;
  /** The box that the picture is fitted into. */
  boxStyle: StyleProp<ViewStyle>;
  pictureTestID?: string;
  closeTestID: string;
}

/** One picture over the screen. It follows a pinch, and springs back when the fingers leave. */
export function ZoomPopup({ visible, onClose, address, boxStyle, pictureTestID, closeTestID }: ZoomPopupProps) {
  // 1 is the fitted size, at which a pinch starts and to which it returns.
  const scale = useSharedValue(1);
  const zoomed = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  // Memoised so that a render does not hand the detector a new gesture. The shared value keeps its
  // identity, so the gesture is not rebuilt.
  const pinch = useMemo(
    () =>
      Gesture.Pinch()
        .onUpdate(event => {
          // The event gives the ratio to the fingers' distance at the start of this pinch: from
          // 100 to 250 apart is 2.5. It is assigned, not multiplied, and no limit is set.
          scale.value = event.scale;
        })
        .onEnd(() => {
          // The return to 1 also prepares the next pinch, whose ratio starts from 1 again; from
          // another size the picture would jump.
          scale.value = withSpring(1);
        }),
    [scale],
  );

  // The detector wraps the whole stage, so a pinch may begin beside the picture. Android can
  // flatten away a view that serves only layout, and collapsable={false} keeps the native view
  // that the detector attaches to. The close button comes after the stage and so lies over it.
  return (
    <Window visible={visible} transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      {/* On Android gestures inside a modal need a root there. */}
      <GestureHandlerRootView>
        <BlurView style={styles.backdrop}>
          <GestureDetector gesture={pinch}>
            <View collapsable={false} style={styles.stage}>
              <Animated.View testID={pictureTestID} style={zoomed}>
                {!!address && <FastImage imagePath={address} imageWrapperStyle={boxStyle} testID="zoomed" />}
              </Animated.View>
            </View>
          </GestureDetector>
          <TouchableOpacity {...identified(closeTestID)} hitSlop={12} style={styles.close} onPress={onClose}>
            <Icon
              type={Icon.Types.Ionicons}
              name="close"
              size={share(6)}
              color={color._Neutral_Black}
              testID="close_icon"
            />
          </TouchableOpacity>
        </BlurView>
      </GestureHandlerRootView>
    </Window>
  );
}

const styles = StyleSheet.create({
  // Darker than the blur alone, which on Android is only a tint.
  backdrop: { flex: 1, backgroundColor: color._LIGHT_COLOR4 },
  stage: { flex: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    top: shareOfHeight(10),
    right: share(10),
    padding: share(1.5),
    borderRadius: share(5),
    backgroundColor: color._WHITE,
  },
});
