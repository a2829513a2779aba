/*
 * Shows the reward bag in a floating sheet, either as a list of cards with a checkout footer or as
 * an empty notice with a button to browse. The figures, the texts and the visibility come in as
 * props, and every press goes back out through a callback, so the owner decides what happens next.
 * The same header stands over both views.
 */
import { FlatList, TouchableOpacity, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { AppImagesId } from '@/config/constants/images';
import { FloatingBag } from '@/features/points/components/FloatingBag';
import type { BagFigures } from '@/features/rewards/bag/figures';
import { RewardBagCard } from '@/features/rewards/components/RewardBagCard';
import { useAppImage } from '@/hooks/useAppImage';
import { color, share } from '@/theme';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

/**
 * Just three of the bag's figures are needed here; whether to warn comes separately, as
 * showValidation.
 */
interface FloatingBagPopupProps extends Pick<BagFigures, 'cartRewards' | 'totalCheckoutPoints' | 'remainingPoints'> {
  visible: boolean;
  translate: Translations['Translate'];
  currentLanguageCode: string;
  /**
   * Shows the points warning above the checkout button, which can still be pressed.
   */
  showValidation: boolean;
  /**
   * Passed on to the cards; the sheet itself doesn't act on it.
   */
  isTopUpEnabled: boolean;
  /**
   * Called by the close icon and also handed to the surrounding sheet.
   */
  onClose: () => void;
  onCheckout: () => void;
  /**
   * Reached only from an empty bag.
   */
  onBrowseClick: () => void;
  /**
   * Reached only through the link in the points warning.
   */
  handleShowEarnPoints: () => void;
}

/** The reward bag, as a sheet. */
export function FloatingBagPopup(props: FloatingBagPopupProps) {
  const { translate, cartRewards, onClose, remainingPoints, isTopUpEnabled, currentLanguageCode } = props;
  const { getAppImagesById } = useAppImage();
  // Built once for both views. As the list's header it scrolls away with the cards; over the empty
  // notice it stands by itself.
  const header = (
    <View>
      <View style={styles.headerRow}>
        <Text style={styles.heading}>{translate.RewardBag_Header_Text}</Text>
        <Icon type={Icon.Types.Ionicons} name="close" size={share(7)} onPress={onClose} testID="icon_close" />
      </View>
      <WavyBorder style={styles.wave} />
    </View>
  );

  // The footer belongs to the list, so an empty bag offers no checkout. Two cards are drawn at
  // first, and a window size of 2 keeps about half a screen of cards ready on either side of the
  // visible part.
  return (
    <FloatingBag visible={props.visible} onClose={onClose}>
      {cartRewards.length > 0 ? (
        <FlatList
          {...identified('vw_flatlist_rewards_catalogue')}
          data={cartRewards}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <RewardBagCard data={item} {...{ translate, remainingPoints, isTopUpEnabled, currentLanguageCode }} />
          )}
          ListHeaderComponent={header}
          ListFooterComponent={<Footer {...props} />}
          bounces={false}
          showsVerticalScrollIndicator={false}
          initialNumToRender={2}
          windowSize={2}
        />
      ) : (
        <>
          {header}
          <EmptyResult
            imageSource={getAppImagesById(AppImagesId.EmptyPromosImage)}
            noResultTitle={translate.Empty_Reward_Bag_Title}
            noResultSubTitle={translate.Empty_Reward_Bag_SubTitle}
            showButton
            buttonTitle={translate.Empty_Reward_Bag_BtnTitle}
            onButtonClick={props.onBrowseClick}
          />
        </>
      )}
    </FloatingBag>
  );
}

/**
 * Takes the sheet's whole props and uses five of them. It ends the list, so in a long bag the
 * total and the button come into view after the last card.
 */
function Footer({
  translate,
  showValidation,
  totalCheckoutPoints,
  handleShowEarnPoints,
  onCheckout,
}: FloatingBagPopupProps) {
  // The total is shown as the text that the figures bring along, with no rounding or formatting
  // here. The warning is cut after two lines.
  return (
    <View style={styles.footer}>
      {showValidation && (
        <View style={styles.warning}>
          <Icon type={Icon.Types.Feather} name="info" size={share(5.5)} color={color._B47600} testID="icon_info" />
          <View style={styles.warningTexts}>
            <Text {...identified('txt_validation')} numberOfLines={2} style={styles.warningText}>
              {translate.RewardBag_Points_Validation}
            </Text>
            <Button
              isTextButton
              title={translate.RewardBag_Btn_Earn_Points}
              onPress={handleShowEarnPoints}
              textStyle={styles.link}
              testID="vw_btn_show_how_to_earn_pts"
            />
          </View>
        </View>
      )}
      <TouchableOpacity {...identified('vw_checkout_btn')} onPress={onCheckout} style={styles.checkout}>
        <Text style={styles.checkoutTitle}>{translate.CheckoutView_header_text}</Text>
        <Text testID="txt_checkout_total" style={styles.checkoutTotal}>
          {totalCheckoutPoints.totalAmountDisplay}
        </Text>
      </TouchableOpacity>
    </View>
  );
}
