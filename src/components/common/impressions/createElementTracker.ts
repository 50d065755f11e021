/*
 * Decides which registered elements overlap the visible part of a scroll container and tells each
 * one when that changes. Scroll and layout events store the offset, content size and viewport,
 * then request a check; layout changes also request new measurements. Both kinds of work are
 * batched by timers, so a burst of events costs one pass. Elements start without a size and take
 * part once a measurement has arrived.
 */
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, View } from "react-native";
import { type ContentBox, measureInScroller, type Scroller } from "@/platform/measureInScroller";

/** Runs once, `milliseconds` after the first of several calls. */
function createBatchedCall(run: () => void, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    request() {
      timer ??= setTimeout(() => {
        // Cleared before run, so that a request made during run can schedule the next one.
        timer = undefined;
        run();
      }, milliseconds);
    },
    cancel() {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}

export type TrackedElement = {
  id: string;
  inView: boolean;
  /** Position within the scroll content. */
  layout: ContentBox;
  node: View | null;
  onChange: (inView: boolean) => void;
};

export type TrackerOptions = {
  scrollRef: { current: Scroller | null };
  horizontal?: boolean;
  /** Extends the visible area. */
  rootMargin?: { top?: number; right?: number; bottom?: number; left?: number };
};

const CHECK_MS = 100;
const MEASURE_MS = 300;

/** Tracks which elements of a scroll container are visible. */
export function createElementTracker(getOptions: () => TrackerOptions) {
  const elements = new Map<string, TrackedElement>();
  let offset = { x: 0, y: 0 };
  let content = { width: 0, height: 0 };
  let viewport = { width: 0, height: 0 };
  const getScroller = () => getOptions().scrollRef.current;

  const check = createBatchedCall(() => {
    // Until the container and its content both have a size, nothing is reported, not even as out
    // of view.
    if (!getScroller() || ![content, viewport].every(({ width, height }) => width > 0 && height > 0)) return;
    const { horizontal, rootMargin = {} } = getOptions();
    const [start, length, before = 0, after = 0] = horizontal
      ? [offset.x, viewport.width, rootMargin.left, rootMargin.right]
      : [offset.y, viewport.height, rootMargin.top, rootMargin.bottom];
    for (const element of elements.values()) {
      const { x, y, width, height } = element.layout;
      // A zero size means not measured yet or collapsed. The element keeps its last inView value.
      if (!width || !height) continue;
      const [from, to] = horizontal ? [x, x + width] : [y, y + height];
      // Touching edges count. With offset 0 and a viewport of 100, an element at 100 is in view
      // and one at 101 is not; a bottom margin of 20 moves the limit to 120. A top margin of -11
      // excludes an element from 0 to 10, since 11 > 10.
      const inView = start + length + after >= from && start - before <= to;
      if (inView === element.inView) continue;
      element.inView = inView;
      element.onChange(inView);
    }
  }, CHECK_MS);

  function measure({ id, node }: TrackedElement) {
    const scroller = getScroller();
    if (!scroller || !node) return;
    measureInScroller(node, scroller, (layout) => {
      // Looked up again by id, because the element may have been unregistered before the
      // measurement arrives.
      const element = elements.get(id);
      if (!element) return;
      element.layout = layout;
      check.request();
    });
  }
  const measureAll = createBatchedCall(() => elements.forEach(measure), MEASURE_MS);

  const remeasure = () => {
    measureAll.request();
    check.request();
  };
  const isSame = (a: typeof content, b: typeof content) => a.width === b.width && a.height === b.height;

  return {
    handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (!getScroller()) return;
      offset = nativeEvent.contentOffset;
      content = nativeEvent.contentSize;
      viewport = nativeEvent.layoutMeasurement;
      check.request();
    },
    handleLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // An unchanged size needs no new measurements.
      if (isSame(layout, viewport)) return;
      viewport = { width: layout.width, height: layout.height };
      remeasure();
    },
    handleContentSizeChange(width: number, height: number) {
      if (isSame({ width, height }, content)) return;
      content = { width, height };
      if (width > 0 && height > 0) remeasure();
    },
    registerElement(element: TrackedElement) {
      elements.set(element.id, element);
      measure(element);
    },
    unregisterElement: (id: string) => {
      elements.delete(id);
    },
    /** A layout event has the position within the parent only, so the element is measured again. */
    updateElementLayout(id: string, _layout: ContentBox) {
      if (elements.has(id)) measureAll.request();
    },
    /** Reports an element again that is already in view. */
    restartElementTracking(id: string) {
      const element = elements.get(id);
      // A check reports changes only, so an element that stayed in view has to be called directly.
      // Others are measured, which leads to a check.
      if (element?.inView) element.onChange(true);
      else if (element) measure(element);
    },
    release() {
      // Elements stay registered, and a later request can start new timers.
      check.cancel();
      measureAll.cancel();
    },
  };
}
