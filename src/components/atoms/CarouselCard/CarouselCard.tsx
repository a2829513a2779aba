import type { ReactNode } from 'react';
import { type ImageRequireSource, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { RewardPointsLabel } from '@/components/atoms/RewardPointsLabel';
import { RewardsType } from '@/config/codes/rewardTypes';
import { images } from '@/resources/images';

import { styles } from './styles';

interface CarouselCardProps {
  /** The address of the picture. */
  imageUri?: string;
  /** A picture at hand, shown instead. */
  source?: ImageRequireSource | { uri?: string };
  /** The picture fills its place, and is cut to it. */
  isCovering?: boolean;
  /** Of the tag over the picture. */
  tagTitle?: string;
  /** The promotion gives points: the tag has their colour. */
  isBxGyPoints?: boolean;
  /** Some kinds of rewards have an icon in the corner. */
  rewardType?: string;
  onImagePress?: () => void;
  cardStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  /** Below the picture. */
  children?: ReactNode;
}

function cornerIcon(rewardType: string | undefined): ImageRequireSource | undefined {
  const kind = rewardType?.toLowerCase();
  if (kind === RewardsType.PreOrderVoucher.toLowerCase()) return images.digitalCouponIcon;
  if (kind === RewardsType.BonusProducts.toLowerCase()) return images.bonusRewardIcon;
}

/** One card of a carousel: a picture, and what the caller says about it. */
export function CarouselCard({
  imageUri,
  source,
  isCovering = false,
  tagTitle,
  isBxGyPoints = false,
  rewardType,
  onImagePress,
  cardStyle,
  imageContainerStyle,
  imageStyle,
  children,
}: CarouselCardProps) {
  const icon = cornerIcon(rewardType);
  return (
    <View style={[styles.card, cardStyle]}>
      <TouchableOpacity activeOpacity={onImagePress ? 0.2 : 1} onPress={onImagePress}>
        {icon && (
          <FastImage source={icon} isSourceVisible imageWrapperStyle={styles.cornerIcon} testID="digital_coupon_icon" />
        )}
        <View style={[styles.pictureBox, imageContainerStyle]}>
          <FastImage
            imagePath={imageUri}
            source={source}
            isSourceVisible={!!source}
            resizeMode={isCovering ? 'cover' : 'contain'}
            imageWrapperStyle={[styles.picture, imageStyle]}
            testID="vw_carousel_card_image"
          />
          {!!tagTitle && (
            <View
              accessible
              testID="image_tag_label_container"
              accessibilityLabel="image_tag_label_container_access"
              style={styles.tagHolder}
            >
              <RewardPointsLabel
                title={tagTitle}
                style={[styles.tag, isBxGyPoints && styles.pointsTag]}
                textStyle={[styles.tagText, isBxGyPoints && styles.pointsTagText]}
                // The brace is part of the name that tests know.
                testID="image_tag_reward_points_label}"
              />
            </View>
          )}
        </View>
      </TouchableOpacity>
      {children}
    </View>
  );
}
