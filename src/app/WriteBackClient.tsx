import { useEffect, useState } from 'react';

import { useEnv } from '@/config/build';
import { getAppRegion, getSector } from '@/config/byMarket/appRegion';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { useAccessToken } from '@/state/storage/accessToken';
import { InitClientSDKContext } from '@/writeback/InitClientSDKContext';

/** Reports what became of suggested orders while someone is signed in. Its database waits for the first screen. */
export function WriteBackClient() {
  const { API_SITE_ID, APP_RUNTIME_KEY, APP_RUNTIME_ENV } = useEnv();
  const token = useAccessToken();
  const [hasStarted, setStarted] = useState(false);
  useEffect(() => firstScreen.whenOpen(() => setStarted(true)), []);

  if (!token || !hasStarted) return null;
  return (
    <InitClientSDKContext
      authToken={token}
      xapikey={APP_RUNTIME_KEY}
      market={getAppRegion(API_SITE_ID)}
      env={APP_RUNTIME_ENV}
      sector={getSector(API_SITE_ID)}
    />
  );
}
