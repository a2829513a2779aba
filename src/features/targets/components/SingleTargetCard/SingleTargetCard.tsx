/*
 * Shows a monthly target's picture, title and order type, and beneath them a badge with the points
 * to earn beside a bubble with the sentence about the deal. The points come from monthlyDeal, and
 * the length of that number also steers the spacing. One result of useTargetWording supplies the
 * texts and formats and is passed on to the helpers that build the sentences.
 */
import { memo } from 'react';
import { Image, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { getMonthlyTargetTemplate, monthlyDeal, stateIconOf } from '@/features/targets/cards/monthly';
import { declined } from '@/features/targets/cards/wording';
import { TargetOrderType } from '@/features/targets/components/TargetOrderType';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import type { TargetModel } from '@/pricing/targets/types';
import { images } from '@/resources/images';
import { textIn } from '@/utils/texts';

import { sentenceLook, styles } from './styles';

/**
 * The locked state is drawn from an icon font on a white disc. The others use ready images, with
 * the unlock picture for whatever is neither locked nor completed.
 */
function StateIcon({ state }: { state: ReturnType<typeof stateIconOf> }) {
  return state === 'locked' ? (
    <View style={[styles.state, styles.disc]}>
      <Icon testID="img_targetLock_icon" type={Icon.Types.MaterialIcons} name="lock-outline" style={styles.lock} />
    </View>
  ) : (
    <Image
      testID="img_targetUnlockLock_icon"
      source={state === 'completed' ? images.targetCompleteIcon : images.unlockIcon}
      resizeMode="contain"
      style={styles.state}
    />
  );
}

/** What a monthly target asks for and what it pays. */
export const SingleTargetCard = memo(function SingleTargetCard({ targetData: target }: { targetData: TargetModel }) {
  const wording = useTargetWording();
  const { texts, language, points } = wording;
  const { pointsToAward } = monthlyDeal(target);
  // Counts the characters of the plain number, before points formats it, so 1500 gives 4 whatever
  // separators are shown. Above 9 the row gets a larger top margin: 1500000000 has 10. Above 16
  // the bubble no longer claims the rest of the row, which leaves more room for the badge.
  const digits = String(pointsToAward).length;
  // An empty path counts as no picture. The checks below turn it into a boolean, so that no bare
  // string lands inside the View, and a top margin then stands in for the picture.
  const picture = target.imageList.backgroundOptedInImage;

  return (
    <View style={!picture && styles.withoutPicture}>
      {!!picture && <FastImage imagePath={picture} resizeMode="cover" imageWrapperStyle={styles.picture} />}
      <View style={styles.heading}>
        <Text testID="tx_target_title" style={styles.title}>
          {textIn(target.title, language)}
        </Text>
        <TargetOrderType target={target} />
      </View>
      <View style={[styles.deal, digits > 9 && styles.longDeal]}>
        <View style={styles.badge}>
          <Image source={images.targetPurpleFill} resizeMode="stretch" style={styles.badgePicture} />
          <Text style={styles.badgeWord}>{texts.RewardView_targetTab_monthlyTarget_earnText}</Text>
          <Text testID="tx_target_points" style={styles.points}>
            {points(pointsToAward)}
          </Text>
          <Text style={styles.badgeWord}>
            {declined(texts.RewardView_targetTab_monthlyTarget_pointsText, pointsToAward, wording)}
          </Text>
          <View style={styles.edge}>
            <StateIcon state={stateIconOf(target)} />
          </View>
        </View>
        <View style={styles.pointer} />
        <View style={[styles.bubble, digits <= 16 && styles.wideBubble]}>
          <Text
            isHtml
            testID="tx_target_message"
            value={getMonthlyTargetTemplate(target, wording)}
            textStyle={sentenceLook}
          />
        </View>
      </View>
    </View>
  );
});
