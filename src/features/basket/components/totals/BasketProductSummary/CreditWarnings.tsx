/*
 * Turns a list of credit card kinds into warnings, drawn in the order of the list, and owns the
 * popup that offers a call to the helpline. Red and amber looks are converted to card properties
 * by drawnIn and given a top margin. The block warnings open the popup first, whereas the excess
 * and exhausted warnings can place the call at once. Stores with isAfhStore get plainer cards for
 * those last two, without a link.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { CreditBlockErrorCard, drawnIn } from '@/features/basket/components/totals/CreditBlockErrorCard';
import { CreditHelplinePopup } from '@/features/basket/components/totals/CreditHelplinePopup';
import type { CreditCard } from '@/features/basket/totals/credit';
import { amberCredit, type CreditLook, type CreditUsageDetails, redCredit } from '@/features/orders/creditUsage';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';

import { styles } from './styles';

interface CreditWarningsProps {
  /**
   * Each kind serves as a React key, so it may stand in the list only once.
   */
  cards: readonly CreditCard[];
  /**
   * Colours and icon for the excess box; the red look fills in when it is missing.
   */
  usage?: CreditUsageDetails;
  /** As money. */
  excess: string;
  isAfhStore?: boolean;
}

const spaced = (look: CreditLook) => {
  const card = drawnIn(look);
  // The style key replaces the one from the spread, so card.style has to be put back into the
  // array or the look's colours would be lost.
  return { ...card, style: [styles.warning, card.style] };
};

function ExcessBox({ excess, usage, onCall }: Pick<CreditWarningsProps, 'excess' | 'usage'> & { onCall(): void }) {
  const { Translate } = useTranslate();
  // The later spread wins, so the usage's own look overrides red. Spreading undefined adds
  // nothing, which leaves red as it is.
  const { alertIcon, bgColor, fillColor } = { ...redCredit, ...usage };
  // The spaces around the amount sit inside the template string because JSX drops the line breaks
  // between the prefix, the amount and the suffix.
  return (
    <View
      {...identified('credit_order_warning_container')}
      style={[styles.warning, styles.excess, { backgroundColor: bgColor, borderColor: fillColor }]}
    >
      <Icon type={Icon.Types.Feather} name={alertIcon} style={styles.excessIcon} testID={`icon_${alertIcon}`} />
      <View style={styles.excessTexts}>
        <Text style={styles.excessText}>
          {Translate.Credit_Balance_Error_Message_Prefix}
          <Text style={styles.bold}>{` ${excess} `}</Text>
          {Translate.Credit_Balance_Error_Message_Suffix}
        </Text>
        <TouchableOpacity {...identified('credit_order_helpline_number_call_button')} onPress={onCall}>
          <Text style={styles.link}>{Translate.Credit_Balance_Contact_Helpline}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/** What stands between the store and its order, with the way to the helpline. */
export function CreditWarnings({ cards, usage, excess, isAfhStore }: CreditWarningsProps) {
  const { Translate } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();
  // Held here and not in a card, so that the sales block and the credit block share one popup.
  // Placing the call doesn't reset it; only onClose does.
  const [isHelplineShown, setHelplineShown] = useState(false);
  const call = () => onPressMobileNumberClick(Translate.Helpline_number);
  const red = spaced(redCredit);
  const block = { ...red, buttonTitle: Translate.Sales_Block_Btn_Title, onPress: () => setHelplineShown(true) };

  // The Record type demands an entry for every CreditCard, so a new kind won't compile until it
  // has a warning here. For an exhausted limit, leaving buttonTitle undefined is enough to remove
  // the link, since the card draws its button only with a title; onPress then goes unused.
  const drawn: Record<CreditCard, ReactNode> = {
    exceeded: isAfhStore ? (
      <CreditBlockErrorCard {...red} title={Translate.Credit_Amount_Exceeds} />
    ) : (
      <ExcessBox excess={excess} usage={usage} onCall={call} />
    ),
    exhausted: (
      <CreditBlockErrorCard
        {...red}
        title={Translate.Basket_Credit_Limit_Exhausted}
        buttonTitle={isAfhStore ? undefined : Translate.Credit_Balance_Contact_Helpline}
        onPress={call}
      />
    ),
    salesBlock: <CreditBlockErrorCard {...block} title={Translate.Sales_Block_Title} />,
    creditBlock: (
      <CreditBlockErrorCard
        {...block}
        boldTitle={Translate.Store_Credit_Block_Error_Message_Bold}
        title={Translate.Store_Credit_Block_Error_Message}
      />
    ),
    overdue: <CreditBlockErrorCard {...spaced(amberCredit)} title={Translate.Credit_Overdue_Message} />,
  };

  return (
    <>
      {cards.map(card => (
        <Fragment key={card}>{drawn[card]}</Fragment>
      ))}
      {isHelplineShown && <CreditHelplinePopup onCall={call} onClose={() => setHelplineShown(false)} />}
    </>
  );
}
