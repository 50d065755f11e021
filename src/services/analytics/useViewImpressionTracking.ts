import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { uuid } from "@/lib/uuid";

type Options = {
  /** One for each event that an impression is logged with. */
  numOfReturnedImpressionId?: number;
  /** Milliseconds in view before it counts. */
  viewTime?: number;
};

/** Counts a view as seen after its time in view: once, until tracking is stopped. */
export function useViewImpressionTracking({ numOfReturnedImpressionId = 1, viewTime = 1000 }: Options = {}) {
  const impIdsRef = useRef<string[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const options = useRef({ numOfReturnedImpressionId, viewTime });
  useLayoutEffect(() => {
    options.current = { numOfReturnedImpressionId, viewTime };
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  const [operations] = useState(() => {
    const stopTracking = () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    };
    return {
      /** Does nothing while the view is being counted, or has been. */
      startTracking(onImpression?: (impIds: string[]) => void) {
        timer.current ??= setTimeout(() => {
          impIdsRef.current = Array.from({ length: options.current.numOfReturnedImpressionId }, uuid);
          onImpression?.(impIdsRef.current);
        }, options.current.viewTime);
      },
      stopTracking,
      reset() {
        stopTracking();
        impIdsRef.current = [];
      },
    };
  });
  return { ...operations, impIdsRef };
}
