/*
 * Shows up to two banners, one for pre-order rewards and one for bonus rewards, each drawn only
 * when its flag is set. The texts come from the reward translations, and the icons are passed to
 * Banner as components.
 */
import { useCallback } from 'react';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Banner } from '@/components/molecules/Banner';
import { useRewardTexts } from '@/features/rewards/hooks/useRewardTexts';
import { images } from '@/resources/images';
import { color, share } from '@/theme';

import { styles } from './styles';

/**
 * Defined outside the component so that Banner gets the same function on each render.
 */
const Clock = () => (
  <Icon
    type={Icon.Types.MaterialIcons}
    name="access-time"
    size={share(6)}
    color={color._BLACK}
    testID="access_time_image"
  />
);

interface RewardKindBannersProps {
  hasPreOrder: boolean;
  hasBonus: boolean;
  bonusIconTestID?: string;
}

/** Explains the kinds of reward that have a mark on their card. */
export function RewardKindBanners({ hasPreOrder, hasBonus, bonusIconTestID }: RewardKindBannersProps) {
  const texts = useRewardTexts();
  // Needs the test id from the props, so it can't live at module level like Clock. useCallback
  // keeps its identity until the id changes; a new component type on each render would make React
  // remount the image.
  const BonusIcon = useCallback(
    () => (
      <FastImage
        source={images.bonusRewardFooterIcon}
        isSourceVisible
        imageWrapperStyle={styles.icon}
        testID={bonusIconTestID}
      />
    ),
    [bonusIconTestID],
  );
  return (
    <>
      {hasPreOrder && (
        <Banner
          Icon={Clock}
          title={texts.Rewards_Catalogue_PreOrder_Banner_Title}
          description={texts.Rewards_Catalogue_PreOrder_Banner_Description}
          titleStyle={styles.title}
          bannerContainerStyle={styles.preOrder}
        />
      )}
      {hasBonus && (
        <Banner
          Icon={BonusIcon}
          title={texts.Rewards_Bonus_Products_Title}
          description={texts.Rewards_Bonus_Products_Subtitle}
          titleStyle={styles.title}
          bannerContainerStyle={styles.bonus}
        />
      )}
    </>
  );
}
