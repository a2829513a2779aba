import { GrowthBookProvider } from '@growthbook/growthbook-react';
import { type ReactNode, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { useEnv } from '@/config/build';
import { marketOf } from '@/config/markets';
import { languagesOf } from '@/content/languages';
import { createReduxApi } from '@/state/calls/reduxApi';
import { growthBook } from '@/state/experiments';
import { setCurrentLanguageAction } from '@/state/global/actions';
import { getFeatureFlagAction, getTranslationAction } from '@/state/global/loaders';
import { createAppStore } from '@/state/store';

import { styles } from './styles';

const store = createAppStore();
// All sections share the store, so the first one loads for all.
let hasAsked = false;

/** For controls that read the market's texts and flags. */
export function InMarket({ children }: { children: ReactNode }) {
  const market = marketOf(useEnv().API_SITE_ID);
  useEffect(() => {
    if (hasAsked) return;
    hasAsked = true;
    const english = market && languagesOf(market)[0];
    store.dispatch(setCurrentLanguageAction(english));
    const { dispatchApi } = createReduxApi(store);
    // Added to the texts that are there: a language chosen meanwhile keeps its own.
    dispatchApi(getTranslationAction, { forceChange: true, refresh: false, locale: english?.languageCode });
    dispatchApi(getFeatureFlagAction);
  }, [market]);

  return (
    <Provider store={store}>
      <GrowthBookProvider growthbook={growthBook}>
        <SafeAreaProvider style={styles.group}>{children}</SafeAreaProvider>
      </GrowthBookProvider>
    </Provider>
  );
}
