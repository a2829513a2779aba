/*
 * Gives the list of videos its entries and a way to open one by its id. Entries that have the tag
 * but no videos are left out.
 */
import { useMemo } from 'react';

import { VideoType } from '@/config/constants/activities';
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { useTaggedActivities } from '@/features/activities/hooks/useTaggedActivities';
import { useNavigate } from '@/hooks/navigation/useNavigate';

export function useActivityVideos() {
  const { RedirectToView } = useNavigate();
  const { entries, loadState } = useTaggedActivities(ContentTag.VIDEO);
  // The filter makes a new array each time; the memo keeps the same one until the entries change.
  const videoData = useMemo(() => entries.filter(({ videos }) => videos.length > 0), [entries]);
  return {
    videoData,
    loadState,
    redirectToVideoPlayerView: (videoId: string) =>
      RedirectToView(views.videoInfo, { videoId, videoType: VideoType.ActivityVideo }),
  };
}
