/*
 * Gives the controls inside it a store, the flag client and safe-area measures, much as the app
 * does, but with a store apart from the app's own. On mounting it sets the market's first language
 * and then asks for texts and flags, which reach the children through the store.
 */
import { GrowthBookProvider } from '@growthbook/growthbook-react';
import { type ReactNode, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { useEnv } from '@/config/build';
import { marketOf } from '@/config/markets';
import { languagesOf } from '@/content/languages';
import { growthBook } from '@/state/experiments';
import { setCurrentLanguageAction } from '@/state/global/actions';
import { getFeatureFlagAction, getTranslationAction } from '@/state/global/loaders';
import { createReduxApi } from '@/state/reduxApi';
import { createAppStore } from '@/state/store';

import { styles } from './styles';

/**
 * Made once for the module, so several uses of InMarket share one state, and what was loaded
 * outlasts an unmount.
 */
const store = createAppStore();

/** For controls that read the market's texts and flags. */
export function InMarket({ children }: { children: ReactNode }) {
  const market = marketOf(useEnv().API_SITE_ID);
  // Runs again when the market changes. The language is set before the texts are asked for, so
  // that their loader can find it in the store; without a known market it is set to undefined.
  useEffect(() => {
    store.dispatch(setCurrentLanguageAction(market && languagesOf(market)[0])); // English
    const { dispatchApi } = createReduxApi(store);
    dispatchApi(getTranslationAction, { forceChange: true });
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
