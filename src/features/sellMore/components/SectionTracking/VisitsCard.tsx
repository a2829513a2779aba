/*
 * Shows a first-position challenge in the shared frame, with a row of visit circles as its
 * progress and a footer worded from the same data.
 */
import { View } from 'react-native';

import { VisitMarkers } from '@/features/sellMore/components/VisitMarkers';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { visitsFooter } from '@/features/sellMore/visits/texts';

import { Frame } from './Frame';
import { styles } from './styles';
import type { VisitsCardProps } from './types';

/**
 * The markers add a visit's position to the test id, so the third visit's ends in "circle_2".
 */
export function VisitsCard(card: VisitsCardProps) {
  return (
    <Frame card={card} footer={visitsFooter(card.data, useWording())}>
      <View style={styles.visits}>
        <VisitMarkers visits={card.data.visits} size="card" testID={`${card.sellMoreType}_section_circle_`} />
      </View>
    </Frame>
  );
}
