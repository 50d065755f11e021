/*
 * Checks both trackers with fake timers: the dwell tracker for list items, and the element tracker
 * for geometry at the edges of a 100 by 100 viewport.
 */
import type { LayoutChangeEvent, View } from "react-native";
import { createElementTracker } from "./createElementTracker";
import { createDwellTracker } from "./useItemImpressions";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("an item is reported once after a second in view, and again when it returns", () => {
  const seen: string[] = [];
  const tracker = createDwellTracker<null>(({ key }) => seen.push(key));
  const change = (key: string, isViewable: boolean) =>
    tracker.handleChanges([{ key, item: null, index: 0, isViewable }]);
  change("a", true);
  tracker.setActive(true);
  jest.advanceTimersByTime(900);
  // Leaving at 900 ms discards the time so far. The next 900 ms start from zero, so 1800 ms in
  // total still report nothing.
  change("a", false);
  change("a", true);
  jest.advanceTimersByTime(900);
  expect(seen).toEqual([]);
  jest.advanceTimersByTime(5000);
  expect(seen).toEqual(["a"]);

  // "a" stays in view during the pause and "b" arrives in it. Reactivating starts both timers in
  // the order of entry, hence "a" before "b".
  tracker.setActive(false);
  change("b", true);
  jest.advanceTimersByTime(5000);
  tracker.setActive(true);
  jest.advanceTimersByTime(1000);
  expect(seen).toEqual(["a", "a", "b"]);
});

const box = (x: number, y: number, width: number, height: number) => ({ left: x, top: y, width, height });
/**
 * Imitates a DOM element with a fixed rectangle and no border or scroll offset.
 */
const draw = (rect: object) =>
  ({
    isConnected: true,
    clientLeft: 0,
    clientTop: 0,
    scrollLeft: 0,
    scrollTop: 0,
    getBoundingClientRect: () => rect,
  }) as unknown as View;

test.each([
  ["touching the lower edge", box(0, 100, 10, 10), {}, true],
  ["below the lower edge", box(0, 101, 10, 10), {}, false],
  ["within the margin below", box(0, 120, 10, 10), { rootMargin: { bottom: 20 } }, true],
  ["out of a narrowed part", box(0, 0, 10, 10), { rootMargin: { top: -11 } }, false],
  ["without a height", box(0, 10, 10, 0), {}, false],
  ["beside a horizontal list's view", box(101, 0, 10, 10), { horizontal: true }, false],
])("element %s, visible: %#", (_place, rect, options, expected) => {
  const onChange = jest.fn();
  const scrollRef = { current: draw(box(0, 0, 100, 100)) as object };
  const tracker = createElementTracker(() => ({ scrollRef, ...options }));
  const layout = { x: 0, y: 0, width: 0, height: 0 };
  tracker.registerElement({ id: "a", inView: false, layout, node: draw(rect), onChange });
  jest.advanceTimersByTime(1000);
  // The content and viewport sizes are still zero, so the checks end early.
  expect(onChange).not.toHaveBeenCalled();

  tracker.handleContentSizeChange(500, 500);
  tracker.handleLayout({ nativeEvent: { layout: { width: 100, height: 100 } } } as LayoutChangeEvent);
  // Enough for the check at 100 ms but not for the measurement at 300 ms, so the position comes
  // from registration.
  jest.advanceTimersByTime(100);
  expect(onChange.mock.calls).toEqual(expected ? [[true]] : []);
});
