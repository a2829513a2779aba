/*
 * Draws a warning for each entry of cards, in the order given, and holds the state of the helpline
 * popup that the two block cards open. Icon and colours come from a credit look, red for all but
 * the overdue card, which is amber; only the box with the excess amount lets the usage details
 * replace them. A press goes either straight to the number handler or first to the popup, whose
 * confirm button uses the same handler.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { CreditBlockErrorCard } from '@/features/basket/components/CreditBlockErrorCard';
import type { CreditCard } from '@/features/basket/totals/credit';
import { amberCredit, type CreditLook, type CreditUsageDetails, redCredit } from '@/features/orders/creditUsage';
import { useGlobal } from '@/hooks/useGlobal';
import { useTranslate } from '@/hooks/useTranslate';
import { images } from '@/resources/images';

import { helplineGround, styles } from './styles';

interface CreditWarningsProps {
  cards: readonly CreditCard[];
  /**
   * Read only by the excess box, where its look replaces the red one.
   */
  usage?: CreditUsageDetails;
  /** As money. */
  excess: string;
  isAfhStore?: boolean;
}

/**
 * Turns a credit look into the props that the error cards share, so that those cards differ just
 * in their texts and buttons.
 */
const drawnIn = ({ alertIcon, bgColor, fillColor }: CreditLook) => ({
  iconType: Icon.Types.Feather,
  iconName: alertIcon,
  style: [styles.warning, { backgroundColor: bgColor, borderColor: fillColor }],
});

function ExcessBox({ excess, usage, onCall }: Pick<CreditWarningsProps, 'excess' | 'usage'> & { onCall(): void }) {
  const { Translate } = useTranslate();
  // Spreading undefined adds nothing, so without usage the box stays red; with it, the usage's own
  // icon and colours win because they come last.
  const { alertIcon, bgColor, fillColor } = { ...redCredit, ...usage };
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
  const [isHelplineShown, setHelplineShown] = useState(false);
  const call = () => onPressMobileNumberClick(Translate.Helpline_number);
  const red = drawnIn(redCredit);
  // The block cards ask through the popup before any call; the excess box and the exhausted card
  // use call directly.
  const block = { ...red, buttonTitle: Translate.Sales_Block_Btn_Title, onPress: () => setHelplineShown(true) };

  // All entries are built on each render, though only those named in cards are shown. The Record
  // type keeps a new CreditCard from compiling until it has an entry here. For an AFH store the
  // exceeded card names no amount, and the exhausted one gets no button title.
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
    overdue: <CreditBlockErrorCard {...drawnIn(amberCredit)} title={Translate.Credit_Overdue_Message} />,
  };

  // The card's name is its key, so cards must not repeat one. Confirming leaves the popup's state
  // alone; onCloseModal is what resets it.
  return (
    <>
      {cards.map(card => (
        <Fragment key={card}>{drawn[card]}</Fragment>
      ))}
      {isHelplineShown && (
        <ConfirmationModalPopup
          visible
          source={images.helpCenter}
          headerText={Translate.Store_Credit_Block_Contact_Helpline_Popup_Title}
          messageText={Translate.Store_Credit_Block_Contact_Helpline_Popup_Message}
          confirmationText={Translate.Store_Credit_Block_Call_Helpline_Button_Title}
          showHelpLineBanner={false}
          titleStyle={styles.helplineTitle}
          popUpBackgroundColor={helplineGround.backgroundColor}
          overlayStyle={helplineGround}
          messageStyle={styles.dark}
          iconStyle={styles.dark}
          tryAgainBtnStyle={styles.call}
          tryAgainBtnTxt={styles.callText}
          onConfirm={call}
          onCloseModal={() => setHelplineShown(false)}
        />
      )}
    </>
  );
}
