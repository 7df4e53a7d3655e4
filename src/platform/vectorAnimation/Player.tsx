import { DotLottieReact, setWasmUrl, type DotLottie } from '@lottiefiles/dotlottie-react';
import { Asset } from 'expo-asset';
import { useEffect, useImperativeHandle, useState } from 'react';

import type { VectorAnimationProps } from './types';

// Left alone, the player fetches its engine from an outside address.
setWasmUrl(Asset.fromModule(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm')).uri);

const fits = { cover: 'cover', contain: 'contain', center: 'none' } as const;
const CENTRE: [number, number] = [0.5, 0.5];

/** Apart from the component, because the player is larger than the rest of the app. */
export default function Player({
  source,
  ref,
  autoPlay = true,
  loop = true,
  resizeMode = 'contain',
  onAnimationFinish,
}: VectorAnimationProps) {
  const [player, setPlayer] = useState<DotLottie | null>(null);
  useImperativeHandle(ref, () => ({
    play: () => {
      player?.setFrame(0);
      player?.play();
    },
  }));
  useEffect(() => {
    if (!player || !onAnimationFinish) return;
    player.addEventListener('complete', onAnimationFinish);
    return () => player.removeEventListener('complete', onAnimationFinish);
  }, [player, onAnimationFinish]);
  const fit = fits[resizeMode];
  useEffect(() => {
    if (!player) return;
    // While it fetches its engine, the player forgets a change.
    const applyFit = () => player.setLayout({ fit, align: CENTRE });
    applyFit();
    player.addEventListener('ready', applyFit);
    return () => player.removeEventListener('ready', applyFit);
  }, [player, fit]);

  return (
    <DotLottieReact
      dotLottieRefCallback={setPlayer}
      data={JSON.stringify(source)}
      autoplay={autoPlay}
      loop={loop}
      layout={{ fit, align: CENTRE }}
    />
  );
}
