import { AppState } from 'react-native';

import { AppStates } from '@/config/constants/app';
import { watchSession } from '@/features/session/renewal/refusedSession';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { isIPhone } from '@/platform/isIPhone';
import { onceInApp } from '@/platform/onceInApp';
import { followDisplaySize, freezeHiddenScreens } from '@/platform/screens';
import { startMonitoring } from '@/state/instrumentation';
import { getChannelID, initializeAirShip } from '@/state/push';
import { StorageService } from '@/state/storage/StorageService';
import { type AppStore, configureStore } from '@/state/store';
import { loadFonts } from '@/theme/loadFonts';

/** Settings that hold for the whole process. */
export function prepareProcess(): void {
  freezeHiddenScreens();
  followDisplaySize();
  startMonitoring();
}

async function prepareDevice(): Promise<AppStore> {
  // An iPhone also starts the app for a push message, at night and behind its lock. There it can't read what it keeps,
  // which would pass for a new installation, and the network may end at any time.
  if (isIPhone() && AppState.currentState === AppStates.Background) {
    await new Promise<void>(resolve => onceInApp(() => resolve()));
  }
  const [store] = await Promise.all([
    configureStore(),
    StorageService.cloneToCache(),
    // The system's own letters do when these can't be had.
    loadFonts().catch(() => {}),
  ]);
  watchSession(store);
  startPush();
  return store;
}

let device: Promise<AppStore> | undefined;

/**
 * Resolves with the state that the last run left, once everything that screens read without waiting is there.
 * A phone can keep the process when the user leaves the app: opened again, it goes on with the same state.
 */
export function loadDevice(): Promise<AppStore> {
  firstScreen.expect();
  device ??= prepareDevice();
  return device;
}

/** Nothing waits for it. */
async function startPush(): Promise<void> {
  await initializeAirShip();
  setTimeout(() => getChannelID().catch(() => {}), 2000);
}
