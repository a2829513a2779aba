import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useEnv } from '@/config/build';
import { RedirectFrom } from '@/config/constants/account';
import { ImageLabel } from '@/config/constants/images';
import { useContent } from '@/content/useContent';
import { useLanguage } from '@/content/useLanguage';
import { resetExtraDataLoadingAction } from '@/features/basket/actions';
import { handleOktaConfiguration } from '@/features/session/signIn/provider';
import { initializeOkta } from '@/features/session/signIn/startUp';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { isIPhone } from '@/platform/isIPhone';
import { images } from '@/resources/images';
import { apiLoadingStop } from '@/state/global/actions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { StorageService } from '@/state/storage/StorageService';

import { useRemoteFlags } from './useRemoteFlags';
import { useStartFailure } from './useStartFailure';

/** An iPhone keeps secrets when the app is deleted: the next installation starts without them. */
async function forgetFormerInstallation(): Promise<void> {
  if (!isIPhone() || !StorageService.isFilled()) return;
  if (StorageService.getLocalItem('isinstallFirstTimeCleanUp') === 'true') return;
  StorageService.setLocalItem('isinstallFirstTimeCleanUp', 'true');
  await StorageService.clearEncryptedStorage();
}

/** Loads what every screen needs, then opens the session's first one. */
export function useSplash() {
  const dispatch = useAppDispatch();
  const { handleAllContent } = useContent();
  const { handleGetTranslation } = useLanguage();
  const isFocused = useIsFocused();
  const isOnline = useAppSelector(state => state.global.isInternetConnected);
  const hasFlags = useAppSelector(state => state.global.featureFlags.length > 0);
  const isSignedIn = useAppSelector(state => state.user.loginstatus === true);
  const isCallRunning = useAppSelector(state => state.global.loading);
  const [isStartupDataLoading, setStartupDataLoading] = useState(true);
  const [isStartOver, setStartOver] = useState(false);
  const hasFailed = useAppSelector(
    ({ global }) =>
      // Loads that fail later, such as that of another language, don't end the app.
      !isStartOver &&
      (global.isContentTimedOut ||
        global.isTranslationTimedOut ||
        global.isFeatureFlagsTimedOut ||
        global.isGrowthBookFeatureFlagsTimedOut),
  );

  useEffect(() => {
    // Marks of the last run say nothing about this one, and a loader that it left would lie over every screen.
    dispatch(resetExtraDataLoadingAction());
    dispatch(apiLoadingStop());
  }, [dispatch]);

  useEffect(() => {
    // The identity provider can answer while the texts load.
    if (hasFlags) dispatch(handleOktaConfiguration());
  }, [dispatch, hasFlags]);

  const isActive = isFocused && isOnline;
  useRemoteFlags(isActive && !hasFlags);

  const loadTexts = useEffectEvent(async () => {
    await Promise.all([!isSignedIn && handleAllContent({ refresh: true }), handleGetTranslation({ refresh: true })]);
    setStartupDataLoading(false);
  });
  const hasStarted = useRef(false);
  useEffect(() => {
    if (!isActive || !hasFlags || hasStarted.current) return;
    hasStarted.current = true;
    loadTexts();
  }, [isActive, hasFlags]);

  const isHandingOver = useRef(false);
  const handOver = useEffectEvent(async () => {
    // A silent sign-in takes a while, in which the network can go and come back.
    if (isHandingOver.current) return;
    isHandingOver.current = true;
    await forgetFormerInstallation();
    await dispatch(initializeOkta(RedirectFrom.Splash));
    isHandingOver.current = false;
    setStartOver(true);
    firstScreen.open();
  });
  // Back on the splash, the user is sent on again.
  const isReady = isActive && hasFlags && !isStartupDataLoading && !hasFailed;
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(handOver);
    return () => clearTimeout(timer);
  }, [isReady]);

  const startAnew = () => {
    dispatch(resetExtraDataLoadingAction());
    hasStarted.current = false;
    setStartupDataLoading(true);
  };

  return {
    isLoading: isCallRunning || isStartupDataLoading,
    logo: images[`${ImageLabel.SplashIcon}${useEnv().COUNTRY_IDENTIFIER}`],
    failure: useStartFailure(isActive && !isStartupDataLoading && hasFailed, startAnew),
  };
}
