/*
 * Puts a row of language buttons above the controls it is given. A press loads that language's
 * texts and makes it current in the store that `InMarket` provides, and the controls below read
 * from the same store.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { RadioButton } from '@/components/atoms/RadioButton';
import { useEnv } from '@/config/build';
import { marketOf } from '@/config/markets';
import { languagesOf } from '@/content/languages';
import { useLanguage } from '@/content/useLanguage';
import { useGrowthBookFeatureFlags } from '@/hooks/flags/useGrowthBookFeatureFlags';

import { InMarket } from './InMarket';
import { styles } from './sections/styles';

/**
 * Stays a component of its own because its hooks need the store's provider, which `InMarket`
 * renders above it. Called in `InLanguages` itself, they would look for a store outside. Without a
 * market the row is empty.
 */
function LanguageChoice() {
  useGrowthBookFeatureFlags();
  const market = marketOf(useEnv().API_SITE_ID);
  const { currentLanguageCode, handleGetTranslation } = useLanguage();
  return (
    <View style={styles.row}>
      {market &&
        languagesOf(market).map(({ languageCode, displayName }) => (
          <RadioButton
            key={languageCode}
            title={displayName}
            value={languageCode === currentLanguageCode}
            onPress={() => handleGetTranslation({ locale: languageCode, forceChange: true })}
            testID={`language ${languageCode}`}
          />
        ))}
    </View>
  );
}

/** For controls that change with the language or an experiment. The choice holds for the whole page. */
export function InLanguages({ children }: { children: ReactNode }) {
  return (
    <InMarket>
      <LanguageChoice />
      {children}
    </InMarket>
  );
}
