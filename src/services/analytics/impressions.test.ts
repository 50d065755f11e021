/*
 * Tests the three impression hooks under fake timers, so that time in view and animation frames
 * advance only when a test says so. Layout, scroll and visibility events are built by hand with
 * just the fields the hooks read.
 */
import { act, renderHook } from "@testing-library/react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useImpressionTracker, useSectionImpressionTracking, useViewImpressionTracking } from "./impressions";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("only the newest impression of each item is remembered", () => {
  const { result } = renderHook(() => useImpressionTracker(2));
  const { addImpression, getImpId } = result.current;
  addImpression("a", "1");
  addImpression("b", "2");
  addImpression("a", "3");
  // The capacity is 2: re-adding a moved it ahead of b, so c pushes b out.
  addImpression("c", "4");
  expect(["a", "b", "c"].map(getImpId)).toEqual(["3", undefined, "4"]);
});

test("a view's impression is reported once after its time in view", () => {
  const onImpression = jest.fn();
  const { result } = renderHook(() => useViewImpressionTracking({ numOfReturnedImpressionId: 2 }));
  const { startTracking, stopTracking, impIdsRef } = result.current;
  startTracking(onImpression);
  jest.advanceTimersByTime(900);
  stopTracking();
  startTracking(onImpression);
  jest.advanceTimersByTime(900);
  // Two stretches of 900 ms do not add up to the 1000 needed, because stopTracking discards the
  // time.
  expect(onImpression).not.toHaveBeenCalled();
  // The timer from the second start is still running, so this call changes nothing.
  startTracking(onImpression);
  jest.advanceTimersByTime(5000);
  // Already reported and not stopped since, so no second impression follows.
  startTracking(onImpression);
  jest.advanceTimersByTime(5000);
  expect(onImpression).toHaveBeenCalledTimes(1);
  expect(new Set(impIdsRef.current).size).toBe(2);
});

test("a section's impression is reported when 70 % are in view, and again after the app was in the background", () => {
  const seen: string[] = [];
  const { result } = renderHook(() => useSectionImpressionTracking());
  const scrollTo = (y: number) =>
    act(() =>
      result.current.onScroll({
        nativeEvent: { contentOffset: { x: 0, y } },
      } as NativeSyntheticEvent<NativeScrollEvent>),
    );
  act(() => {
    result.current.registerSection({ sectionId: "a", onImpression: (impId) => seen.push(impId) });
    result.current.onViewportLayout({ nativeEvent: { layout: { height: 200 } } } as LayoutChangeEvent);
    // The section spans 131 to 231 and the viewport ends at 200, so 69 of 100 are in view.
    // Scrolling by 1 makes it 70, which meets the threshold.
    result.current.handleSectionLayout("a", 131, 100);
    // Without height there is no visible share to compute, and it counts as 0.
    result.current.handleSectionLayout("flat", 0, 0);
  });
  expect(result.current.isVisible("a")).toBe(false);
  scrollTo(1);
  expect(result.current.isVisible("a")).toBe(true);
  expect(result.current.isVisible("flat")).toBe(false);
  // Still in view, so it is not reported again. It has to leave first, as it does at 500.
  scrollTo(20);
  expect(seen).toHaveLength(1);
  scrollTo(500);
  scrollTo(20);
  expect(seen).toHaveLength(2);

  const setVisibility = (state: string) => {
    Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
    // The hook's AppState listener is driven here through the document's visibility.
    act(() => void document.dispatchEvent(new Event("visibilitychange")));
  };
  setVisibility("hidden");
  setVisibility("visible");
  // The recalculation waits for an animation frame, which the fake clock has to reach.
  act(() => void jest.advanceTimersByTime(50));
  expect(new Set(seen).size).toBe(3);
  expect(result.current.isVisible("a")).toBe(true);
});
