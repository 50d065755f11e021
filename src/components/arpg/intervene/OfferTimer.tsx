import { useEffect, useEffectEvent } from "react";
import { useTimer } from "@/components/common/hooks/useTimer";
import { ARPGTimer } from "./ARPGTimer";

const CENTISECONDS = 500;

/** Five seconds. They tick a hundred times each, so nothing but this badge draws along. */
export function OfferTimer({ isPaused, onExpire }: { isPaused: boolean; onExpire: () => void }) {
  const { progress, formattedTime, pause } = useTimer({ duration: CENTISECONDS, onExpire });
  const hold = useEffectEvent(pause);
  useEffect(() => {
    if (isPaused) hold();
  }, [isPaused]);
  return <ARPGTimer progress={1 - progress} formattedTime={formattedTime} />;
}
