import { useWindowDimensions } from 'react-native';

import { views } from '@/config/routes/views';
import { useCurrentRoute } from '@/hooks/navigation/useCurrentRoute';

/** These alone turn with the phone and then fill its whole screen. */
const videoPages: (string | undefined)[] = [views.videoInfo, views.welcomeVideoPlayer];

/** False while a video lies across the phone. */
export function useIsPortrait(): boolean {
  const route = useCurrentRoute();
  const { width, height } = useWindowDimensions();
  return width <= height || !videoPages.includes(route);
}
