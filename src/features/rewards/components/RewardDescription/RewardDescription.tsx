/*
 * Shows a reward's long description, as HTML when a pattern matches it and as plain text
 * otherwise, followed by a table of its details. Both are taken in the current language. The
 * details are turned into rows first, because the heading depends on whether one of them has a
 * value.
 */
import { useWindowDimensions, View } from 'react-native';

import { HtmlText } from '@/components/atoms/HtmlText';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { REWARD_PROOF_REGEX } from '@/config/fields/patterns';
import { useLanguage } from '@/content/useLanguage';
import { ProductSummary } from '@/features/rewards/components/ProductSummary';
import type { FormattedReward } from '@/features/rewards/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { getTagsStyle, share } from '@/theme';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

const body = { fontStyle: 'normal', fontWeight: '400', fontSize: share(4), lineHeight: share(5.5) } as const;
/**
 * Built once at module level, so the HTML component gets the same style objects on every render.
 */
const styled = getTagsStyle(body);
/**
 * Lists take the paragraph style, replacing whatever getTagsStyle has for ul.
 */
const tagsStyles = { ...styled, ul: { ...styled.p } };
const htmlTexts = { testID: 'html_contents_render', accessible: false };

/** No other key has a title, even where some text of the app has its name. */
const titledDetails = ['size', 'dimensions', 'package', 'weight', 'color'] as const;

/** A reward's long description and its table of details. */
export function RewardDescription({ reward }: { reward: FormattedReward }) {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode: language } = useLanguage();
  // Comes from a hook, so the HTML gets a new content width when the window changes size.
  const { width } = useWindowDimensions();
  const description = textIn(reward.longDescription, language);
  // Missing details give an empty list. A key such as size gets a title, while a key outside the
  // list, say material, shows its value without title or colon. A detail with an empty value
  // leaves an empty row as long as another one has a value; if none has, heading and rows are both
  // left out.
  const details = Object.entries(reward.details ?? {}).map(([key, values]) => {
    const titled = titledDetails.find(name => name === key);
    return { key, title: titled && texts[titled], value: textIn(values, language) };
  });

  return (
    <View {...identified('vw_reward_proof_view_reward_description_container')}>
      {REWARD_PROOF_REGEX.test(description) ? (
        <HtmlText
          html={description}
          contentWidth={width - share(12)}
          tagsStyles={tagsStyles}
          baseStyle={styled.p}
          textProps={htmlTexts}
        />
      ) : (
        <Text testID="reward_proof_primary_description" style={styles.description}>
          {description}
        </Text>
      )}
      {details.some(({ value }) => value) && (
        <>
          <Text testID="reward_proof_primary_additional_title" style={styles.heading}>
            {texts.RewardView_additional_details}
          </Text>
          {details.map(({ key, title, value }) => (
            <ProductSummary
              key={key}
              title={title}
              value={value}
              showDetail={!!value}
              hideColon={!title}
              rowContainerStyle={styles.row}
              textContainerStyle={styles.cell}
              valueContainerStyle={styles.cell}
            />
          ))}
        </>
      )}
    </View>
  );
}
