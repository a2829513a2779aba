/*
 * Draws a store's credit as a card: the used and available amounts, a bar between them and their
 * labels, and below that a warning, a block message or a footnote. The figures come from the
 * helpers in creditFigures, which also reduce the credit to one state. That state decides both the
 * colour of the figures and which message is drawn. Both messages lead to the helpline through the
 * same callback.
 */
import { Image, type StyleProp, type TextStyle, View } from 'react-native';

import { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import { Text } from '@/components/atoms/Text';
import { CREDIT_THRESHOLD } from '@/config/constants/orders';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { CreditBlockErrorCard, drawnIn } from '@/features/basket/components/totals/CreditBlockErrorCard';
import { amountsOf, type Credit, creditCardState, getCreditDataValues } from '@/features/stores/credit/creditFigures';
import { images } from '@/resources/images';
import { color } from '@/theme';
import type { Translations } from '@/translations/useTranslation';
import { getMessageFromTemplate } from '@/utils/texts';

import { styles } from './styles';

export interface CreditBalanceCardProps {
  /**
   * The raw record. The card derives from it the numbers for the bar, the texts for the amounts
   * and the state.
   */
  orderCredit: Credit;
  translate: Translations['Translate'];
  currencyFormat: (amount: number) => string;
  showHelplineModal: () => void;
  /** Ends the names under which tests find the card's parts. */
  testID?: string;
}

/** How much of its credit a store has used and has left. Turkey shows shares in place of money. */
export function CreditBalanceCard(props: CreditBalanceCardProps) {
  // The empty default keeps the test names from ending in "undefined".
  const { orderCredit, translate: texts, currencyFormat, showHelplineModal, testID = '' } = props;
  const { isTurkey, showCreditUsageThreshold } = useLocalFeatureFlag();
  // Plain numbers for the bar, which cannot use the formatted texts of the next line. With a limit
  // of 100 and 95 used, it gets the value 95 and the maximum 100.
  const { limit, used } = amountsOf(orderCredit);
  const { usedCredit, availableCredit } = getCreditDataValues(orderCredit, currencyFormat, isTurkey);
  const state = creditCardState(orderCredit, showCreditUsageThreshold);
  // The available amount and the filled part of the bar share this colour, so they change
  // together. A state without a look leaves both blue.
  const tint = state.look?.fillColor ?? color._0073DA;

  // A plain function called while drawing, not a component. Its texts all carry the same testID,
  // so a test that looks for it finds several and must tell them apart by their content.
  const line = (text: string, style: StyleProp<TextStyle>) => (
    <Text testID={`txt_basket_product_left_detail_title_${testID}`} style={style}>
      {text}
    </Text>
  );

  // The state has one kind at a time, so the warning and the block message exclude each other. The
  // block message also replaces the footnote, while a warning can stand above it. In the warning's
  // title a usage equal to CREDIT_THRESHOLD.ALL is put in words, and other values are set in
  // strong tags.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Image testID={testID} source={images.CreditBalanceIcon} resizeMode="contain" style={styles.icon} />
        <View
          testID={`vw_basket_product_detail_${testID}`}
          accessibilityLabel={`vw_product_detail_${testID}`}
          style={styles.titles}
        >
          {line(texts.MyProfileView_credit_balance, styles.title)}
          {!isTurkey && line(`${texts.MyProfileView_total_credit}: ${currencyFormat(limit)}`, styles.label)}
        </View>
      </View>
      <View style={styles.figures}>
        <View style={styles.row}>
          {line(usedCredit, styles.amount)}
          {line(availableCredit, [styles.amount, styles.available, { color: tint }])}
        </View>
        <ScaleProgressBar
          value={used}
          maxValue={limit}
          progressBarStyle={styles.track}
          filledProgressBarStyle={{ backgroundColor: tint }}
        />
        <View style={styles.row}>
          {line(texts.MyProfileView_used_credit, styles.label)}
          {line(texts.MyProfileView_available_credit, styles.label)}
        </View>
      </View>
      {state.kind === 'warning' && (
        <CreditBlockErrorCard
          {...drawnIn(state.look)}
          title={getMessageFromTemplate(texts.MyProfileView_available_credit_title, {
            used:
              state.percentUsage === CREDIT_THRESHOLD.ALL
                ? texts.MyProfileView_credit_amount_all_exhausted
                : `<strong>${state.percentUsage}</strong>`,
          })}
          buttonTitle={texts.Sales_Block_Btn_Title}
          onPress={showHelplineModal}
          isTurkey={isTurkey}
        />
      )}
      {state.kind === 'blocked' ? (
        <CreditBlockErrorCard
          {...drawnIn(state.look)}
          title={texts.Store_Credit_Block_Error_Message}
          buttonTitle={texts.Store_Credit_Block_Error_Contact_Helpline_Link_Title}
          onPress={showHelplineModal}
        />
      ) : (
        showCreditUsageThreshold && line(texts.MyProfileView_credit_banner_footer, styles.footer)
      )}
    </View>
  );
}
