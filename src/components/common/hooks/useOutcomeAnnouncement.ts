import { useEffect, useRef } from "react";
import { announce, prepareAnnouncements } from "@/platform/announce";

/** Reads out how something ended that was being waited for. */
export function useOutcomeAnnouncement(isRunning: boolean, outcome: string | undefined) {
  const isAwaited = useRef(false);
  useEffect(() => {
    if (isRunning) {
      isAwaited.current = true;
      prepareAnnouncements();
    } else if (isAwaited.current && outcome) {
      isAwaited.current = false;
      announce(outcome);
    }
  }, [isRunning, outcome]);
}
