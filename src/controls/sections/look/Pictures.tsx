/*
 * Renders the two image components with the inputs that decide what they can show: an address, a
 * bundled module, no address, and an address that yields no image. The examples need no outside
 * picture, because a bundled image is first resolved to an address.
 */
import { Asset } from 'expo-asset';
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Image } from '@/components/atoms/Image';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import { images } from '@/resources/images';

/**
 * Reads window.location while rendering, so it needs a browser page to run in. On a page at
 * /controls, for example, the failing address becomes /controls?picture.
 */
export default function Pictures() {
  // FastImage takes a string through imagePath but a bundled module through source, so the module
  // has to be turned into its uri before it can pass for an address.
  const address = Asset.fromModule(images.helpCenter).uri;
  // The page itself answers, but is no picture.
  const noPicture = `${window.location.pathname}?picture`;
  return (
    <>
      <Example name="From an address, and out of stock">
        <View style={styles.row}>
          <FastImage imagePath={address} imageWrapperStyle={styles.picture} testID="loaded" />
          <FastImage imagePath={address} imageWrapperStyle={styles.picture} outStock />
        </View>
      </Example>
      <Example name="Of a photo task">
        <View style={styles.dark}>
          <FastImage
            source={images.medalIconImage}
            isSourceVisible
            imageWrapperStyle={styles.picture}
            isVistrelThumbnail
          />
        </View>
      </Example>
      <Example name="Without an address, and with one that fails">
        <View style={styles.row}>
          <FastImage imageWrapperStyle={styles.picture} />
          <FastImage imagePath={noPicture} imageWrapperStyle={styles.picture} testID="failed" />
        </View>
      </Example>
      <Example name="The app's own">
        <FastImage source={images.noInternet} isSourceVisible imageWrapperStyle={styles.picture} />
      </Example>
      <Example name="Small, in a box">
        <Image path={images.helpCenter} />
      </Example>
    </>
  );
}
