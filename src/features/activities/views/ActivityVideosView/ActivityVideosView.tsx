/*
 * Lists the video activities, each row being a video card with its tag. The hook supplies the
 * items, their load state and the handler that opens the player; texts are picked in the current
 * language.
 */
import { View } from 'react-native';

import { VideoCard } from '@/components/molecules';
import { AppImagesId } from '@/config/constants/images';
import { ActivityList } from '@/features/activities/components/ActivityList';
import { ActivityTag } from '@/features/activities/components/ActivityTag';
import { useActivityVideos } from '@/features/activities/hooks/videos/useActivityVideos';
import { useLanguage, useTranslate } from '@/hooks';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

export function ActivityVideosView() {
  const { videoData, loadState, redirectToVideoPlayerView } = useActivityVideos();
  const { VideoViewTranslation: texts, ActivityTab } = useTranslate();
  const { currentLanguageCode } = useLanguage();

  // An item can hold several videos, but its card shows the title and poster of the first. With an
  // empty `videos` both are undefined instead of throwing, though the array itself must exist.
  // Pressing the card passes the id of the item, not of the video.
  return (
    <ActivityList
      testID="av_ActivityVideosView"
      data={videoData}
      title={texts.Header_Title}
      loadState={loadState}
      empty={{
        image: AppImagesId.ActivityVideoImage,
        title: ActivityTab.activityVideoTitle,
        text: ActivityTab.activityVideoContent,
      }}
      renderItem={({ item, index }) => (
        <View style={styles.row}>
          <VideoCard
            title={textIn(item.videos[0]?.videoText, currentLanguageCode)}
            imagePath={item.videos[0]?.metaData?.posterImage}
            onSelection={() => redirectToVideoPlayerView(item.id)}
            testID={`video_card${index}`}
          />
          <ActivityTag
            item={item}
            pointsWord={texts.Points_Tag}
            completedText={texts.Video_Watch_Limit_Completed_Tag}
            testID={index}
          />
        </View>
      )}
    />
  );
}
