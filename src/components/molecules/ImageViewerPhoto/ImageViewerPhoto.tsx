/*
 * Draws one picture with a title, a moment and a close button in a window of its own. It keeps no
 * state: `isVisible` comes from the owner, and each wish to close goes back through `onClose`. The
 * window therefore stays open until the owner passes false.
 */
import { StatusBar, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { Window } from '@/platform/window';
import { color, SourceSansProBold, share } from '@/theme';

interface ImageViewerPhotoProps {
  isVisible: boolean;
  /**
   * Reached in two ways, by the cross and by the window's own request to close, so it must not
   * count on a tap having come first.
   */
  onClose: () => void;
  taskTitle?: string;
  /** The picture's address. */
  imageBase64?: string;
  /** As it is to be shown. */
  imageCreatedAt?: string;
  closeTestID?: string;
  pictureTestID?: string;
}

/** One photo on the whole screen. */
export function ImageViewerPhoto({
  closeTestID = 'vw_close_container',
  pictureTestID = 'photo_viewer',
  ...props
}: ImageViewerPhotoProps) {
  // The status bar is translucent and the window reaches beneath it. These insets become the
  // padding of the black ground, which keeps the header clear of the bar while the black still
  // fills the edges.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Window visible={props.isVisible} statusBarTranslucent animationType="fade" onRequestClose={props.onClose}>
      <StatusBar barStyle="light-content" />
      <View style={[styles.ground, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <View style={styles.fill}>
            <Text style={styles.title} value={props.taskTitle} />
            <Text style={styles.moment} value={props.imageCreatedAt} />
          </View>
          <TouchableOpacity {...identified(closeTestID)} hitSlop={12} onPress={() => props.onClose()}>
            <Icon
              type={Icon.Types.AntDesign}
              name="close"
              size={share(6)}
              color={color._WHITE}
              testID="img_viewer_close"
            />
          </TouchableOpacity>
        </View>
        <FastImage
          isSourceVisible
          source={{ uri: props.imageBase64 }}
          imageWrapperStyle={styles.picture}
          testID={pictureTestID}
        />
      </View>
    </Window>
  );
}

/**
 * `fill` lets the two texts take the width that the cross leaves over. The picture's height is a
 * share of the ground, not of what remains below the header, so a taller header eats into the
 * other 20 percent.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'center', backgroundColor: color._BLACK },
  header: { flexDirection: 'row', gap: share(4), padding: share(5) },
  fill: { flex: 1 },
  title: { fontFamily: SourceSansProBold, fontSize: 17, color: color._WHITE },
  moment: { fontSize: 16, color: color._WHITE },
  picture: { width: '100%', height: '80%' },
});
