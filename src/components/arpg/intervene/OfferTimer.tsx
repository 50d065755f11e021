import { useEffect, useEffectEvent } from "react";
import { useTimer } from "@/components/common/hooks/useTimer";
import { ARPGTimer } from "./ARPGTimer";

const CENTISECONDS = 500;

/** Countdown of five seconds. It renders 100 times a second, so it is a component of its own. */
export function OfferTimer({ isPaused, onExpire }: { isPaused: boolean; onExpire: () => void }) {
  const { progress, formattedTime, pause } = useTimer({ duration: CENTISECONDS, onExpire });
  const hold = useEffectEvent(pause);
  useEffect(() => {
    if (isPaused) hold();
  }, [isPaused]);
  return <ARPGTimer progress={1 - progress} formattedTime={formattedTime} />;
}
