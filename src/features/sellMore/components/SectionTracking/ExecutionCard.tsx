/*
 * Draws the card of a store execution in the shared frame, with its points in a tag and its end
 * date as a chip. The status of the store and the days left settle whether the points still count,
 * and only a pending store gets the button that starts it.
 */
import { Button } from '@/components/atoms/Button';
import { Text } from '@/components/atoms/Text';
import { Tag } from '@/components/molecules/Tag';
import { storeExecutionStatus } from '@/config/constants/activities';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { pointsText } from '@/features/sellMore/pointsTexts';
import { storeExecutionStatusHandling } from '@/features/storeExecution/storeExecutionStatus';

import { Frame } from './Frame';
import { styles } from './styles';
import type { ExecutionCardProps } from './types';

export function ExecutionCard(card: ExecutionCardProps) {
  const { store, activeEndDate } = card.data;
  const wording = useWording();
  // A daysLeft of 1 still runs, while 0 or less is passed on as over. The status handler weighs
  // that together with the store's status, and its error class marks the points as lost.
  const isLost = storeExecutionStatusHandling(store.status, card.daysLeft < 1).stepperClass === 'error';
  // A lost card shows the text for 0 points, whatever the store still lists as available.
  const points = pointsText(isLost ? 0 : store.totalPointAvailable, wording);

  return (
    <Frame
      card={card}
      tag={<Tag points={points} testID={card.index} containerStyle={styles.tagRow} />}
      hasChevron={false}
      hasDisc
      surfaceStyle={styles.white}
      pictureColumnStyle={styles.blueColumn}
    >
      <Text style={styles.chip} value={card.getTargetEndDate(activeEndDate)} />
      {store.status === storeExecutionStatus.Pending && (
        <Button
          title={wording.texts.start_here}
          onPress={() => card.handleFirstPositionModal()}
          style={styles.start}
          textStyle={styles.startText}
          testID="start_here_button"
        />
      )}
    </Frame>
  );
}
