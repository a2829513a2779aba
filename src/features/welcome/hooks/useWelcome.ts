/*
 * Gathers what the welcome screen needs into one object: the push permission question, a flag,
 * images, brand and system content, and the registration video. Content is read from what
 * useContent holds, and a load of it is started here only when logout is set. Pieces of content
 * may be absent, so the view has to cope with undefined.
 */
import { useCallback } from 'react';

import { useEnv } from '@/config/build';
import { AppImagesId } from '@/config/constants/images';
import { ContentTag } from '@/config/content/contentTags';
import { useContent } from '@/content/useContent';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useLoad } from '@/hooks/loading/useLoad';
import { useAppImage } from '@/hooks/useAppImage';

import { useConsentManager } from './useConsentManager';
import { usePushPermission } from './usePushPermission';

/** What a signed-out user is shown and asked; `logout` says that a sign-out led here. */
export function useWelcome({ logout = false }: { logout?: boolean } = {}) {
  const { handleAllContent, handleContentData } = useContent();
  const { getAppImagesById } = useAppImage();
  const permission = usePushPermission();
  useConsentManager();

  const loadContent = useCallback(() => handleAllContent({ refresh: false }), [handleAllContent]);
  useLoad(logout ? loadContent : undefined, { isQuiet: true });

  // Absent content, an empty list or no first video ends as undefined, and the fallbacks below
  // turn that into empty strings for the video route.
  const video = handleContentData(ContentTag.REGISTRATIONVIDEO)?.[0]?.videos[0];

  return {
    ...permission,
    API_SITE_ID: useEnv().API_SITE_ID,
    isWhatsAPPEnabled: useFeatureFlagHook().isWhatsAPPEnabled,
    welcomeImage: getAppImagesById(AppImagesId.WelcomeImage),
    systemInfoContainer: handleContentData(ContentTag.SYSTEMINFOSECTION)?.[0],
    brandImages: handleContentData(ContentTag.BRANDIMAGES)?.[0],
    registrationVideo: {
      videoId: video?.id ?? '',
      videoLink: video?.video ?? '',
      videoPosterImage: video?.metaData?.posterImage ?? '',
    },
  };
}
