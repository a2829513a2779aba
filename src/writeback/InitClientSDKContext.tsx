import { useEffect, useLayoutEffect, useRef } from 'react';

import { network } from '@/platform/network';

import { getGlobal, setGlobal } from './globals';
import { markDataAsProcessed, setOfflineModeDbConfig } from './queue/offlineDb';
import { isUploading, recheckWritebacks, retryProcess } from './queue/upload';
import { getConfigData } from './service/endpoints';
import { getOfflineModeTableData, offline } from './service/mode';

const firstLookAfter = 3000;
const quietNetwork = 500;
const retryPeriod = 1_800_000;

/** Looks at the queue when the network has settled. */
function NetworkUtils() {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopListening = network.listen(isConnected => {
      clearTimeout(timer);
      if (isConnected) timer = setTimeout(recheckWritebacks, quietNetwork);
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, []);
  return null;
}

function RetryJob({ authTokenState }: { authTokenState: string }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another token may succeed where the last one failed.
  useEffect(() => {
    retryProcess();
    const timer = setInterval(retryProcess, retryPeriod);
    return () => clearInterval(timer);
  }, [authTokenState]);
  return null;
}

/** Until the service has told its mode, records are queued. */
async function asyncOfflineOperation() {
  await markDataAsProcessed();
  await setOfflineModeDbConfig(getGlobal('sector'), getGlobal('market'), offline);
}

async function syncProcess(reset: Promise<void> | undefined) {
  const [sector, market] = [getGlobal('sector'), getGlobal('market')];
  const isConnected = await network.isConnected().catch(() => false);
  if (!isConnected || !getGlobal('xapiKey') || !getGlobal('env') || isUploading() || !getConfigData().hasUser) return;
  const mode = sector && market ? await getOfflineModeTableData(sector, market) : offline;
  await reset;
  await setOfflineModeDbConfig(sector, market, mode);
  await recheckWritebacks();
}

interface InitClientSDKContextProps {
  authToken: string;
  xapikey: string;
  market: string;
  env: string;
  sector: string;
  appName?: string;
}

/** Keeps the queue of reports moving for as long as it is mounted. It draws nothing. */
export function InitClientSDKContext({ authToken, xapikey, market, env, sector, appName }: InitClientSDKContextProps) {
  const reset = useRef<Promise<void>>(undefined);

  // Before the children's effects, whose first pass needs the key.
  useLayoutEffect(() => {
    setGlobal({ authToken, xapiKey: xapikey, market, env, sector, appName });
  }, [authToken, xapikey, market, env, sector, appName]);
  useLayoutEffect(() => {
    reset.current = asyncOfflineOperation();
    const timer = setTimeout(recheckWritebacks, firstLookAfter);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (authToken) syncProcess(reset.current);
  }, [authToken]);

  return (
    <>
      <NetworkUtils />
      <RetryJob authTokenState={authToken} />
    </>
  );
}
