/*
 * Lays out the small text components one under another, with fixed words and no state. Where a
 * component accepts several forms of input, its example shows more than one: nested runs, a link,
 * separate title parts, or values on both sides of zero.
 */
import { View } from 'react-native';

import { AttributedTitle } from '@/components/atoms/AttributedTitle';
import { Dot } from '@/components/atoms/Dot';
import { EmptyRecord } from '@/components/atoms/EmptyRecord';
import { H6 } from '@/components/atoms/H6';
import { HeaderTitle } from '@/components/atoms/HeaderTitle';
import { ItemSeparator } from '@/components/atoms/ItemSeparator';
import { SubHeader } from '@/components/atoms/SubHeader';
import { Text } from '@/components/atoms/Text';
import { Title } from '@/components/atoms/Title';
import { WavyBorder } from '@/components/molecules/WavyBorder';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';

const texts = { welcome: 'Welcome', lastOrders: 'Your last orders' };

/**
 * Spaces between runs are part of the strings: " 24 × 330 ml" and " points left" begin with one,
 * and "1 250 " ends with one. The explicit space before the link is needed because JSX drops
 * whitespace that contains a line break, which would join "tomorrow." to "Read more". In totalStep
 * the braces stand inside a plain string, so SubHeader receives "{step}" literally, along with the
 * number 2. The middle dot gets no value and so depends on the component's default. The sentence
 * with numberOfLines 1 is long on purpose, so that a narrow screen has to cut it.
 */
export default function Texts() {
  return (
    <>
      <Example name="Header title">
        <HeaderTitle>{texts.welcome}</HeaderTitle>
      </Example>
      <Example name="Title, with a smaller run">
        <Title title="Orange lemonade" textStyle={styles.large}>
          <Text style={styles.small}> 24 × 330 ml</Text>
        </Title>
      </Example>
      <Example name="H6">
        <H6>{texts.lastOrders}</H6>
      </Example>
      <Example name="Section heading">
        <WavyBorder title="Suggested for you" />
      </Example>
      <Example name="Header of a step">
        <SubHeader
          title="Almost there"
          subTitle="Tell us how we can reach you."
          step={2}
          totalStep="Step {step} of 3"
        />
      </Example>
      <Example name="Text, with runs and a link">
        <Text>
          Order until <Text style={styles.bold}>16:00</Text> and we deliver tomorrow.{' '}
          <Text isLink onPress={() => {}}>
            Read more
          </Text>
        </Text>
      </Example>
      <Example name="Text on one line">
        <Text numberOfLines={1}>Crisps, nuts, biscuits, lemonades, juices, waters and everything else you sell</Text>
      </Example>
      <Example name="Attributed title">
        <AttributedTitle firstTitle="1 250" secondTitle=" points left" />
        <AttributedTitle firstTitle="1 250 " totalAmount="2 000" targetProgressLabel="of" />
      </Example>
      <Example name="Dot: above, at and below zero">
        <View style={styles.row}>
          <Text>Delivered</Text>
          <Dot value={3} />
          <Dot />
          <Dot value={-1} />
        </View>
      </Example>
      <Example name="Separator">
        <ItemSeparator />
      </Example>
      <Example name="Empty list">
        <EmptyRecord />
      </Example>
    </>
  );
}
