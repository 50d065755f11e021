import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { createElementTracker, type TrackerOptions } from "./tracking/createElementTracker";
import { ImpressionTrackingContext } from "./useImpressionTrackingContext";

type Props = TrackerOptions & { children?: ReactNode };

/**
 * Wraps one scroll container. Inside, the container's scroll, layout and content-size events go to the handlers of
 * `useImpressionTrackingContext`.
 */
export function ImpressionTrackingProvider({ children, scrollRef, horizontal, rootMargin }: Props) {
  const options = useRef<TrackerOptions>({ scrollRef, horizontal, rootMargin });
  useLayoutEffect(() => {
    options.current = { scrollRef, horizontal, rootMargin };
  });
  const [tracker] = useState(() => createElementTracker(() => options.current));
  useEffect(() => tracker.release, [tracker]);
  return <ImpressionTrackingContext value={tracker}>{children}</ImpressionTrackingContext>;
}
