/*
 * Lists the languages in a sheet, each under its own name; those other than the current one also
 * get a translated name and a button to choose them. The component only reports: a press hands the
 * entry to onChangeLanguage, and the visibility, the current language and the progress of loading
 * all come back as props. The current row is thus told apart by what it lacks.
 */
import { Pressable, View } from 'react-native';

import { BottomSheet } from '@/components/atoms/BottomSheet';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { LanguageFlag } from '@/content/components/LanguageFlag';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { LanguageEntry } from '@/state/global/types';
import { LanguageSelector as keys } from '@/translations/keys/common';

import { styles } from './styles';

interface LanguageSelectorDropDownProps {
  languages: LanguageEntry[];
  /**
   * While it is undefined no row counts as current, so each language gets its button.
   */
  currentLanguage?: LanguageEntry;
  visible: boolean;
  /** The sheet closed itself. */
  onShowDropDown: () => void;
  /**
   * Called by the close icon. LanguagePicker passes the same handler here as for the sheet's own
   * closing.
   */
  onCloseDropDown: () => void;
  /**
   * Gets the whole entry, not just its code. Nothing is closed here after a choice, so the sheet
   * stays until the parent turns visible false.
   */
  onChangeLanguage: (language: LanguageEntry) => void;
  /** The language that is being loaded, by its code. */
  loading: Record<string, boolean>;
}

/** The sheet with the market's languages. */
export function LanguageSelectorDropDown({
  languages,
  currentLanguage,
  visible,
  onShowDropDown,
  onCloseDropDown,
  onChangeLanguage,
  loading,
}: LanguageSelectorDropDownProps) {
  const { translateTo } = useTranslate();
  // Governs the flags in this list only; LanguageSelector draws its flag without asking the
  // switch.
  const { showFlagIconInLanguageSelector } = useLocalFeatureFlag();

  return (
    <BottomSheet visible={visible} setVisible={onShowDropDown}>
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.title}>{translateTo(keys.yourLanguage)}</Text>
          <Pressable {...identified('lang_selector_close_dropdown_button')} hitSlop={8} onPress={onCloseDropDown}>
            <Icon
              type={Icon.Types.AntDesign}
              name="close"
              size={30}
              testID="icn_lang_selector_close_dropdown_button_icon"
            />
          </Pressable>
        </View>
        <WavyBorder style={styles.border} />
        {languages.map(language => {
          // Serves as the React key, as the key into loading and as part of the button's test id,
          // so a code may occur only once in the list.
          const { languageCode } = language;
          // Compared by code and not by object, so a rebuilt entry still counts as current. With
          // en current, the en row shows displayName alone, while an es row adds its translated
          // name and a button.
          const isCurrent = languageCode === currentLanguage?.languageCode;
          // While loading holds true for this code, a small loader takes the place of the button's
          // label. Codes absent from the record give undefined, so their rows keep the label.
          return (
            <View key={languageCode}>
              <View style={styles.row}>
                {showFlagIconInLanguageSelector && <LanguageFlag language={language} size={26} />}
                <View style={styles.names}>
                  <Text style={styles.name}>{language.displayName}</Text>
                  {!isCurrent && <Text style={styles.translated}>{translateTo(language.displaySubName)}</Text>}
                </View>
                {!isCurrent && (
                  <Pressable
                    {...identified(`lang_selector_select_language_button_${languageCode}`)}
                    style={styles.button}
                    onPress={() => onChangeLanguage(language)}
                  >
                    {loading[languageCode] ? (
                      <Loader loading withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.SMALL} />
                    ) : (
                      <Text style={styles.buttonText}>{translateTo(keys.dropdownSelectOption)}</Text>
                    )}
                  </Pressable>
                )}
              </View>
              <View style={styles.line} />
            </View>
          );
        })}
      </View>
    </BottomSheet>
  );
}
