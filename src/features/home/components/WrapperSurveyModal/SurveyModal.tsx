/*
 * Shows the survey question with its answers as radio buttons, a submit button and a close button.
 * The chosen position lives in useSurveyModal: a press on an answer reports its position, the hook
 * hands it back as answerIndex, and the matching radio button is drawn as chosen. Submitting and
 * closing are the hook's work as well. Closing goes through the same handler from the overlay and
 * from the button.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { H6 } from '@/components/atoms/H6';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { RadioButton } from '@/components/atoms/RadioButton';
import { useSurveyModal } from '@/features/home/hooks/useSurveyModal';

import { styles } from './styles';

/** A question with a choice of answers over the screen. */
export function SurveyModal() {
  // The handlers stay together in modal. Question and answers are kept per language and read by
  // currentLanguageCode, while the titles of the buttons come from the translations.
  const { visible, survey, currentLanguageCode, answerIndex, Translate: texts, ...modal } = useSurveyModal();
  // Without a survey there is no question to read, so this must come before the body, which uses
  // survey without a check.
  if (!survey) return null;
  // Positions start at 0, so the first answer is a valid choice and a test by truth would miss it.
  // A negative index stands for no choice and keeps the submit button disabled and in its grey
  // style.
  const hasAnswer = answerIndex >= 0;

  return (
    <OverlayModal
      visible={visible}
      onCloseModal={modal.onCloseModal}
      // To close it answers the survey for good, which a phone call must not do.
      enableAppStatesBackgroundHandling={false}
      containerStyle={styles.body}
      renderBody={() => (
        <View testID="overlay_survey" style={styles.content}>
          <H6 style={styles.question}>{survey.question[currentLanguageCode]}</H6>
          <View role="radiogroup" style={styles.options}>
            {survey.answer.map((answer, position) => (
              <RadioButton
                // biome-ignore lint/suspicious/noArrayIndexKey: an answer is its place.
                key={position}
                title={answer[currentLanguageCode]}
                value={position === answerIndex}
                onPress={() => modal.handleSurveyAnswer(position)}
                textContainerStyle={styles.optionTexts}
                textStyle={styles.option}
                testID={`survey_question_option${position}`}
              />
            ))}
          </View>
          <Button
            title={texts.Submit_Btn_Text}
            onPress={modal.handleSubmit}
            disabled={!hasAnswer}
            style={[styles.button, hasAnswer ? styles.submit : styles.disabled]}
            textStyle={[styles.buttonText, hasAnswer ? styles.submitText : styles.disabledText]}
            testID="submit_button"
          />
          <Button
            title={texts.Close_Btn_Text}
            onPress={modal.onCloseModal}
            style={[styles.button, styles.close]}
            textStyle={[styles.buttonText, styles.closeText]}
            testID="btn_CloseBtn"
          />
        </View>
      )}
    />
  );
}
