/*
 * Draws one game as a card with picture, title, description and one of two endings: a play button
 * or a note that the game is not open. The flags come ready-made in the listed game, and this card
 * just combines them. Pressing the button hands the whole game back to the list's handler.
 */
import { View } from 'react-native';

import { FastImage, Text } from '@/components/atoms';
import { ActivityButton } from '@/features/activities/components/ActivityButton';
import type { ListedGame } from '@/features/activities/games/listedGames';
import { useLanguage, useTranslate } from '@/hooks';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

interface ActivityGamesListItemProps {
  dataItem: ListedGame;
  handleRedirectToView: (game: ListedGame) => void;
}

export function ActivityGamesListItem({ dataItem: game, handleRedirectToView }: ActivityGamesListItemProps) {
  const { GamesViewTranslation: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  // An open game gets the button, which works if plays are left and sliceSettingsNotFound is not
  // set. Without plays left it stays visible but disabled, under the Try_Tomorrow text. A game
  // that is not open gets a note, and there the budget comes first: with disableDueToBudget set,
  // the text is the same whether or not the game is enabled.
  const isOpen = game.enabled && !game.disableDueToBudget;
  // Spaces become underscores: a GameType of "Lucky Wheel" turns thumb into thumb_Lucky_Wheel. Two
  // games of the same type get the same ids, and a missing type ends in undefined.
  const id = (part: string) => `${part}_${String(game.GameType).replaceAll(' ', '_')}`;

  return (
    <View testID={id('main_container')} style={styles.card}>
      <FastImage
        imagePath={game.Image}
        resizeMode="stretch"
        imageWrapperStyle={[styles.picture, typeof game.height === 'number' && { height: game.height }]}
        testID={id('thumb')}
      />
      <View testID={id('right_container')} style={styles.texts}>
        <Text testID={id('tv_title')} style={styles.title}>
          {textIn(game.Title, currentLanguageCode)}
        </Text>
        <Text testID={id('tv_description')} style={styles.description}>
          {textIn(game.Description, currentLanguageCode)}
        </Text>
        {isOpen && game.hasLimit && (
          <Text testID={id('tv_remaining_rights')} style={styles.note}>
            {`${game.displayLimit} ${texts.Remaining_Rights}`}
          </Text>
        )}
        <View testID={id('button_container')} style={styles.action}>
          {isOpen ? (
            <ActivityButton
              title={game.hasLimit ? texts.activities_games_playNow : texts.Try_Tomorrow}
              disabled={!game.hasLimit || game.sliceSettingsNotFound}
              onPress={() => handleRedirectToView(game)}
              testID={id('btn_play_now')}
            />
          ) : (
            <Text testID={id('tv_notOpenedYet')} style={styles.note}>
              {game.disableDueToBudget ? texts.activities_games_gamenotactive : texts.activities_games_notopenedyet}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}
