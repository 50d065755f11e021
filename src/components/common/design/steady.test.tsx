/*
 * Checks that a button which has just become enabled ignores presses for a moment, unless it is
 * marked as being for typed input. Each row renders the component switched off, switches it on,
 * and counts the presses before and after a wait on fake timers.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { SteadyButton } from "./SteadyButton";
import { SteadyPressable } from "./SteadyPressable";

/**
 * `act` flushes the state updates that the timers set off before the next assertion.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

// The last number in a row is how many calls a press right after switching on should give.
test.each([
  ["a button", SteadyButton, { disabled: true }, 0],
  ["a button that was at work", SteadyButton, { loading: true }, 0],
  ["a button for what was just typed", SteadyButton, { disabled: true, isForTyped: true }, 1],
  ["a bare one", SteadyPressable, { disabled: true }, 0],
])("%s that comes on counts presses when it has stood for a moment", (_name, Each, off, early) => {
  const onPress = jest.fn();
  const shown = { label: "보내기", accessibilityLabel: "보내기", role: "button", onPress } as const;
  const press = () => fireEvent.click(screen.getByRole("button"));
  const { rerender } = render(<Each {...shown} {...off} />);
  // Lets a full second pass while switched off, so the later delay can't be one that began at
  // mount.
  wait(1000);
  press();
  expect(onPress).not.toHaveBeenCalled();

  // Every flag becomes false except `isForTyped`, which describes the button rather than its state
  // and so stays true.
  const on = Object.fromEntries(
    Object.entries(off).map(([name, value]) => [name, name === "isForTyped" && value]),
  );
  rerender(<Each {...shown} {...on} />);
  press();
  expect(onPress).toHaveBeenCalledTimes(early);
  wait(600);
  press();
  // The press after the wait adds one call in each row: 0 becomes 1, and the typed case goes from
  // 1 to 2.
  expect(onPress).toHaveBeenCalledTimes(early + 1);
});
