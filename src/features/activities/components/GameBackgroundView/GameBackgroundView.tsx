/*
 * Draws the full-screen frame of a game: a stretched picture behind, then the header, an optional
 * logo, an optional score, the title, the caller's children and an optional footer with a button
 * and two links. It holds no state of its own, so what is shown follows from the props, and
 * presses go back to the caller through its callbacks. Whether there is a score settles three
 * things together: the score block, the margin above the title and the wording of the button. The
 * loader comes last, as a sibling of the safe area and not within it.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Loader } from '@/components/atoms/Loader';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { Header } from '@/components/organisms/Header';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { images } from '@/resources/images';
import { color, share } from '@/theme';

import { styles } from './styles';

interface GameBackgroundViewProps {
  title: string;
  /**
   * An empty text counts as none, so no blank line with its margin is left.
   */
  subTitle?: string;
  /**
   * Shown as it is given, so any formatting of the number is the caller's.
   */
  score?: string;
  /** Its address. */
  logo?: string;
  /** Leaves more room for the children. */
  hasSmallLogo?: boolean;
  /**
   * On unless it is false. Without the footer nothing calls the three press handlers below.
   */
  showFooter?: boolean;
  showLoader?: boolean;
  /** Without it the arrow goes back. */
  onBackClick?: () => void;
  /**
   * Serves both wordings of the button. A caller that treats a first game and a repeated one
   * differently must look at its own score.
   */
  onPressPlayNow?: () => void;
  onPressLatestWinners?: () => void;
  onPressHowToPlay?: () => void;
  /** Of the logo. */
  testID?: string;
  /**
   * Placed last in a column that fills the room above the footer, so a child that flexes, such as
   * a list, takes what the logo and the titles leave.
   */
  children?: ReactNode;
}

/**
 * A star with four points on a grid of 20 by 20. Each curve joins the middles of two neighbouring
 * edges, and its control point lies one unit from the centre (10, 10) in both directions, as (11,
 * 9) for the first, which draws the sides far inwards.
 */
const Ornament = () => (
  <Svg width={share(5)} height={share(5)} viewBox="0 0 20 20">
    <Path d="M10 0Q11 9 20 10Q11 11 10 20Q9 11 0 10Q9 9 10 0Z" fill={color._FFE14A} />
  </Svg>
);

/** The frame of a game's launch page and of its leader boards. */
export function GameBackgroundView({ showFooter = true, score, logo, subTitle, ...props }: GameBackgroundViewProps) {
  const { GamesViewTranslation: texts } = useTranslate();
  // Compared with undefined and not tested for truth, so that an empty text is still a score and
  // offers another game.
  const hasScore = score !== undefined;

  // What comes later is painted over what came before: the picture is positioned absolutely and
  // must stay first, or it would cover the page.
  return (
    <View style={styles.fill}>
      <Image source={images.gameBackground} resizeMode="stretch" style={styles.background} />
      <SafeView style={styles.fill}>
        <Header
          isLeftContainer
          isTextContainer
          hideHeaderShadow
          onBackClick={props.onBackClick}
          containerStyle={styles.header}
          headerBackIconStyle={styles.arrow}
        />
        <View style={styles.fill}>
          {!!logo && (
            <FastImage
              imagePath={logo}
              imageWrapperStyle={props.hasSmallLogo ? styles.smallLogo : styles.logo}
              testID={props.testID}
            />
          )}
          {hasScore && (
            <View style={styles.scoreBlock}>
              <Text testID="gbv_game_score_title" style={styles.heading}>
                {texts.activities_games_yourScore}
              </Text>
              <Text testID="gbv_game_score" style={[styles.heading, styles.score]}>
                {score}
              </Text>
              <WavyBorder style={styles.border} />
            </View>
          )}
          <View style={[styles.titleRow, hasScore && styles.belowScore]}>
            <Ornament />
            <Text testID="gbv_text_title" style={styles.heading}>
              {props.title}
            </Text>
            <Ornament />
          </View>
          {!!subTitle && (
            <Text testID="gbv_text_subtitle" style={styles.subTitle}>
              {subTitle}
            </Text>
          )}
          {props.children}
        </View>
        {showFooter && (
          <View style={styles.footer}>
            <Button
              title={hasScore ? texts.activities_games_playAgain : texts.activities_games_playNow}
              onPress={props.onPressPlayNow}
              style={styles.play}
              textStyle={styles.playText}
              testID="btnPlayNow"
            />
            <View style={styles.links}>
              <Text testID="txtLatestWinner" style={styles.link} onPress={props.onPressLatestWinners}>
                {texts.activities_games_latestWinners}
              </Text>
              <Text testID="txtHowToPlay" style={styles.link} onPress={props.onPressHowToPlay}>
                {texts.activities_games_howToPlay}
              </Text>
            </View>
          </View>
        )}
      </SafeView>
      <Loader loading={props.showLoader} withModal={false} />
    </View>
  );
}
