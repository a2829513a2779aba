/*
 * Picks the announcements and clickable banners for the current store and decides where a press on
 * them leads. The content is split by tag first. Whether a delivery banner is among the
 * announcements decides if the delivery check runs, and its outcome goes back into the choice of
 * announcements. A press on a card tries the special targets in turn and falls back on the landing
 * page, which is also what a press on the title follows.
 */
import { useCallback, useMemo, useState } from 'react';

import { VideoType } from '@/config/constants/activities';
import { ContentTag, contentID } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { useContent } from '@/content/useContent';
import { useStoreList } from '@/content/useStoreList';
import { announcementsFor, bannersFor } from '@/features/home/announcements';
import { landingOf } from '@/features/home/landings';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { isIPhone } from '@/platform/isIPhone';
import { links } from '@/platform/links';
import type { ContentItem } from '@/state/global/types';
import { useAppSelector } from '@/state/hooks';

import { useDeliveryCheck } from './useDeliveryCheck';

/** The address of announcements that lead to the winners' league. */
const leagueMark = 'OPEN_TESSAVAL';

/** Opens the winners' league, an app of its own, or its page in the store where the phone does not have it. */
function useLeague() {
  const flags = useFeatureFlagHook();
  const app = flags.Config_TessavalDeeplink;
  const storePage = isIPhone() ? flags.Config_TessavalAppStoreLink : flags.Config_TessavalPlayStoreLink;
  // Tries the app first and stops at the first address that opens. A flag that is missing, empty
  // or not a string is skipped, so with no usable flag a press does nothing.
  return useCallback(async () => {
    for (const address of [app, storePage]) {
      if (typeof address === 'string' && address && (await links.open(address))) return;
    }
  }, [app, storePage]);
}

/** What the section shows of the current store's content, which is loaded with the catalogue. */
function useStoreContent() {
  const { handleContentData } = useContent();
  const content = useStoreList();

  return useMemo(() => {
    // The empty list stands in for a missing result, so that callers can search the lists and take
    // a first entry without a check.
    const tagged = (tag: string) => handleContentData(tag, content) ?? [];
    return {
      announcements: tagged(ContentTag.ANNOUNCEMENTS),
      banners: tagged(ContentTag.CLICKABLEBANNER),
      club: tagged(ContentTag.LOYALTY_CLUB)[0],
    };
  }, [handleContentData, content]);
}

/** What the maker tells the store, and where it leads. */
export function useAnnouncementItem() {
  const { RedirectToView } = useNavigate();
  const { ClubLoyalty_Program: hasClub } = useFeatureFlagHook();
  const openLeague = useLeague();
  const storeType = useAppSelector(state => state.store.storeType);
  const videoURL = useAppSelector(state => state.store.currentStore.videoBannerURL);
  const { announcements, banners, club } = useStoreContent();
  // Without such a banner the delivery dates are of no use here, and the check is told not to ask
  // for them.
  const hasDeliveryBanner = announcements.some(({ tags }) => tags.includes(ContentTag.DELIVERY_BANNER));
  const { isChecking, isDeliveryNear } = useDeliveryCheck(hasDeliveryBanner);
  const [modalVisible, setModalVisible] = useState(false);

  const clubPicture = club?.images.find(({ id }) => id === contentID.CLUB_LOYALTY_ANNOUNCEMENT_BANNER);

  const onPressTitleAndContent = useCallback(
    ({ item }: { item: ContentItem }) => {
      // Announcements that carry a landing page but not the banner tag stay where they are.
      if (!item.landingPage || !item.tags.includes(ContentTag.CLICKABLEBANNER)) return;
      const { route, params } = landingOf(item.landingPage, storeType);
      RedirectToView(route, params);
    },
    [RedirectToView, storeType],
  );

  // The first match wins, so the order of the branches counts. An entry with videos of its own
  // opens those even if it is also tagged as interactive, and a club entry opens the popup only
  // while the flag is on, otherwise it is treated like any other card.
  const onPressAnnouncementCard = useCallback(
    ({ item }: { item: ContentItem }) => {
      const { id, url, videos, tags } = item;
      if (url === leagueMark) openLeague();
      else if (videos.length > 0) {
        RedirectToView(views.videoInfo, { videoId: id, videoType: VideoType.AnnouncementVideo });
      } else if (tags.includes(ContentTag.InteractiveVideo)) {
        // The address comes from the current store, not from the entry. The entry gives only its
        // id.
        RedirectToView(views.videoWebView, { videoId: id, videoURL });
      } else if (tags.includes(ContentTag.LOYALTY_CLUB) && hasClub) {
        setModalVisible(true);
      } else onPressTitleAndContent({ item });
    },
    [RedirectToView, onPressTitleAndContent, openLeague, hasClub, videoURL],
  );

  return {
    announcementsContent: useMemo(
      () => announcementsFor(announcements, { storeType, videoBannerURL: videoURL, isDeliveryNear }),
      [announcements, storeType, videoURL, isDeliveryNear],
    ),
    clickableContent: useMemo(() => bannersFor(banners, storeType), [banners, storeType]),
    aboutLumoraBackgroundImage: (hasClub && clubPicture?.image) || '',
    modalVisible,
    setModalVisible,
    isContentAwaited: useAppSelector(state => state.global.storeContentLoad === 'pending'),
    deliveryDataLoading: isChecking,
    onPressAnnouncementCard,
    onPressTitleAndContent,
  };
}
