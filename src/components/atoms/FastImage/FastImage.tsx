import { memo, useDeferredValue } from 'react';
import { Image, type ImageRequireSource, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import type { Recorded } from '@/components/atoms/recorded';
import { images } from '@/resources/images';

import { RemotePicture } from './RemotePicture';
import { styles } from './styles';
import { useLoad } from './useLoad';

type Source = ImageRequireSource | { uri?: string };
type ResizeMode = 'contain' | 'cover' | 'stretch' | 'scale-down';

interface FastImageProps extends Recorded {
  /** The address of a remote picture; without one the placeholder shows. */
  imagePath?: string | false | null;
  /** A picture at hand, shown instead while `isSourceVisible`. */
  source?: Source | null;
  isSourceVisible?: boolean;
  placeholder?: ImageRequireSource;
  resizeMode?: ResizeMode;
  /** While the app's own placeholder shows. */
  placeholderResizeMode?: ResizeMode;
  /** Greys what can't be had. */
  outStock?: boolean;
  /** Lays a white disc behind the picture. */
  isVistrelThumbnail?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  /** Gives the picture its size. */
  imageWrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** In a browser the app's own pictures are records too, but hold more than an address. */
const isAddress = (source: Source): source is { uri?: string } =>
  typeof source === 'object' && Object.keys(source).every(key => key === 'uri');

/** The picture of a product, a reward or other content. */
export const FastImage = memo(function FastImage({
  imagePath,
  source,
  isSourceVisible = false,
  placeholder = images.placeholder,
  resizeMode = 'contain',
  placeholderResizeMode = resizeMode,
  outStock = false,
  isVistrelThumbnail = false,
  imageStyle,
  imageWrapperStyle,
  fsClass,
  testID = '',
}: FastImageProps) {
  const atHand = isSourceVisible ? source : undefined;
  const given = atHand || (imagePath ? { uri: imagePath } : placeholder);
  const { isLoading, hasFailed, onLoad, onError } = useLoad(isAddress(given) ? given.uri : undefined);
  // A row that is reused shows its new texts first: the indicator is not worth delaying them.
  const isStillLoading = useDeferredValue(isLoading) && isLoading;
  const shown = hasFailed && !atHand ? placeholder : given;

  const ownMode = shown === images.placeholder ? placeholderResizeMode : resizeMode;
  const id = `img_fast_image_${testID}`;
  const style = [styles.image, imageStyle];
  const picture = isAddress(shown) ? (
    <RemotePicture
      address={shown.uri}
      fit={resizeMode === 'stretch' ? 'fill' : resizeMode}
      style={style}
      testID={id}
      onLoad={onLoad}
      onError={onError}
    />
  ) : (
    <Image
      {...identified(id)}
      style={style}
      source={shown}
      resizeMode={ownMode === 'scale-down' ? 'center' : ownMode}
    />
  );

  return (
    <View {...identified(`img_product_info_image_container_${testID}`)} style={imageWrapperStyle} fsClass={fsClass}>
      {isVistrelThumbnail && !outStock && (
        <View style={styles.behind}>
          <View style={styles.disc} />
        </View>
      )}
      {outStock ? <View style={styles.unavailable}>{picture}</View> : picture}
      <Loader
        loading={isStillLoading}
        withModal={false}
        type={Loader.Types.ABSOLUTE}
        size={Loader.Size.SMALL}
        style={styles.loader}
      />
    </View>
  );
});
