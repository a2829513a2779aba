/*
 * Draws the common frame of a campaign card, while the card supplies the tag, colours, subtitle
 * and the content above the buttons. Whether the store has joined decides nearly everything that
 * varies: pictures, order tag colour, the main button's label and action, and the outline of the
 * second button. The frame holds no state of its own and reports presses through the handlers in
 * its props.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Text } from '@/components/atoms/Text';
import { Tag } from '@/components/molecules/Tag';
import { isCEStore } from '@/features/catalogue/loading/nextStep';
import { TargetOrderType } from '@/features/targets/components/TargetOrderType';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { useAppSelector } from '@/state/hooks';
import { textIn } from '@/utils/texts';

import type { Colours } from './colours';
import { styles } from './styles';
import type { CampaignCardProps } from './types';

interface CampaignFrameProps extends CampaignCardProps {
  /**
   * The finished text, with number and word for points already put together.
   */
  tag: string;
  /**
   * Expected to be complete, as the frame adds no defaults: coloursOf fills the gaps.
   */
  colours: Colours;
  /** Behind the pictures. */
  ground: string;
  titleStyle: StyleProp<TextStyle>;
  /** Stands under the title. */
  subtitle?: string;
  /** Stands over the buttons. */
  children: ReactNode;
}

/** What all campaign cards have: pictures, points tag, title, the button and the link to the conditions. */
export function CampaignFrame(props: CampaignFrameProps) {
  const { target, testID, tag, colours, ground, titleStyle, subtitle, children } = props;
  const { texts, language } = useTargetWording();
  const isCEStoreType = useAppSelector(isCEStore);
  const { optedIn, imageList } = target;
  // Each state has its own pair of pictures. Either may be missing and is then left out; the
  // foreground is drawn second and so lies on top.
  const background = optedIn ? imageList.backgroundOptedInImage : imageList.backgroundImage;
  const foreground = optedIn ? imageList.foregroundOptedInImage : imageList.foregroundImage;
  // Used only once the campaign is joined; before that the button carries the join label.
  const productsTitle = isCEStoreType
    ? texts.OrderView_product_catalogue_view_product
    : texts.JoinCampaign_order_product_label;
  // Stands last in the style lists of title and subtitle, so it wins over a colour set in
  // titleStyle. The buttons take their colours separately: the conditions link is written in the
  // main button's background colour, so a design that changes one changes both. The main button
  // hands over the whole target to show products, but only its id to join.
  const ink = { color: colours.textColor };

  return (
    <View
      testID={`vw_target_campaign_topcontainer_${testID}`}
      style={[styles.card, { backgroundColor: colours.backgroundColor }]}
    >
      <View style={[styles.pictures, { backgroundColor: ground }]}>
        {!!background && <FastImage imagePath={background} resizeMode="cover" imageWrapperStyle={styles.picture} />}
        {!!foreground && <FastImage imagePath={foreground} imageWrapperStyle={styles.picture} />}
      </View>
      <View style={styles.footer}>
        <Text testID={`tx_target_campaign_title_${testID}`} style={[styles.title, titleStyle, ink]}>
          {textIn(target.title, language)}
        </Text>
        <TargetOrderType target={target} textColor={optedIn ? colours.textColor : undefined} />
        {!!subtitle && <Text style={[styles.subtitle, ink]}>{subtitle}</Text>}
        <View style={styles.foot}>
          {children}
          <Button
            testID={`btn_target_campaign_${optedIn ? 'products' : 'join'}_${testID}`}
            title={optedIn ? productsTitle : texts.JoinCampaign_join_label}
            onPress={() => (optedIn ? props.onShowProducts(target) : props.onJoinCampaign(target.id))}
            style={[styles.button, { backgroundColor: colours.buttonBackgroundColor }]}
            textStyle={{ color: colours.buttonTextColor }}
          />
          <Button
            testID={`btn_target_campaign_conditions_${testID}`}
            title={texts.JoinCampaign_single_category_campaign_conditions}
            onPress={() => props.onShowTerms(target)}
            style={[styles.button, !optedIn && styles.outlined]}
            textStyle={{ color: colours.buttonBackgroundColor }}
          />
        </View>
      </View>
      <View style={styles.tag}>
        <Tag points={tag} testID={testID} />
      </View>
    </View>
  );
}
