/*
 * Provides three hooks around impressions: a bounded memory of the latest impression id for each
 * item, a timer that reports a view after enough time on screen, and a tracker that works out
 * which sections of a scroll view are visible. All keep their working state in refs or closures,
 * so that their functions stay stable and scrolling renders only when the set of visible sections
 * changes. The section tracker needs both the viewport height and the section layouts, which may
 * arrive in either order.
 */
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import {
  AppState,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from "react-native";
import { uuid } from "@/lib/uuid";

type Impression = { _id: string; impId: string };

/** Remembers each item's last impression, so that click events can refer to it. */
export function useImpressionTracker(capacity = 100) {
  const entries = useRef<Impression[]>([]);
  // Memoised, because callers use the functions as effect dependencies.
  return useMemo(
    () => ({
      addImpression(_id: string, impId: string) {
        const others = entries.current.filter((entry) => entry._id !== _id);
        // Newest first, so the cut removes the items whose impressions are oldest.
        entries.current = [{ _id, impId }, ...others].slice(0, capacity);
      },
      getImpId: (_id: string) => entries.current.find((entry) => entry._id === _id)?.impId,
      clearImpressions() {
        entries.current = [];
      },
    }),
    [capacity],
  );
}

type ViewOptions = {
  /** How many ids `onImpression` receives. */
  numOfReturnedImpressionId?: number;
  /** Milliseconds in view before the impression counts. */
  viewTime?: number;
};

/** Reports one impression after `viewTime`, and the next one only after `stopTracking`. */
export function useViewImpressionTracking({
  numOfReturnedImpressionId = 1,
  viewTime = 1000,
}: ViewOptions = {}) {
  const impIdsRef = useRef<string[]>([]);
  // Also holds the id of a timer that has fired, which marks the impression as reported until
  // stopTracking clears it.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The operations are created once, so they read the current options through this ref.
  const options = useRef({ numOfReturnedImpressionId, viewTime });
  useLayoutEffect(() => {
    options.current = { numOfReturnedImpressionId, viewTime };
  });
  // Prevents a report after unmounting.
  useEffect(() => () => clearTimeout(timer.current), []);

  const [operations] = useState(() => {
    const stopTracking = () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    };
    return {
      /** Has no effect while tracking, or after the impression was reported. */
      startTracking(onImpression?: (impIds: string[]) => void) {
        // While a timer is set, later calls are ignored along with their callbacks. The view time
        // is read now, the number of ids only when the timer fires.
        timer.current ??= setTimeout(() => {
          impIdsRef.current = Array.from({ length: options.current.numOfReturnedImpressionId }, uuid);
          onImpression?.(impIdsRef.current);
        }, options.current.viewTime);
      },
      stopTracking,
      // Unlike stopTracking, this also forgets the reported ids.
      reset() {
        stopTracking();
        impIdsRef.current = [];
      },
    };
  });
  return { ...operations, impIdsRef };
}

type Section = { sectionId: string; onImpression?: (impId: string) => void };
type SectionOptions = { visibilityThreshold?: number };

/** Tracks the visible sections of a vertical scroll view and reports an impression when one becomes visible. */
export function useSectionImpressionTracking({ visibilityThreshold = 0.7 }: SectionOptions = {}) {
  const [visible, setVisible] = useState<ReadonlySet<string>>(new Set());
  const threshold = useRef(visibilityThreshold);
  useLayoutEffect(() => {
    threshold.current = visibilityThreshold;
  });
  // Created once for the life of the component. A changed threshold applies from the next
  // calculation and does not trigger one.
  const [tracker] = useState(() => createSectionTracker(() => threshold.current, setVisible));

  useEffect(() => {
    let wasInBackground = false;
    let frame = 0;
    const subscription = AppState.addEventListener("change", (status) => {
      if (status === "background" || status === "inactive") wasInBackground = true;
      // Becoming active only counts after a time in the background, and only once for each such
      // time.
      if (status !== "active" || !wasInBackground) return;
      wasInBackground = false;
      tracker.reset();
      // Until this frame the visible set is empty, so sections still in view then count as newly
      // visible and are reported with new ids.
      frame = requestAnimationFrame(tracker.recalculateVisibility);
    });
    return () => {
      subscription.remove();
      cancelAnimationFrame(frame);
    };
  }, [tracker]);

  // Kept from callers, as only the background handling uses it.
  const { reset: _reset, ...operations } = tracker;
  return { ...operations, isVisible: (sectionId: string) => visible.has(sectionId) };
}

/**
 * Holds the positions outside React, so each event is compared with the latest values at once.
 * onChange passes the result on to the component state.
 */
function createSectionTracker(getThreshold: () => number, onChange: (visible: ReadonlySet<string>) => void) {
  const layouts = new Map<string, { y: number; height: number }>();
  const sections = new Map<string, Section>();
  let visible: ReadonlySet<string> = new Set();
  let offset = 0;
  let viewportHeight = 0;

  // Both y and offset must be measured from the top of the scroll content. The share refers to the
  // section's own height: one of 400 in a viewport of 200 reaches at most 0.5.
  const isInView = ({ y, height }: { y: number; height: number }) => {
    const overlap = Math.min(y + height, offset + viewportHeight) - Math.max(y, offset);
    return (height > 0 ? Math.max(0, overlap) / height : 0) >= getThreshold();
  };
  function recalculateVisibility() {
    const next = new Set<string>();
    // As long as the viewport height is 0, nothing counts as visible.
    if (viewportHeight) for (const [id, layout] of layouts) if (isInView(layout)) next.add(id);
    const before = visible;
    // Equal size and all members known means the same set, so there is no render and no report.
    if (next.size === before.size && [...next].every((id) => before.has(id))) return;
    // Updated before the callbacks, so that a calculation started by one of them does not report
    // the same sections again.
    visible = next;
    onChange(next);
    // A section registered only after it became visible is not reported until it has left and
    // returned.
    for (const id of next) if (!before.has(id)) sections.get(id)?.onImpression?.(uuid());
  }
  return {
    recalculateVisibility,
    registerSection(section: Section) {
      // Registering the same id again replaces the callback.
      sections.set(section.sectionId, section);
    },
    handleSectionLayout(sectionId: string, y: number, height: number) {
      layouts.set(sectionId, { y, height });
      if (viewportHeight > 0) recalculateVisibility();
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset = nativeEvent.contentOffset.y;
      // Keeps the known height if the scroll event brings none or 0.
      viewportHeight = nativeEvent.layoutMeasurement?.height || viewportHeight;
      recalculateVisibility();
    },
    onViewportLayout({ nativeEvent }: LayoutChangeEvent) {
      viewportHeight = nativeEvent.layout.height;
      recalculateVisibility();
    },
    /** The sections in view are reported again by the next calculation. */
    reset() {
      visible = new Set();
      onChange(visible);
    },
  };
}
