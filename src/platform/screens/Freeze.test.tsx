/*
 * Checks that `Freeze` stops React from trying two frozen screens in turns for ever. Two counters
 * with stores of their own are frozen and updated just after one another; commits are then counted
 * until none come, and thawing has to show both updates.
 */
import { render, screen } from '@testing-library/react-native';
import { Profiler, useSyncExternalStore } from 'react';
import { Text } from 'react-native';
import { legacy_createStore as createStore } from 'redux';

import { Freeze } from './Freeze';

/**
 * Redux sends one action of its own at creation, so a store starts at 1 and a single dispatch
 * makes it 2.
 */
const counterStore = () => createStore((count: number = 0) => count + 1);

function Counter({ store }: { store: ReturnType<typeof counterStore> }) {
  return <Text>{useSyncExternalStore(store.subscribe, store.getState)}</Text>;
}

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time));

test('two frozen screens come to rest after updates, and show them when they thaw', async () => {
  const stores = { home: counterStore(), catalogue: counterStore() };
  let commits = 0;
  let afterCommit: (() => void) | undefined;
  const onCommit = () => {
    commits++;
    // Runs once, inside the next commit: so the catalogue's update comes right after the home
    // screen's.
    afterCommit?.();
    afterCommit = undefined;
  };
  const tabs = (freeze: boolean) => (
    <Profiler id="tabs" onRender={onCommit}>
      {Object.entries(stores).map(([name, store]) => (
        <Freeze key={name} freeze={freeze}>
          <Counter store={store} />
        </Freeze>
      ))}
    </Profiler>
  );
  render(tabs(false));
  screen.rerender(tabs(true));

  // React's own scheduler, as in the app: `act` lets no timer run between its tasks.
  const environment = jest.replaceProperty<Record<string, unknown>, string>(
    globalThis,
    'IS_REACT_ACT_ENVIRONMENT',
    false,
  );
  await pause(400);
  afterCommit = () => stores.catalogue.dispatch({ type: 'count' });
  stores.home.dispatch({ type: 'count' });
  let isAtRest = false;
  // A pause of 400 ms outlasts the nudge's 100 ms, so a round without commits means rest.
  for (let round = 0; round < 10 && !isAtRest; round++) {
    const before = commits;
    await pause(400);
    isAtRest = commits === before;
  }
  environment.restore();
  expect(isAtRest).toBe(true);

  screen.rerender(tabs(false));
  expect(screen.getAllByText('2')).toHaveLength(2);
});
