/*
 * Draws the club page: heading image, optional banner, introduction, shortcuts and up to two
 * sections of steps. The texts, images, content lists and navigation callbacks come from
 * useAboutLumora, and nothing here holds state. Both lists go through Section, which picks each
 * text by language code; the two uses differ in their list and in where the start button leads.
 */
import { ScrollView, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { RichText } from '@/components/atoms/RichText';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { Header } from '@/components/organisms/Header';
import { ClubShortcuts } from '@/features/points/components/ClubShortcuts';
import { useAboutLumora } from '@/features/points/hooks/useAboutLumora';
import { FaqCard } from '@/features/support/components/faq/FaqCard';
import type { ContentList } from '@/state/global/types';
import { color, share } from '@/theme';

import { styles } from './styles';

export function AboutLumoraView() {
  // Either list can be missing. The heading card appears if at least one is there, and each
  // section checks its own list, so with only sellMore the page shows the card and one section.
  const {
    Translate,
    aboutLumoraPointForTarget: targets,
    aboutLumoraPointSaleMore: sellMore,
    ...club
  } = useAboutLumora();
  // Both sections spread these props, so they share one language code and one button label.
  const section = { language: club.currentLanguageCode, buttonTitle: Translate.AboutLumora_start_button_label };
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={Translate.AboutLumora_header_text} />
      <ScrollView>
        <View style={styles.club}>
          <FastImage imagePath={club.aboutLumoraHeadingImage} imageWrapperStyle={styles.logo} testID="club_logo" />
          {!!club.anouncementClub && (
            <FastImage
              imagePath={club.anouncementClub}
              resizeMode="cover"
              imageWrapperStyle={styles.banner}
              testID="club_banner"
            />
          )}
          <Text style={styles.introduction}>{club.subHeading}</Text>
          <ClubShortcuts
            onHistory={club.RedirectToPointsBreakdown}
            onEarn={club.RedirectToTargetView}
            onRewards={club.RedirectToRewardCatalogueView}
          />
          <WavyBorder style={styles.border} />
        </View>
        {(targets || sellMore) && <FaqCard title={Translate.AboutLumora_how_to_earn_point_label} testId="club" />}
        {targets && <Section {...section} list={targets} onStart={club.RedirectToTargetView} />}
        {sellMore && <Section {...section} list={sellMore} onStart={club.redirectToSellMore} />}
      </ScrollView>
    </SafeView>
  );
}

/**
 * Without "as const", '700' and 'left' would widen to plain strings, which React Native's text
 * style types do not accept.
 */
const titleLook = { fontSize: share(4.5), fontWeight: '700', textAlign: 'left', color: color._171717 } as const;
/**
 * The later textAlign replaces the 'left' that comes with the spread, which puts the number in the
 * middle of its badge.
 */
const numberLook = { ...titleLook, textAlign: 'center' } as const;
const stepLook = { fontSize: share(4), textAlign: 'left', color: color._171717 } as const;

interface SectionProps {
  list: ContentList;
  language: string;
  buttonTitle: string;
  onStart: () => void;
}

/**
 * Title, number and content are looked up by language code. A title or content without that
 * language becomes an empty string, while a number without it leaves out the badge: { number: {},
 * content: { en: 'Collect' } } gives a row with text alone. A list without items still shows its
 * title row and button. The list's id goes into the test ids, which keeps the two sections apart.
 */
function Section({ list, language, buttonTitle, onStart }: SectionProps) {
  return (
    <View testID={list.id} style={styles.section}>
      <View style={styles.row}>
        <View style={styles.title}>
          {list.title && <RichText value={list.title[language] ?? ''} textStyle={titleLook} />}
        </View>
        <Button
          title={buttonTitle}
          onPress={onStart}
          mainContainer={styles.startBox}
          style={styles.start}
          textStyle={styles.startText}
          testID={`btn_start_${list.id}`}
        />
      </View>
      {list.items?.map(({ number, content }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the steps never move.
        <View key={place} style={styles.row}>
          {!!number?.[language] && (
            <View style={styles.badge}>
              <RichText value={number[language]} textStyle={numberLook} />
            </View>
          )}
          {content && <RichText value={content[language] ?? ''} textStyle={stepLook} style={styles.step} />}
        </View>
      ))}
    </View>
  );
}
