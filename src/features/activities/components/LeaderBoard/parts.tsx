/*
 * Draws the pieces of a leader board: the band with a section's title, the row of one entry, and a
 * card that previews a section. The type of the section runs through them, since prizes have their
 * own band colour, a cup and points in place of a value. The card is built from the band and the
 * rows, which are exported as well, so that a list can use them as items of its own and finish
 * with the rounded end. None of them keeps state.
 */
import { Image, Pressable, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { GameLeaderBoardType } from '@/config/constants/activities';
import type { LeaderBoardEntry, LeaderBoardSection } from '@/features/activities/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { images } from '@/resources/images';
import { color } from '@/theme';

import { styles } from './styles';

/**
 * The limit for both the rows and the link: a section of 5 entries is shown whole without a link,
 * one of 6 shows five rows and the link.
 */
const shownRows = 5;

/**
 * The prize style comes second in the array, so its background replaces that of the band; for
 * other types the false in its place is ignored.
 */
export function SectionBand({ section }: { section: LeaderBoardSection }) {
  const hasPrizes = section.type === GameLeaderBoardType.Prizes;
  return (
    <View {...identified('section_games_list_image')} style={[styles.band, hasPrizes && styles.prizeBand]}>
      {hasPrizes && (
        <Image
          testID="section_games_image"
          source={images.activityGamesLeaderboardIcon}
          resizeMode="contain"
          style={styles.cup}
        />
      )}
      <Text testID="section_test_header" style={styles.bandTitle}>
        {section.title}
      </Text>
    </View>
  );
}

interface EntryRowProps {
  entry: LeaderBoardEntry;
  /**
   * Counted from 0 within the section; the row shows it one higher.
   */
  index: number;
  /**
   * Handed down from the section, because the row does not look for a type in the entry.
   */
  type: LeaderBoardSection['type'];
}

/**
 * The left side is the place, with the store's name if there is one: index 0 and " Corner " give
 * "1 - Corner", while a missing or blank name gives just "1". A prize row leaves out the name even
 * if the entry has one.
 */
export function EntryRow({ entry, index, type }: EntryRowProps) {
  const { GamesViewTranslation: texts } = useTranslate();
  // Also picks the right side. There "??" is used, so that 0 is still shown and just a missing
  // number leaves its place empty.
  const isPrize = type === GameLeaderBoardType.Prizes;
  const name = isPrize ? '' : entry.storeName?.trim();
  return (
    <View style={styles.row}>
      <Text testID="section_listItem_store_name" style={[styles.text, styles.name]} numberOfLines={1}>
        {name ? `${index + 1} - ${name}` : index + 1}
      </Text>
      <Text testID="section_listItem_Title" style={[styles.text, styles.value]}>
        {isPrize ? `${entry.points ?? ''} ${texts.points}` : String(entry.value ?? '')}
      </Text>
    </View>
  );
}

/** The first rows of a board, and the way to the rest. */
export function SectionCard({ section, onSeeAll }: { section: LeaderBoardSection; onSeeAll: () => void }) {
  // The rows are keyed by their place, so after a change of the list a row is used again for
  // whatever entry now stands there. That works as long as EntryRow keeps no state of its own.
  const { GamesViewTranslation: texts } = useTranslate();
  // The list must be an array, if an empty one: its length is read without a check.
  const { list, type, title } = section;
  return (
    <View style={styles.card}>
      <SectionBand section={section} />
      {list.length === 0 && <Text style={[styles.text, styles.none]}>{texts.activities_games_noResultFound}</Text>}
      {list.slice(0, shownRows).map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place.
        <EntryRow key={index} entry={entry} index={index} type={type} />
      ))}
      {list.length > shownRows && (
        <Pressable {...identified(`touchable_see_all_for_${title}`)} style={styles.row} onPress={onSeeAll}>
          <Text style={[styles.text, styles.seeAll]}>{texts.see_all}</Text>
          <Icon
            type={Icon.Types.MaterialIcons}
            name="arrow-forward-ios"
            size={15}
            color={color._0073DA}
            testID="see_all_icon"
          />
        </Pressable>
      )}
    </View>
  );
}

/** Closes a card whose rows are those of the list itself. */
export const CardEnd = () => <View style={styles.cardEnd} />;
