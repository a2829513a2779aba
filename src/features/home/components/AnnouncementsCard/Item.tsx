/*
 * Draws one card of the carousel: a picture, a play mark over it where the entry can be played,
 * and the texts below. The content item is reduced here to a picture, a yes or no for the play
 * mark and a set of colours, while the choice of language is left to ItemContent. Presses go up to
 * the caller as the item with its index, through onPress or, for the texts, onPressContent.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CarouselCard } from '@/components/atoms/CarouselCard';
import { Icon } from '@/components/atoms/Icon';
import { ContentTag } from '@/config/content/contentTags';
import { getAnnouncementsBannerColors } from '@/features/catalogue/promotions/bannerColours';
import type { ContentItem } from '@/state/global/types';
import { color } from '@/theme';

import { ItemContent } from './ItemContent';
import { styles } from './styles';
import type { AnnouncementEntry } from './types';

interface ItemProps extends AnnouncementEntry {
  onPress: (entry: AnnouncementEntry) => void;
  onPressContent?: (entry: AnnouncementEntry) => void;
  /** Without it there is no button. */
  buttonTitle?: string;
  containerStyle?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
}

/**
 * The first value that isn't empty wins, and an empty string is passed over like a missing one.
 * With no images and a first video whose posterImage is 'p.png', the result is 'p.png'. With three
 * empty lists it is undefined.
 */
const pictureOf = ({ images, videos, attachment }: ContentItem) =>
  images[0]?.image || videos[0]?.metaData?.posterImage || attachment[0]?.attachmentImage;

const isPlayable = ({ videos, tags }: ContentItem) => videos.length > 0 || tags.includes(ContentTag.InteractiveVideo);

export const Item = memo(function Item({
  item,
  index,
  onPress,
  onPressContent,
  buttonTitle,
  containerStyle,
  cardStyle,
}: ItemProps) {
  // The fallback counts only when backgroundColor is undefined. The remaining colours go to
  // ItemContent, whose own defaults fill in a missing one.
  const { backgroundColor = color._Modal_Gradient_Finish, ...textColors } = getAnnouncementsBannerColors(
    item.parameters,
  );
  const press = () => onPress({ item, index });

  return (
    <View testID="vw_item" style={[styles.item, containerStyle]}>
      <CarouselCard
        imageUri={pictureOf(item)}
        onImagePress={press}
        cardStyle={[styles.card, { backgroundColor }, cardStyle]}
        imageContainerStyle={styles.pictureBox}
        imageStyle={styles.picture}
      >
        {isPlayable(item) && (
          <View style={styles.veil}>
            <Icon
              type={Icon.Types.Ionicons}
              name="play"
              style={styles.play}
              onPress={press}
              testID={`vw_announcement_videos_wrapper_icon_${item.id}`}
            />
          </View>
        )}
        <ItemContent
          {...textColors}
          item={item}
          onPress={onPressContent && (() => onPressContent({ item, index }))}
          buttonTitle={buttonTitle}
          onPressButton={press}
        />
      </CarouselCard>
    </View>
  );
});
