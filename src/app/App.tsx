import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import type { AppStore } from '@/state/store';

import { ControlsRoute } from './ControlsRoute';
import { Root } from './Root';
import { loadDevice } from './start';

/** Draws nothing before the state of the last run is back, so no screen sees an empty one. */
export function App() {
  const [store, setStore] = useState<AppStore>();

  useEffect(() => {
    loadDevice().then(setStore);
  }, []);

  if (!store) return null;
  return (
    <Provider store={store}>
      <ControlsRoute>
        <Root />
      </ControlsRoute>
    </Provider>
  );
}
