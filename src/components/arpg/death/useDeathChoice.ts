import { useEffect, useEffectEvent, useState } from "react";
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS } from "@/lib/arpg";
import type { DeathChoice } from "./ARPGChangeDeathResultCard";

type Params = Pick<ARPGLogActions, "onRespawn" | "onReturnByDeath"> & {
  turnId: string;
  /** Time of death. */
  deadTime: string;
  isOpen: boolean;
};

/** Counts down to the automatic return. Allows a second choice only after the first was rejected. */
export function useDeathChoice({ turnId, deadTime, isOpen, onRespawn, onReturnByDeath }: Params) {
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [choice, setChoice] = useState<DeathChoice>();

  async function choose(next: DeathChoice) {
    setChoice(next);
    const isAccepted = await (next === "respawn" ? onRespawn(turnId) : onReturnByDeath(turnId));
    if (!isAccepted) setChoice(undefined);
  }
  const returnAutomatically = useEffectEvent(() => {
    if (!choice) void choose("return");
  });

  useEffect(() => {
    if (!isOpen) return;
    let hadTimeLeft = false;
    function count() {
      const elapsed = Math.floor((Date.now() - Date.parse(deadTime)) / 1000);
      const left = ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS - elapsed;
      setSecondsLeft(Math.max(0, left));
      // The timer may skip zero while the phone sleeps. Deaths that expired earlier are handled when the game is entered.
      if (left >= 0) hadTimeLeft = true;
      if (left > 0) return;
      clearInterval(ticking);
      if (hadTimeLeft) returnAutomatically();
    }
    const ticking = setInterval(count, 1000);
    count();
    return () => clearInterval(ticking);
  }, [deadTime, isOpen]);

  return { secondsLeft, choice, choose, isOffered: isOpen && secondsLeft > 0 };
}
