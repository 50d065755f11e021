import { useEffect, useEffectEvent, useRef, useState } from "react";
import { formatTimeInCentiseconds, formatTimeInSeconds } from "@/lib/dates";

type TimerOptions = {
  duration: number;
  timeUnit?: "second" | "centisecond";
  onExpire?: () => void;
  autoStart?: boolean;
};

const UNIT_MS = { second: 1000, centisecond: 10 };

/** Renders its component on every tick. */
export function useTimer({ duration, timeUnit = "centisecond", onExpire, autoStart = true }: TimerOptions) {
  const unit = UNIT_MS[timeUnit];
  const [timeLeft, setTimeLeft] = useState(duration);
  const [isActive, setIsActive] = useState(autoStart);
  const startedAt = useRef<number | null>(null);
  const elapsedAtPause = useRef<number | null>(null);
  const expire = useEffectEvent(() => onExpire?.());
  const hasTimeLeft = useEffectEvent(() => timeLeft > 0);

  useEffect(() => {
    if (!isActive) return;
    const finish = () => {
      setIsActive(false);
      setTimeLeft(0);
      setTimeout(() => expire(), 0);
    };
    if (!hasTimeLeft()) {
      finish();
      return;
    }
    startedAt.current ??= Date.now();
    const ticking = setInterval(() => {
      const left = duration * unit - (Date.now() - (startedAt.current ?? Date.now()));
      if (left > 0) {
        setTimeLeft(Math.ceil(left / unit));
        return;
      }
      clearInterval(ticking);
      finish();
    }, unit);
    return () => clearInterval(ticking);
  }, [isActive, duration, unit]);

  const forget = () => {
    startedAt.current = null;
    elapsedAtPause.current = null;
  };

  return {
    timeLeft,
    isActive,
    formattedTime: timeUnit === "second" ? formatTimeInSeconds(timeLeft) : formatTimeInCentiseconds(timeLeft),
    progress: duration > 0 ? Math.min(1, Math.max(0, (duration - timeLeft) / duration)) : 1,
    start() {
      startedAt.current = Date.now();
      elapsedAtPause.current = null;
      setTimeLeft(duration);
      setIsActive(true);
    },
    pause() {
      if (!isActive) return;
      if (startedAt.current !== null) elapsedAtPause.current = Date.now() - startedAt.current;
      setIsActive(false);
    },
    resume() {
      if (isActive) return;
      if (elapsedAtPause.current !== null) startedAt.current = Date.now() - elapsedAtPause.current;
      setIsActive(true);
    },
    stop() {
      forget();
      setIsActive(false);
      setTimeLeft(0);
    },
    reset() {
      forget();
      setIsActive(false);
      setTimeLeft(duration);
    },
  };
}
