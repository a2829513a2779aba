import { useContext } from 'react';
import {
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';
import { Text } from '@/components/atoms/Text';
import type { TextLook } from '@/components/atoms/textLook';
import { KitSlots } from '@/components/KitSlots';

import { DotWithText } from './DotWithText';
import { styles, text } from './styles';

interface SystemInfoDescriptionProps {
  /** Shows the club's logo with `totalRewardPoints` in place of the picture. */
  ClubLoyalty_Program?: boolean;
  totalRewardPoints?: number;
  pointFormat?: (points: number) => string;
  /** The address of a picture from the content team. */
  imagePath?: string;
  /** Shows the picture of `imgSourceUrl` or `source` in place of that one. */
  isSourceVisible?: boolean;
  imgSourceUrl?: string;
  /** One of the app's own, without `imgSourceUrl`. */
  source?: ImageRequireSource;
  imageStyle?: StyleProp<ViewStyle>;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** As many as the description has unless given. */
  titleNumberOfLines?: number;
  description?: string;
  /** Of the description and the lines with bullets. */
  textStyle?: TextLook;
  /** Of a description that is no HTML, which is always shown whole. */
  numberOfLines?: number;
  isHtml?: boolean;
  hasLink?: boolean;
  linkTitle?: string;
  linkAction?: () => void;
  linkStyle?: StyleProp<ViewStyle>;
  /** Adds a line about the points of promotions, and one about those of the order when there are some. */
  showPromoOrderMessages?: boolean;
  orderPointsMessage?: string;
  promoPointsMessage?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A notice: a picture, and beside it what there is to know. */
export function SystemInfoDescription({
  ClubLoyalty_Program = false,
  totalRewardPoints,
  pointFormat,
  imagePath,
  isSourceVisible,
  imgSourceUrl,
  source,
  imageStyle,
  title,
  titleStyle,
  description,
  textStyle,
  numberOfLines,
  titleNumberOfLines = numberOfLines,
  isHtml = false,
  hasLink = false,
  linkTitle,
  linkAction,
  linkStyle,
  showPromoOrderMessages = false,
  orderPointsMessage,
  promoPointsMessage,
  style,
  testID = '',
}: SystemInfoDescriptionProps) {
  const { ClubLoyaltyCardLogo } = useContext(KitSlots);
  const textId = `system_info_description_card_text_${testID}`;

  return (
    <View {...identified(`system_info_description_card_${testID}`)} style={[styles.card, style]}>
      {ClubLoyalty_Program ? (
        ClubLoyaltyCardLogo && (
          <ClubLoyaltyCardLogo
            withPlusSymb
            withPointsEarnedText={false}
            totalRewardPoints={totalRewardPoints}
            pointFormat={pointFormat}
            earnedPointsCardStyle={styles.clubLogo}
          />
        )
      ) : (
        <FastImage
          imagePath={imagePath}
          source={imgSourceUrl ? { uri: imgSourceUrl } : source}
          isSourceVisible={isSourceVisible}
          imageWrapperStyle={[styles.picture, imageStyle]}
          testID={`system_info_description_card_image_${testID}`}
        />
      )}
      <View style={styles.content}>
        {!!title && (
          <Text accessible testID={textId} numberOfLines={titleNumberOfLines} style={[styles.text, titleStyle]}>
            {title}
          </Text>
        )}
        {isHtml ? (
          <Text
            isHtml
            testID={textId}
            value={description}
            style={styles.htmlBox}
            richTextStyle={{ ...text, ...StyleSheet.flatten(textStyle) }}
          />
        ) : (
          <Text accessible testID={textId} numberOfLines={numberOfLines} style={[styles.text, textStyle]}>
            {description}
          </Text>
        )}
        {hasLink && <SecondaryLinkButton title={linkTitle} onPress={linkAction} style={linkStyle} />}
        {showPromoOrderMessages && (
          <>
            {!!totalRewardPoints && totalRewardPoints > 0 && (
              <DotWithText text={orderPointsMessage} textStyle={textStyle} testID={textId} />
            )}
            <DotWithText text={promoPointsMessage} textStyle={textStyle} testID={textId} />
          </>
        )}
      </View>
    </View>
  );
}
