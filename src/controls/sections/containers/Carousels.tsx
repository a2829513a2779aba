/*
 * Shows one set of cards in three carousels, followed by full pages that turn by themselves.
 * `Card` draws an entry of `cards` wherever a carousel asks for one, so a change to the data or to
 * `Card` shows in all three.
 */
import { Asset } from 'expo-asset';
import { View } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import { CarouselCard } from '@/components/atoms/CarouselCard';
import { Text } from '@/components/atoms/Text';
import { AppIntroSliderWithAutoPlay } from '@/components/organisms/AppIntroSliderWithAutoPlay';
import { CarouselSection } from '@/components/organisms/CarouselSection';
import { RewardsType } from '@/config/codes/rewardTypes';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import { images } from '@/resources/images';
import { color, share } from '@/theme';

/**
 * The entries have different fields on purpose: a tag, a reward type or neither of the other's.
 * TypeScript treats a field that is missing from one entry as optional, which is why `Card` can
 * read `tagTitle` from each of them.
 */
const cards = [
  { name: 'Orange lemonade', text: '24 × 330 ml', tagTitle: 'Save 10 %', isBxGyPoints: false },
  {
    name: 'Salted crisps',
    text: '20 × 150 g, in two boxes of which each fits on its own shelf',
    tagTitle: '+ 120 points',
  },
  { name: 'Voucher', text: '500 points', rewardType: RewardsType.PreOrderVoucher },
  { name: 'Free box of biscuits', text: '800 points', rewardType: RewardsType.BonusProducts },
];

/**
 * Plain strings, so `renderItem` gets the text itself as `item`.
 */
const slides = ['Order at any time', 'Collect points', 'Choose your rewards'];

/**
 * The item is narrower than the slider, which leaves room for a part of the neighbouring cards.
 */
const half = { sliderWidth: share(84), itemWidth: share(56) };

/**
 * Whether the tag stands for points is read from its last word, and this wins over the spread
 * fields because it comes later: "+ 120 points" gives true, "Save 10 %" false, and a card without
 * a tag undefined. The picture is a bundled file, so `Asset` is asked for the address that
 * `imageUri` takes.
 */
function Card({ item: { name, text, ...card } }: { item: (typeof cards)[number] }) {
  return (
    <CarouselCard
      {...card}
      isBxGyPoints={card.tagTitle?.endsWith('points')}
      imageUri={Asset.fromModule(images.helpCenter).uri}
      onImagePress={() => {}}
    >
      <View style={styles.carouselText}>
        <Text style={styles.bold}>{name}</Text>
        <Text>{text}</Text>
      </View>
    </CarouselCard>
  );
}

/**
 * The third carousel gets just the first two cards, the fewest between which an endless one can
 * still move, and no `widths`, so its size is left to `Carousel`.
 */
export default function Carousels() {
  return (
    <>
      <Example name="In a section, with the next card at the edge">
        <CarouselSection
          header="Suggested for you"
          title="SEE ALL"
          subTitle="What shops like yours order"
          showWavyBorder
          carouselContainerStyle={styles.ground}
          renderCarouselCard={() => <Carousel data={cards} carouselItem={Card} widths={half} tappableDots />}
        />
      </Example>
      <Example name="Endless, centred, the others smaller, with arrows">
        <Carousel
          data={cards}
          carouselItem={Card}
          widths={half}
          loop
          activeSlideAlignment={Carousel.CONSTANTS.CENTER_ONLY}
          inactiveSlideScale={0.7}
          isNavigationIcons
          containerStyle={styles.ground}
        />
      </Example>
      <Example name="Two cards, endless, by itself">
        <Carousel data={cards.slice(0, 2)} carouselItem={Card} loop autoplay isPagination={false} />
      </Example>
      <Example name="Pages that turn by themselves">
        <View style={styles.slider}>
          <AppIntroSliderWithAutoPlay
            data={slides}
            renderItem={({ item }) => (
              <View style={styles.slide}>
                <Text style={[styles.large, styles.onFilled]}>{item}</Text>
              </View>
            )}
            autoPlayInterval={5000}
            dotStyle={{ backgroundColor: color._1981DD }}
            activeDotStyle={{ backgroundColor: color._Primary_Yellow }}
          />
        </View>
      </Example>
    </>
  );
}
