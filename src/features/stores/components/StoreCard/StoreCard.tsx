/*
 * Draws one store as a row with an optional circle, its name and address text, and an arrow if it
 * is verified. An unverified store is greyed and gets a banner below the row that leads to its
 * status, except in search results. The card handles no press on the row itself; only the banner
 * reports back, with the store it belongs to.
 */
import { type ImageStyle, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { Title } from '@/components/atoms/Title';
import type { SiteId } from '@/config/markets';
import type { Store } from '@/features/session/types';
import { EnrolmentBanner } from '@/features/stores/components/EnrolmentBanner';
import { cardText, initialsOf } from '@/features/stores/storeTexts';
import type { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

/**
 * Overrides from the list around the card. They come after the card's own styles and so win,
 * except that the grey of an unverified store is laid over the text styles given here.
 */
export interface StoreCardLooks {
  containerStyle?: StyleProp<ViewStyle>;
  textContainer?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  subTitleTextStyle?: StyleProp<TextStyle>;
  arrowStyle?: StyleProp<TextStyle>;
  circleStyle?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
}

interface StoreCardProps extends StoreCardLooks {
  store: Store;
  /** The store can be worked for. */
  verified?: boolean;
  /** It was found by a search, which shows no reasons. */
  searchStore?: boolean;
  /**
   * Left out, the row has no circle, and backgroundColor, image, circleStyle and imgStyle go
   * unused.
   */
  showCircularView?: boolean;
  /** Of the circle, as hexadecimal digits. */
  backgroundColor?: string;
  image?: string | null;
  sideId: SiteId;
  translate: ReturnType<typeof useTranslate>['Translate'];
  onPressCheckStatus?: (store: Store) => void;
}

/** What tests and screen readers find the circle and the arrow by. */
const namesOf = ({ storeId }: Store) => ({
  testID: `vw_dalvero_id${storeId}`,
  accessibilityLabel: `vw_edit_icon_${storeId}`,
});

/** One of the user's stores in a list. */
export function StoreCard(props: StoreCardProps) {
  const { store, verified = false, searchStore = false, translate: texts } = props;
  const { storeId } = store;
  // False for a verified store, which style arrays skip. It stands last in them, so that a colour
  // from the caller cannot hide that the store is unverified.
  const greyed = !verified && styles.greyed;

  // Arrow and banner exclude each other. An unverified store found by a search has neither, and
  // the grey texts are its only mark. With the circle shown, a verified card carries the names
  // from namesOf twice, so a test that looks for them finds two views.
  return (
    <View style={styles.card}>
      <View style={[styles.row, props.containerStyle]}>
        {props.showCircularView && <Circle {...props} />}
        <View style={[styles.texts, props.textContainer]}>
          <Title
            title={store.name}
            style={[styles.titleBox, props.titleStyle]}
            textStyle={[styles.title, props.titleTextStyle, greyed]}
          />
          <View testID={`vw_horizontal_text_container_${storeId}`}>
            <Text testID={`vw_title_${storeId}`} style={[styles.address, props.subTitleTextStyle, greyed]}>
              {cardText(store, props.sideId)}
            </Text>
          </View>
        </View>
        {verified && (
          <View {...namesOf(store)}>
            <Icon type={Icon.Types.MaterialIcons} name="chevron-right" style={[styles.arrow, props.arrowStyle]} />
          </View>
        )}
      </View>
      {!verified && !searchStore && (
        <EnrolmentBanner
          title={texts.StoreSelector_store_not_verified_label}
          linkTitle={texts.StoreSelector_check_status_label}
          onPress={() => props.onPressCheckStatus?.(store)}
          testID="vw_btn_banner_check_status_button"
        />
      )}
    </View>
  );
}

/**
 * Shows the picture, or the initials of the name when image is null, undefined or empty. The
 * colour must have six digits for the fading to work: '#0073DA' becomes '#0073DA80', where 80 is
 * 128 of 255, about half. Without a colour the circle has no fill, and circleStyle can still
 * replace it.
 */
function Circle({ store, verified, backgroundColor, image, titleTextStyle, circleStyle, imgStyle }: StoreCardProps) {
  // Two more digits are the opacity.
  const fill = backgroundColor && (verified ? backgroundColor : `${backgroundColor}80`);
  return (
    <View {...namesOf(store)} style={[styles.circle, { backgroundColor: fill }, circleStyle]}>
      {image ? (
        <View testID="img_Item" style={styles.picture}>
          <FastImage
            imagePath={image}
            resizeMode="cover"
            imageWrapperStyle={styles.picture}
            imageStyle={[styles.picture, imgStyle]}
          />
        </View>
      ) : (
        <Text style={[styles.title, titleTextStyle]}>{initialsOf(store.name)}</Text>
      )}
    </View>
  );
}
