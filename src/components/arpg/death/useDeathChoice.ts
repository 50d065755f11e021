import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { serverClock } from "@/features/arpg/play/serverClock";
import { ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS } from "@/lib/arpg/constants";
import type { DeathChoice } from "./ARPGChangeDeathResultCard";

type Params = Pick<ARPGLogActions, "onRespawn" | "onReturnByDeath"> & {
  turnId: string;
  /** The moment of death. */
  deadTime: string;
  isOpen: boolean;
};

const RETRY_MS = 5000;

/**
 * Counts down to the return that comes by itself, and lets one choice through: the next only when the server refused
 * that one.
 */
export function useDeathChoice({ turnId, deadTime, isOpen, onRespawn, onReturnByDeath }: Params) {
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [choice, setChoice] = useState<DeathChoice>();
  // The server holds that there is time left.
  const [isEarly, setIsEarly] = useState(false);
  const isTaken = useRef(false);

  async function choose(next: DeathChoice, isAutomatic = false) {
    if (isTaken.current) return;
    isTaken.current = true;
    setChoice(next);
    const isAccepted = await (next === "respawn"
      ? onRespawn(turnId)
      : onReturnByDeath(turnId, isAutomatic)
    ).catch(() => false);
    if (isAccepted) return;
    isTaken.current = false;
    setChoice(undefined);
    if (isAutomatic) setIsEarly(true);
  }
  const returnUnasked = useEffectEvent(() => void choose("return", true));

  useEffect(() => {
    if (!isOpen) return;
    let wasAlive = false;
    let nextTry = 0;
    function count() {
      const elapsed = Math.floor((serverClock.now() - Date.parse(deadTime)) / 1000);
      const left = ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS - elapsed;
      setSecondsLeft(Math.max(0, left));
      // A sleeping phone skips the zero. What was over before is settled when the game is entered.
      if (left >= 0) wasAlive = true;
      if (left > 0 || !wasAlive || Date.now() < nextTry) return;
      nextTry = Date.now() + RETRY_MS;
      returnUnasked();
    }
    count();
    const ticking = setInterval(count, 1000);
    return () => clearInterval(ticking);
  }, [deadTime, isOpen]);

  return { secondsLeft, choice, choose, isOffered: isOpen && (secondsLeft > 0 || isEarly) };
}
