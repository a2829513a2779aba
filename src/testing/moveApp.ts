import { AppState, type AppStateStatus } from 'react-native';

/** The user goes to another app, or comes back. */
export function moveApp(state: AppStateStatus): void {
  AppState.currentState = state;
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
}
