import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './types';

// The player fetches this from the internet otherwise.
setWasmUrl(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'));

export function Animation({ source, loop = false, autoPlay = true, style, onEnd, testID }: AnimationProps) {
  const [player, setPlayer] = useState<DotLottie | null>(null);
  // The player starts anew with each new record.
  const data = useMemo(() => ({ ...source }), [source]);

  useEffect(() => {
    if (!player || !onEnd) return;
    player.addEventListener('complete', onEnd);
    return () => player.removeEventListener('complete', onEnd);
  }, [player, onEnd]);

  return (
    <View style={style} testID={testID}>
      <DotLottieReact data={data} loop={loop} autoplay={autoPlay} dotLottieRefCallback={setPlayer} />
    </View>
  );
}
