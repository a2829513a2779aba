/*
 * Shows the cards used when points are traded for rewards, an explanation that can be folded, and
 * a bonus modal. A single chosen place is shared by the phone, vendor and address cards, and a
 * second flag folds the explanation. The modal takes its open state from its opener.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { styles } from '@/controls/sections/styles';
import { BonusRewardsModal } from '@/features/home/components/BonusRewardsModal';
import { ChoosePhoneNumberCard } from '@/features/rewards/components/ChoosePhoneNumberCard';
import { DeliveryAddressRadioCard } from '@/features/rewards/components/DeliveryAddressRadioCard';
import { VendorCard } from '@/features/rewards/components/VendorCard';
import { TargetRedeemLearning } from '@/features/targets/components/TargetRedeemLearning';
import { useTranslate } from '@/hooks/formats/useTranslate';

const nothing = () => {};

/**
 * Each sentence becomes an entry of the form { imageText: { en: 'Join a target.' } }. The texts
 * exist in English alone, so the languageCode passed below has to stay "en".
 */
const learning = {
  title: { en: 'From targets to rewards' },
  images: ['Join a target.', 'Order until you reach it.', 'Trade your points for rewards.'].map(en => ({
    imageText: { en },
  })),
};

/**
 * A component of its own, so that useTranslate is called beneath InMarket and not beside it.
 */
function Examples() {
  const { Translate } = useTranslate();
  // Holds the place of the selected card, 0 or 1, and starts with the first. As the three groups
  // share it, choosing the second phone number also selects the second vendor and the second
  // address.
  const [chosen, setChosen] = useState(0);
  // Starts unfolded. The dismiss callback toggles the flag, so the same click that folds the
  // explanation can unfold it again.
  const [isExpanded, setExpanded] = useState(true);
  // Builds the two props that make a card act as a radio button. With chosen at 0, choice(0) gives
  // isSelected true and choice(1) false; pressing the second card sets 1 and swaps them. A group
  // stays exclusive as long as its places differ.
  const choice = (place: number) => ({ isSelected: chosen === place, onPress: () => setChosen(place) });
  return (
    <>
      <Example name="Who receives cash">
        <ChoosePhoneNumberCard
          {...choice(0)}
          heading="Other number"
          subHeading="300 123 4567"
          showEditButton
          EditButtonTitle="Change"
        />
        <ChoosePhoneNumberCard
          {...choice(1)}
          type={2}
          heading="Ana Ruiz"
          subHeading="300 765 4321"
          showEditButton
          editBeneficiaryTitle="Edit"
        />
      </Example>
      <Example name="Vendors">
        <View style={styles.row}>
          <VendorCard {...choice(0)} text="Bank" />
          <VendorCard {...choice(1)} text="Wallet" />
        </View>
      </Example>
      <Example name="Delivery addresses">
        <DeliveryAddressRadioCard
          {...choice(0)}
          heading="Ana Ruiz"
          disableText="The store's address"
          content="Market Street 11"
        />
        <DeliveryAddressRadioCard {...choice(1)} heading="Ana Ruiz" content="Garden Lane 4" isEdit editTitle="Change" />
      </Example>
      <Example name="How targets become rewards">
        <TargetRedeemLearning
          targetData={learning}
          languageCode="en"
          isExpanded={isExpanded}
          onDismissClick={() => setExpanded(!isExpanded)}
          onLearnMoreClick={nothing}
          translate={Translate}
        />
      </Example>
      <Opener name="Bonus for the fifth order">
        {(isOpen, close) => <BonusRewardsModal visible={isOpen} storeOrders={5} onClose={close} onConfirm={close} />}
      </Opener>
    </>
  );
}

export default function Rewards() {
  return (
    <InMarket>
      <Examples />
    </InMarket>
  );
}
