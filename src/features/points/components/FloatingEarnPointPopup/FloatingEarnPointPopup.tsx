/*
 * Fills the club's sheet with a short explanation, the user's points and the shortcuts to its
 * pages. The texts, images, total and navigation callbacks all come from
 * useFloatingEarnPointPopup, while visibility belongs to the parent through visible and onClose.
 * Each way out to another page goes through leaveFor, so the sheet is closed on the way.
 */
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { ClubLoyaltyCardLogo } from '@/features/points/components/ClubLoyaltyCardLogo';
import { ClubShortcuts } from '@/features/points/components/ClubShortcuts';
import { FloatingBag } from '@/features/points/components/FloatingBag';
import { RewardPoint } from '@/features/points/components/RewardPoint';
import { useFloatingEarnPointPopup } from '@/features/points/hooks/useFloatingEarnPointPopup';
import { color, share } from '@/theme';

import { styles } from './styles';

/** Explains the club and leads to its pages. */
export function FloatingEarnPointPopup({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  // The remaining fields stay together in popup, which marks at the point of use what comes from
  // the hook.
  const { Translate, totalRewardPoints, pointFormat, ...popup } = useFloatingEarnPointPopup();
  // Returns a handler rather than running anything, so it can be called while rendering. On a
  // press it asks the parent to close and then navigates; without the first call the parent's
  // state, as in ClubLoyaltyCard, would remain open behind the new page.
  const leaveFor = (open: () => void) => () => {
    onClose();
    open();
  };

  // ClubLoyalty_Program chooses how the points are drawn. The club badge takes the raw total with
  // a formatter and has its caption and logo turned off, since a picture and a heading stand
  // beside it; RewardPoint takes the text already formatted.
  return (
    <FloatingBag visible={visible} onClose={onClose} wrapperContainerStyle={styles.panel}>
      <View style={styles.header}>
        <FastImage imagePath={popup.aboutLumoraHeadingImage} imageWrapperStyle={styles.logo} testID="vw_faq_image" />
        <Icon
          type={Icon.Types.Ionicons}
          name="close"
          size={share(7)}
          color={color._171717}
          onPress={onClose}
          testID="icon_close"
        />
      </View>
      <Text style={styles.text}>
        {Translate.AboutLumora_drawer_info_msg}{' '}
        <Text testID="txt_club_more_info" style={styles.link} onPress={leaveFor(popup.RedirectToAboutLumora)}>
          {Translate.AboutLumora_drawer_moreInfo_btnText}
        </Text>
      </Text>
      <View style={styles.points}>
        {popup.ClubLoyalty_Program ? (
          <View style={styles.box}>
            <FastImage imagePath={popup.pointPlusSubImage} imageWrapperStyle={styles.picture} testID="vw_faq_image" />
            <ClubLoyaltyCardLogo
              totalRewardPoints={totalRewardPoints}
              pointFormat={pointFormat}
              withPointsEarnedText={false}
              withPointsEarnedIcon={false}
              pointsStyle={styles.figure}
            />
          </View>
        ) : (
          <RewardPoint totalRewardPoints={pointFormat(totalRewardPoints)} />
        )}
        <View style={styles.explanation}>
          <Text style={styles.heading}>{Translate.AboutLumora_drawer_your_points_earned}</Text>
          <Text style={styles.small}>{Translate.AboutLumora_drawer_your_points_earned_msg}</Text>
        </View>
      </View>
      <WavyBorder style={styles.border} />
      <ClubShortcuts
        onHistory={leaveFor(popup.RedirectToPointsBreakdown)}
        onEarn={leaveFor(popup.RedirectToTargetView)}
        onRewards={leaveFor(popup.RedirectToRewardCatalogueView)}
      />
    </FloatingBag>
  );
}
