/*
 * Shows hints that stand within a page: banners, strips of text, cards to choose from and the
 * message for an empty list. Only the cards react to a press here: the chosen payment is kept in
 * state, and each card compares its own name with it. The banners and the empty list get button
 * titles but no handlers.
 */
import { useState } from 'react';

import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { Banner } from '@/components/molecules/Banner';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { RadioCard } from '@/components/molecules/RadioCard';
import { TextWithIcon } from '@/components/molecules/TextWithIcon';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import { color } from '@/theme';

/**
 * Each text is label, key and stored value at once, so the texts must differ: two equal ones would
 * both appear selected and clash as keys.
 */
const payments = ['Pay the driver in cash', 'Add it to the monthly invoice'];

/**
 * `Banner` receives the component itself, not an element. Defined out here, it stays the same
 * function when a choice renders `Hints` again.
 */
const TagIcon = () => <Icon type={Icon.Types.Ionicons} name="pricetag-outline" color={color._0073DA} />;

export default function Hints() {
  // Begins with the first entry, so one card is selected from the start. Pressing the second
  // stores its text, and the comparison then holds for that card alone.
  const [payment, setPayment] = useState(payments[0]);
  return (
    <>
      <Example name="Banner with the link below">
        <Banner
          Icon={TagIcon}
          title="You have a voucher for your next pre-order."
          buttonTitle="See how it works"
          description="Valid until the end of the month"
        />
      </Example>
      <Example name="Banner with the link in the text">
        <Banner title="Trouble signing in? We can send you a code by mail." inlineButton buttonTitle="Send a code" />
      </Example>
      <Example name="Strip with an icon">
        <TextWithIcon
          iconType={TextWithIcon.Types.Ionicons}
          iconName="information-circle-outline"
          title="Selected date:"
          secondaryTitle="12 May 2026"
          secondaryTextStyle={styles.bold}
        />
        <TextWithIcon title="Without an icon" />
      </Example>
      <Example name="Cards to choose from">
        {payments.map(name => (
          <RadioCard key={name} selected={name === payment} onPress={() => setPayment(name)}>
            <Text>{name}</Text>
          </RadioCard>
        ))}
      </Example>
      <Example name="Empty list">
        <EmptyResult
          noResultTitle="Your basket is empty"
          noResultSubTitle="Browse our snacks and drinks and add what your store needs."
          noResultSubTitle2="Orders placed today arrive on Thursday."
          showButton
          buttonTitle="Browse products"
        />
      </Example>
    </>
  );
}
