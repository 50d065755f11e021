/*
 * Plays a Lottie animation in the browser. Becoming visible triggers the effect that loads the
 * player and starts it in the container. Completion and failures both lead to `onEnd`, so a caller
 * can wait for it.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { AnimationProps } from "./Animation";
import { whenInViewport } from "./viewport";

/** Starts when it scrolls into view. */
export function Animation({ source, width, height, loop = false, onEnd }: AnimationProps) {
  const container = useRef<HTMLDivElement>(null);
  // Calls the latest `onEnd` without being a dependency, so a new function on each render doesn't
  // restart the animation.
  const reportEnd = useEffectEvent(() => onEnd?.());
  // Without `whenInViewport` the animation counts as visible from the start.
  const [isVisible, setIsVisible] = useState(!whenInViewport);
  useEffect(
    () => (container.current ? whenInViewport?.(container.current, () => setIsVisible(true)) : undefined),
    [],
  );
  useEffect(() => {
    if (!isVisible) return;
    let stop = () => {};
    let isUnmounted = false;
    // Loaded on demand, because few screens have an animation.
    void import("lottie-web/build/player/lottie_light")
      .then(({ default: player }) => {
        // The import may finish after the cleanup. A player started then would never be destroyed,
        // because the cleanup has already called the empty `stop`.
        if (isUnmounted || !container.current) return;
        // The player modifies the data.
        const file =
          typeof source === "string" ? { path: source } : { animationData: structuredClone(source) };
        const animation = player.loadAnimation({ container: container.current, loop, ...file });
        animation.addEventListener("complete", () => reportEnd());
        animation.addEventListener("data_failed", () => reportEnd());
        stop = () => animation.destroy();
      })
      .catch(() => reportEnd());
    return () => {
      isUnmounted = true;
      stop();
    };
  }, [source, loop, isVisible]);
  return <div ref={container} style={{ width, height }} />;
}
