import { type DotLottieWorker, DotLottieWorkerReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { useEffect, useMemo, useState } from 'react';

import type { AnimationProps } from './types';

// The player fetches this from the internet otherwise. Its worker knows nothing of the page's address.
setWasmUrl(new URL(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'), window.location.href).href);

/** It works beside the page, which stays free for the user. */
export function BrowserPlayer({ source, loop, autoPlay, onEnd }: Omit<AnimationProps, 'style' | 'testID'>) {
  const [player, setPlayer] = useState<DotLottieWorker | null>(null);
  // The player starts anew with each new record.
  const data = useMemo(() => ({ ...source }), [source]);

  useEffect(() => {
    if (!player || !onEnd) return;
    player.addEventListener('complete', onEnd);
    return () => player.removeEventListener('complete', onEnd);
  }, [player, onEnd]);

  return <DotLottieWorkerReact data={data} loop={loop} autoplay={autoPlay} dotLottieRefCallback={setPlayer} />;
}
