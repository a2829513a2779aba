/*
 * Drives the step in which users give their name, surname and mail address and accept legal
 * documents. useAcceptances works out the rows of documents and keeps the answer to each;
 * useUserDetail adds the form and brings both together on submit. Once the fields' own rules hold,
 * submit looks for empty required fields and for required documents not yet accepted, and marks
 * both kinds in one go. Only when nothing is missing does onNextStep receive the details.
 */
import { useContext, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import type { View } from 'react-native';

import { useEnv } from '@/config/build';
import { charactersNotAllowedValidation, emailRegex } from '@/config/fields/validation';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { legalRows, type Paper, type Reading } from '@/features/registration/forms/legalRows';
import type { UserDetails } from '@/features/registration/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { RevealField } from '@/hooks/forms/useFieldRef';
import { useValidation } from '@/hooks/forms/useValidation';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useGlobal } from '@/hooks/useGlobal';
import { useAppSelector } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

/** A document is "missing" once the user wanted to go on without it. */
type Answers = Partial<Record<Paper, 'accepted' | 'missing'>>;

/** The documents of the details step. They are accepted anew each time it is shown. */
function useAcceptances() {
  const { API_SITE_ID: siteId } = useEnv();
  const { isPoland } = useLocalFeatureFlag();
  const remote = useFeatureFlagHook();
  const content = useAppSelector(state => state.global.contentData);
  const { handleOpenUrl } = useGlobal();
  const { RedirectToView } = useNavigate();
  const rows = legalRows({ siteId, remote, content }, useTranslate().Translate);
  const [answers, setAnswers] = useState<Answers>({});
  const [showsTerms, setShowsTerms] = useState(false);
  const top = useRef<View>(null);

  // Taking back an acceptance leaves undefined, not 'missing', so the warning waits for the next
  // confirm. Building on the latest answers keeps one of two quick changes from undoing the other.
  const answer = (paper: Paper, isAccepted: boolean) =>
    setAnswers(others => ({ ...others, [paper]: isAccepted ? 'accepted' : undefined }));

  function read(reading: Reading) {
    if (reading.in === 'browser') handleOpenUrl(reading.address);
    else if (reading.in === 'popup') setShowsTerms(true);
    else {
      RedirectToView(views.htmlContent, {
        contentTag: reading.tag,
        isCheckBoxVisible: reading.hasBox,
        checkBoxValue: answers.dataProtection === 'accepted',
        backButtonIconName: 'x',
        // Only a given permission is taken over; otherwise the earlier answer stays as it was.
        onReturn: ({ GDPRPermissionValue }) => GDPRPermissionValue && answer('dataProtection', true),
        redirectedFromRegistrationFirstStep: isPoland,
      });
    }
  }

  return {
    rows,
    answers,
    answer,
    read,
    showsTerms,
    closeTerms: () => setShowsTerms(false),
    /** Where the documents begin. */
    top,
    /** Whether all is accepted that has to be; warns of the rest. */
    confirm(): boolean {
      // A document that is not required never holds the user back, whatever its answer.
      const missing = rows.filter(({ paper, isRequired }) => isRequired && answers[paper] !== 'accepted');
      // The missing ones are laid over the answers so far: if dataProtection is 'accepted' and
      // another required document is open, the first keeps its answer and the second turns to
      // 'missing'.
      setAnswers({ ...answers, ...Object.fromEntries(missing.map(({ paper }) => [paper, 'missing'])) });
      return missing.length === 0;
    },
  };
}

export type Acceptances = ReturnType<typeof useAcceptances>;

/** Who registers, and what they accept. */
export function useUserDetail(onNextStep: (details: UserDetails) => void) {
  // Both flags take something away when they are set: the first the whole form, the second the
  // mail field.
  const { isYourDetails: hidesForm, isEmail: hidesEmail, isEmailRequired } = useLocalFeatureFlag();
  const { Config_CharactersNotAllowed: setting } = useFeatureFlagHook();
  const { ValidationMessage: messages } = useValidation();
  const form = useForm({ mode: 'onTouched', defaultValues: { name: '', surname: '', email: '' } });
  const legal = useAcceptances();
  const reveal = useContext(RevealField);

  const symbol = typeof setting === 'string' ? setting : '';
  const notAllowed = getMessageFromTemplate(messages.Error_Characters_Not_Allowed, { symbol });
  const required = [
    ['name', !hidesForm, messages.nameRequired],
    ['surname', !hidesForm, messages.surnameRequired],
    ['email', !hidesForm && isEmailRequired, messages.emailRequired],
  ] as const;

  return {
    form,
    legal,
    hasForm: !hidesForm,
    hasEmail: !hidesEmail,
    isEmailRequired,
    // An empty field breaks no rule: all that is missing is told at once, when the user wants to go on.
    checkName: (name: string) => charactersNotAllowedValidation(name, symbol, notAllowed),
    checkEmail: (email: string) => !email || emailRegex.test(email) || messages.emailInvalid,
    submit: form.handleSubmit(details => {
      const empty = required.filter(([name, isRequired]) => isRequired && !details[name]);
      // Every empty field gets its message, but only the first takes the focus: with name and
      // surname both empty, that is name.
      for (const [place, [name, , message]] of empty.entries())
        form.setError(name, { type: 'required', message }, { shouldFocus: place === 0 });
      // Has to come before the return below, or the documents would not be marked while a field is
      // empty.
      const isAccepted = legal.confirm();
      // An empty field has been given the focus already, so the documents are not revealed as
      // well.
      if (empty.length > 0) return;
      // Empty texts are dropped: { name: 'A', surname: 'B', email: '' } goes on as { name: 'A',
      // surname: 'B' }, and a hidden form gives {}.
      if (isAccepted) onNextStep(Object.fromEntries(Object.entries(details).filter(([, text]) => text !== '')));
      else if (legal.top.current) reveal(legal.top.current);
    }),
  };
}
