/*
 * Lets the user leaf through pictures of racks or coolers and enlarge the one in the middle. The
 * active index ties the parts together: the carousel sets it on each snap, and the caption, the
 * popup's address and the test ids are read from it. A press on a slide or on the button opens the
 * popup.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { Carousel, FastImage, SafeView, Text, WavyBorder } from '@/components/atoms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { Gradient, LightButton, onGradient } from '@/features/sellMore/components/ChallengePage';
import { ZoomPopup } from '@/features/sellMore/components/ZoomPopup';
import { getButtonTitle, slideOf } from '@/features/sellMore/displays/pictures';
import { useWording } from '@/features/sellMore/hooks/useWording';

import { styles, widths } from './styles';

export function ActivitySellMoreRacksCooler() {
  // The route may be opened without parameters. The defaults here and on the next line then give
  // an empty list, and the page shows its title bar alone.
  const { params = {} } = useRoute<RouteProp<RouteParameters, 'activitySellMoreRacksCooler'>>();
  const { index = 0, images = [], title = '' } = params;
  // Starts from the same index as the carousel's firstItem, so caption and popup fit the first
  // slide before anything has snapped. The parameter only seeds the state; later changes come from
  // the carousel.
  const [activeIndex, setActiveIndex] = useState(index);
  const [isZoomed, setIsZoomed] = useState(false);
  const wording = useWording();
  // Runs before the markup checks the list's length, so with no images it gets undefined and has
  // to cope with it.
  const { address, caption } = slideOf(images[activeIndex], wording.language);
  // Shared by slides and button, and it takes no slide: the popup shows whichever one is active.
  const zoom = () => setIsZoomed(true);

  return (
    <Gradient title={title} hasBorder={false}>
      {images.length > 0 && (
        <SafeView style={onGradient.fill}>
          <View style={styles.stage}>
            <Carousel
              data={images}
              loop
              firstItem={index}
              isPagination={false}
              isNavigationIcons
              widths={widths}
              activeSlideAlignment={Carousel.CONSTANTS.CENTER_ONLY}
              inactiveSlideScale={0.7}
              onSnapToItem={setActiveIndex}
              carouselItem={({ item }) => (
                <Pressable onPress={zoom}>
                  <FastImage
                    imagePath={slideOf(item, wording.language).address}
                    imageWrapperStyle={styles.slide}
                    testID={`racks_and_cooler_image${activeIndex}`}
                  />
                </Pressable>
              )}
            />
          </View>
          <View style={onGradient.buttons}>
            <WavyBorder style={styles.border} />
            <Text testID="txt_racks_sales" style={onGradient.heading} value={caption} />
            <LightButton
              title={getButtonTitle(params, wording)}
              onPress={zoom}
              testID="rack_cooler_btn_check_display"
            />
          </View>
          <ZoomPopup
            visible={isZoomed}
            onClose={() => setIsZoomed(false)}
            address={address}
            boxStyle={styles.zoomed}
            pictureTestID={`vw_zoom_image_${activeIndex}`}
            closeTestID="btn_modal_close_racks_and_coolers"
          />
        </SafeView>
      )}
    </Gradient>
  );
}
