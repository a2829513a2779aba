/*
 * Joins the button for the current language to the sheet of languages, with useLanguagePicker
 * supplying the list, the open state and the change of language. One handler, onPickerButtonClick,
 * serves the opening and both ways of closing. Without a current language, or where the market
 * does without the choice, an empty space takes the button's place.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { LanguageSelector } from '@/content/components/LanguageSelector';
import { LanguageSelectorDropDown } from '@/content/components/LanguageSelectorDropDown';
import { useLanguagePicker } from '@/content/useLanguagePicker';
import { useHasBeen } from '@/hooks/timing/useHasBeen';

import { styles } from './styles';

/**
 * Only the look can be set from outside; the language and the press handler come from the hook.
 */
type Look = Pick<ComponentProps<typeof LanguageSelector>, 'titleStyle' | 'currentLanguageTitleFillColor'>;

/** Lets the user change the language, wherever it is placed. */
export function LanguagePicker(look: Look) {
  const picker = useLanguagePicker();
  // The switch names the markets that do without the choice.
  const { languageSelector: isRemoved } = useLocalFeatureFlag();
  const { currentLanguage, onPickerButtonClick } = picker;
  // Decides whether the sheet is mounted, apart from whether it is visible, so a mounted sheet can
  // be closed.
  const wasOpened = useHasBeen(picker.showPicker);

  // The removal switch governs the button alone; the sheet depends on wasOpened.
  return (
    <>
      {currentLanguage && !isRemoved ? (
        <LanguageSelector {...look} currentLanguage={currentLanguage} onShowDropDown={onPickerButtonClick} />
      ) : (
        <View style={styles.space} />
      )}
      {wasOpened && (
        <LanguageSelectorDropDown
          languages={picker.languageList}
          currentLanguage={currentLanguage}
          visible={picker.showPicker}
          loading={picker.loading}
          onShowDropDown={onPickerButtonClick}
          onCloseDropDown={onPickerButtonClick}
          onChangeLanguage={({ languageCode }) => picker.setLanguage(languageCode)}
        />
      )}
    </>
  );
}
