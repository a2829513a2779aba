// biome-ignore-all lint/suspicious/noArrayIndexKey: sections and questions have no ids, and never move.
import { memo } from 'react';
import { View } from 'react-native';

import { Accordion } from '@/components/atoms/Accordion';
import { LongHtmlText } from '@/components/atoms/HtmlText';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { FaqSection } from '@/features/support/types';

import { named } from './named';
import { answerLook, answerTags, styles } from './styles';

/**
 * Passed down unchanged from the list to the questions: the language picks the texts, the test id
 * goes into the block names.
 */
interface Wording {
  language: string;
  testId: string;
}

/** The sections of an open category. One without a title in this language shows its questions at once. */
export const FaqSectionList = memo(function FaqSectionList({
  sections,
  ...wording
}: Wording & { sections: readonly FaqSection[] }) {
  // `memo` skips a render while the props are the same by shallow comparison, so changed sections
  // must arrive as a new array.
  return (
    <View {...named(`vw_faq_flatlist_subheading_${wording.testId}`)}>
      {sections.map((section, place) => {
        // Undefined when the section has no title or lacks this language.
        const title = section.title?.[wording.language];
        // Needs its own key for the untitled case, where it is itself the list item.
        const questions = <Questions key={place} section={section} {...wording} />;
        // Tests the type and not the content, so an empty string still counts as a title and gives
        // an accordion.
        return typeof title === 'string' ? (
          <Accordion
            key={place}
            title={title}
            Children={questions}
            disableAnimation
            containerStyle={styles.section}
            questionRow={styles.sectionHeader}
            titleStyle={styles.sectionTitle}
            answerRow={styles.sectionBody}
          />
        ) : (
          questions
        );
      })}
    </View>
  );
});

function Questions({ section, language, testId }: Wording & { section: FaqSection }) {
  // Maps and filters in one pass, before anything is drawn, so that places count answered
  // questions only. Of three questions with the second unanswered, two remain at places 0 and 1,
  // with one separator between them.
  const answered = (section.faqs ?? []).flatMap(({ question, answer }) => {
    const html = answer?.[language];
    // The answer alone decides: a missing or empty one drops the pair, while an answer without a
    // question is kept and shown on its own.
    return html ? { question: question?.[language], html } : [];
  });
  // The separator belongs to the item below it, so the first has none.
  return (
    <View {...named(`vw_faq_flatlist_question_${testId}`)}>
      {answered.map(({ question, html }, place) => (
        <View key={place} {...named(`vw_faq_question_container_${testId}`)}>
          {place > 0 && <View style={styles.separator} />}
          <View style={styles.questionAndAnswer}>
            {!!question && (
              <Text {...identified('vw_faq_question_title')} style={styles.question}>
                {question}
              </Text>
            )}
            <View {...named(`vw_faq_answer_title_${testId}`)}>
              <LongHtmlText html={html} baseStyle={answerLook} tagsStyles={answerTags} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}
