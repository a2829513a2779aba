import { GrowthBook, GrowthBookProvider } from '@growthbook/growthbook-react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { AppStore } from '@/state/store';

/** The `wrapper` that a hook or a component needs to run as in the app; the named experiment features are on. */
export function appProviders(store: AppStore, featuresOn: readonly string[] = []) {
  const features = Object.fromEntries(featuresOn.map(key => [key, { defaultValue: true }]));
  const growthBook = new GrowthBook({ features });
  return ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <GrowthBookProvider growthbook={growthBook}>{children}</GrowthBookProvider>
    </Provider>
  );
}
