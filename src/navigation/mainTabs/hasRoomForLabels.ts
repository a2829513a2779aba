import { bottomLabelLength } from '@/config/constants/account';

const narrowWindow = 320;
const longestRow = 50;

/** Whether every tab can show its label. Without the room only the open one does. */
export const hasRoomForLabels = (labels: readonly string[], windowWidth: number): boolean =>
  windowWidth > narrowWindow &&
  labels.join('').length <= longestRow &&
  labels.every(label => label.length <= bottomLabelLength);
