/*
 * Shows accordions that keep their own open state next to one whose state is held here, and one
 * that takes plain text as its content.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Accordion } from '@/components/atoms/Accordion';
import { Text } from '@/components/atoms/Text';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import { Count } from '@/utils/numbers';

/**
 * Goes in as a `Text` element where the accordion opens by itself, and as a bare string where the
 * text is cut in the header.
 */
const answer = 'Orders that reach us until 16:00 arrive on the next day of your route. You see it before you order.';

export default function Accordions() {
  // Belongs to the "Sort by" accordion alone. It starts open, and a press only changes what is
  // shown because `toggleExpand` sets this state, which comes back as `showListState`.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Example name="Opens and closes by itself">
        <View>
          <Accordion
            title="View more details"
            expandedTitle="View less details"
            showExpandedTitle
            Children={<Text>{answer}</Text>}
            questionRow={styles.underlined}
            testID="own"
          />
          <Accordion
            title="When does my order arrive?"
            subTitle="Delivery"
            Children={<Text>{answer}</Text>}
            questionRow={styles.underlined}
          />
        </View>
      </Example>
      <Example name="Held by the screen">
        <Accordion
          title="Sort by"
          showListState={isOpen}
          toggleExpand={() => setIsOpen(!isOpen)}
          Children={<Text>Price, name, newest first</Text>}
        />
      </Example>
      <Example name="Text in the header, cut while closed">
        <Accordion title="Delivery" type={Count.TWO} Children={answer} />
      </Example>
    </>
  );
}
