/*
 * Draws the legal papers that a new user has to deal with, each as a link or a check box, and the
 * popup with the terms. All state is in the `Acceptances` object from `useUserDetail`: presses
 * call `answer` or `read`, and the new answers come back as props.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { CheckBox } from '@/components/atoms/CheckBox';
import { Text } from '@/components/atoms/Text';
import { ContentTag } from '@/config/content/contentTags';
import { HtmlContentPopup } from '@/content/components/HtmlContentPopup';
import { HelpLink } from '@/features/registration/components/HelpLink';
import { Warning } from '@/features/registration/components/Warning';
import type { Acceptances } from '@/features/registration/hooks/useUserDetail';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

export function LegalBoxes({
  legal: { top, rows, answers, answer, read, showsTerms, closeTerms },
}: {
  /**
   * `top` is attached to the introductory text, which gives its owner a handle on where this
   * section begins.
   */
  legal: Acceptances;
}) {
  // A box is ticked only for 'accepted', and a press asks for the opposite: 'accepted' sends
  // false, anything else sends true. A 'missing' paper thus looks unticked and has its warning
  // below; a link row can carry that warning too. The popup reports its answer under 'terms', so
  // it ends up in the same `answers` as the boxes.
  const { Translate: texts } = useTranslate();
  return (
    <>
      <View ref={top}>
        <Text style={styles.text}>{texts.registrationView_registration_store_terms_and_condition}</Text>
      </View>
      {rows.map(({ paper, control, title, link, warning, reading, testID }) => (
        <Fragment key={paper}>
          {control === 'link' ? (
            <HelpLink title={link} onPress={() => read(reading)} testID={testID} />
          ) : (
            <CheckBox
              value={answers[paper] === 'accepted'}
              onPress={() => answer(paper, answers[paper] !== 'accepted')}
              iconDisabled={control === 'lockedBox'}
              title={title}
              subTitle={link}
              onSubtitlePress={() => read(reading)}
              testID={testID}
            />
          )}
          {answers[paper] === 'missing' && <Warning text={warning} />}
        </Fragment>
      ))}
      {showsTerms && (
        <HtmlContentPopup
          visible
          onCloseModal={closeTerms}
          contentType={ContentTag.TERMS_AND_CONDITION}
          selected={ContentTag.TERMS_AND_CONDITION}
          isShowDownloadIcon={false}
          isSingleHyperLinkCheckBox
          warningMessageTitle={texts.Error_data_terms_conditions_warning_message}
          setTermsConditionPermission={isAccepted => answer('terms', isAccepted)}
        />
      )}
    </>
  );
}
