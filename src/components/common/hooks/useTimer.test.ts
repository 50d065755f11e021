import { act, renderHook } from "@testing-library/react";
import { formatTimeAsCountdown, formatTimeInSeconds, getRemainingSeconds } from "@/lib/dates";
import { useTimer } from "./useTimer";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test("reports its progress and expires once", () => {
  const onExpire = jest.fn();
  const { result } = renderHook(() => useTimer({ duration: 500, onExpire }));
  expect(result.current).toMatchObject({ formattedTime: "05:00", progress: 0, isActive: true });
  pass(2500);
  expect(result.current.progress).toBeCloseTo(0.5);
  pass(10_000);
  expect(result.current).toMatchObject({ formattedTime: "00:00", progress: 1, isActive: false });
  expect(onExpire).toHaveBeenCalledTimes(1);
});

test("paused time doesn't count", () => {
  const { result } = renderHook(() => useTimer({ duration: 10, timeUnit: "second" }));
  pass(2000);
  act(() => result.current.pause());
  pass(5000);
  act(() => result.current.pause());
  act(() => result.current.resume());
  pass(1000);
  expect(result.current.timeLeft).toBe(7);
});

test("stop doesn't call `onExpire`; start restarts the timer", () => {
  const onExpire = jest.fn();
  const { result } = renderHook(() => useTimer({ duration: 3, timeUnit: "second", onExpire }));
  act(() => result.current.stop());
  pass(5000);
  expect(result.current.timeLeft).toBe(0);
  expect(onExpire).not.toHaveBeenCalled();
  act(() => result.current.start());
  pass(3010);
  expect(onExpire).toHaveBeenCalledTimes(1);
});

test("a duration of 0 expires at once", () => {
  const onExpire = jest.fn();
  const { result } = renderHook(() => useTimer({ duration: 0, onExpire }));
  pass(0);
  expect(result.current.isActive).toBe(false);
  expect(onExpire).toHaveBeenCalledTimes(1);
});

test("formats", () => {
  expect(formatTimeInSeconds(65)).toBe("01:05");
  expect(formatTimeInSeconds(-3)).toBe("00:00");
  expect(formatTimeAsCountdown(3661)).toBe("01 : 01 : 01");
  expect(getRemainingSeconds(Date.now() + 1900)).toBe(1);
  expect(getRemainingSeconds("no date")).toBe(0);
});
