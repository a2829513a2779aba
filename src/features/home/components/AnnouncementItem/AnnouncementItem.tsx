/*
 * Shows announcements and banners as one carousel, with the loyalty club picture in a window of
 * its own. `useAnnouncementItem` supplies the cards, the press handlers and the window's state;
 * this component joins the two lists and chooses between cards, loader and nothing.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import { Loader } from '@/components/atoms/Loader';
import { CarouselSection } from '@/components/organisms/CarouselSection';
import { AnnoucementClubModel } from '@/features/home/components/AnnoucementClubModel';
import { AnnouncementsCard } from '@/features/home/components/AnnouncementsCard';
import { useAnnouncementItem } from '@/features/home/hooks/useAnnouncementItem';

import { styles, widths } from './styles';

/** What the maker has to tell the store: its announcements, then its banners. */
export const AnnouncementItem = memo(function AnnouncementItem() {
  const { announcementsContent, clickableContent, ...announcements } = useAnnouncementItem();
  const cards = useMemo(() => [...announcementsContent, ...clickableContent], [announcementsContent, clickableContent]);
  // With no cards and none awaited the whole section goes, window included. The return has to stay
  // below the hooks, which must run on each render.
  if (cards.length === 0 && !announcements.isContentAwaited) return null;

  // Cards that are already there also give way to the loader while `deliveryDataLoading` is set.
  // The window calls its handler without a value, so false is filled in here.
  return (
    <>
      <CarouselSection
        renderCarouselCard={() =>
          cards.length === 0 || announcements.deliveryDataLoading ? (
            <Loader loading withModal={false} type={Loader.Types.COMPACT} style={styles.loader} />
          ) : (
            <View testID="vw_AnnouncementsCard">
              <AnnouncementsCard
                announcements={cards}
                onPress={announcements.onPressAnnouncementCard}
                onPressContent={announcements.onPressTitleAndContent}
                widths={widths}
                activeSlideAlignment={Carousel.CONSTANTS.CENTER_ONLY}
                itemContainerStyle={styles.card}
              />
            </View>
          )
        }
      />
      <AnnoucementClubModel
        imagePath={announcements.aboutLumoraBackgroundImage}
        modalVisible={announcements.modalVisible}
        setModalVisible={() => announcements.setModalVisible(false)}
      />
    </>
  );
});
