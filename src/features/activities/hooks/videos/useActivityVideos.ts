import { useMemo } from 'react';

import { VideoType } from '@/config/constants/activities';
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { useTaggedActivities } from '@/features/activities/hooks/useTaggedActivities';
import { useNavigate } from '@/hooks/navigation/useNavigate';

export function useActivityVideos() {
  const { RedirectToView } = useNavigate();
  const { entries, isMissing } = useTaggedActivities(ContentTag.VIDEO);
  const videoData = useMemo(() => entries.filter(({ videos }) => videos?.length), [entries]);
  return {
    videoData,
    isEmpty: videoData.length === 0 && !isMissing,
    redirectToVideoPlayerView: (videoId: string) =>
      RedirectToView(views.videoInfo, { videoId, videoType: VideoType.ActivityVideo }),
  };
}
