import {
  type ImageRequireSource,
  type ImageStyle,
  Image as PlatformImage,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { styles } from './styles';

interface ImageProps {
  /** A picture's address. */
  uri?: string;
  /** A picture of the app's own, shown instead. */
  path?: ImageRequireSource;
  imageStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A small picture in a box, such as a banner's. Product pictures are `FastImage`'s. */
export function Image({ uri, path, imageStyle, containerStyle }: ImageProps) {
  return (
    <View accessible testID="vw_image_container" style={[styles.container, containerStyle]}>
      <PlatformImage
        testID="img_image_element"
        source={path ?? { uri }}
        resizeMode="contain"
        style={[styles.image, imageStyle]}
      />
    </View>
  );
}
