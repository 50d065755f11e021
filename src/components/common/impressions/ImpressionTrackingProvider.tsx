/*
 * Creates one element tracker per mounted provider and hands it down by context. The tracker reads
 * its options through a getter, so changed props reach it without a new tracker, which would lose
 * the registered elements.
 */
import { createContext, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { createContextHook } from "@/lib/createContextHook";
import { createElementTracker, type TrackerOptions } from "./createElementTracker";

const ImpressionTrackingContext = createContext<ReturnType<typeof createElementTracker> | null>(null);

export const useImpressionTrackingContext = createContextHook(
  ImpressionTrackingContext,
  "ImpressionTrackingView components must be used within ImpressionTrackingProvider",
);

type Props = TrackerOptions & { children?: ReactNode };

/**
 * Wraps a scroll container, which passes its scroll, layout and content-size events to
 * `useImpressionTrackingContext`.
 */
export function ImpressionTrackingProvider({ children, scrollRef, horizontal, rootMargin }: Props) {
  const options = useRef<TrackerOptions>({ scrollRef, horizontal, rootMargin });
  useLayoutEffect(() => {
    // Layout effects run before the passive effects in which views register, so a first
    // measurement already finds the current scrollRef.
    options.current = { scrollRef, horizontal, rootMargin };
  });
  const [tracker] = useState(() => createElementTracker(() => options.current));
  // The release function itself is the cleanup; it stops pending timers on unmount.
  useEffect(() => tracker.release, [tracker]);
  return <ImpressionTrackingContext value={tracker}>{children}</ImpressionTrackingContext>;
}
