/*
 * Plays the Lottie animation at a URL once in the browser, with a player that is loaded on demand.
 */
import { useEffect, useRef } from "react";
import type { AnimationProps } from "./animationProps";

export function Animation({ uri, width, height }: AnimationProps) {
  const stage = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let stop = () => {};
    let isGone = false;
    // Few pages have an animation: the player comes with the first.
    void import("lottie-web/build/player/lottie_light")
      .then(({ default: player }) => {
        // After an unmount or a changed `uri`, nothing would destroy a player started here.
        if (isGone || !stage.current) return;
        const animation = player.loadAnimation({ container: stage.current, path: uri, loop: false });
        stop = () => animation.destroy();
      })
      .catch(() => {});
    return () => {
      isGone = true;
      stop();
    };
  }, [uri]);
  // Keeps its size even if the player can't be loaded, so the layout doesn't move.
  return <div ref={stage} style={{ width, height }} />;
}
