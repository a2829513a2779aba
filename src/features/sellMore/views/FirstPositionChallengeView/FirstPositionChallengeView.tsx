/*
 * Shows the first position challenge: the visit count and a marker for each visit on top, then the
 * prize, the description and a carousel of store content. Unlike the pages that get their target
 * through the route, it reads the challenge from the store, so it follows changes there.
 */
import { ScrollView, View } from 'react-native';

import { Text } from '@/components/atoms';
import { ContentTag } from '@/config/content/contentTags';
import { ChallengePage, onGradient } from '@/features/sellMore/components/ChallengePage';
import { FirstPositionChallengeCarousel } from '@/features/sellMore/components/FirstPositionChallengeCarousel';
import { PointsPill } from '@/features/sellMore/components/PointsPill';
import { VisitMarkers } from '@/features/sellMore/components/VisitMarkers';
import { useStoreContent } from '@/features/sellMore/hooks/useStoreContent';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { visitsDetail } from '@/features/sellMore/visits/texts';
import { useAppSelector } from '@/state/hooks';

import { paragraph, styles } from './styles';

/**
 * Used for both the visit count and the description, so a query by this id matches two elements.
 */
const textId = 'first_position_confirmation_modal_secondary_text';

export function FirstPositionChallengeView() {
  // The fallback stands outside the selector on purpose: made inside, it would be a new object on
  // every run, which the store's hook would take for a change. With it, visits is simply undefined
  // until data exists.
  const challenge = useAppSelector(state => state.activity.firstPositionData) ?? {};
  // Separate from the challenge itself; the carousel is left out while there are no entries.
  const { entries: perfectStoreData } = useStoreContent(ContentTag.PERFECT_STORE_CAROUSEL);
  const wording = useWording();
  const { visitCount, prize, challengeDescription } = visitsDetail(challenge, wording);

  return (
    <ChallengePage
      testID="scv_firstposition_challenge_view"
      title={wording.texts.firstPositionChallengeHeader}
      top={
        <>
          <View style={onGradient.block}>
            <Text testID={textId} style={onGradient.lead} value={visitCount} />
          </View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.visits}>
            <VisitMarkers visits={challenge.visits} size="screen" testID="section_circle_visit_" />
          </ScrollView>
        </>
      }
      panel={
        <>
          <PointsPill {...prize} badgeTestID="point_badge_description" pointsTestID="badge_available_points" />
          <Text isHtml testID={textId} textStyle={paragraph} value={challengeDescription} />
        </>
      }
    >
      {perfectStoreData.length > 0 && <FirstPositionChallengeCarousel data={perfectStoreData} />}
    </ChallengePage>
  );
}
