/*
 * Checks how toast options resolve to a full configuration, how open toasts stack, and how a
 * mounted host opens and closes them over time. The first two tests call plain functions. The last
 * one drives the host through the shared ref under fake timers, so each step depends on the time
 * that the earlier steps have used up.
 */
import { TestRoot } from "@testing/TestRoot";
import { act, render, screen } from "@testing-library/react";
import type { ToastOptions } from "./records";
import { getToastRef, hideToast, showToast } from "./showToast";
import { getStackOffset, resolveToastConfig, ToastHost } from "./ToastHost";

test.each<[Partial<ToastOptions>, object]>([
  [{}, { type: "textOnly", timeout: 1800, titleAlign: "center", showCloseButton: false }],
  [
    { actionLabel: "되돌리기", timeout: 3500 },
    { type: "button", timeout: 3500, titleAlign: "left" },
  ],
  [{ actionLabel: "" }, { type: "textOnly" }],
  [{ type: "close" }, { timeout: null, showCloseButton: true, stackOffset: true }],
  [{ timeout: null }, { type: "textOnly", timeout: null }],
])("%j resolves to %j", (options, expected) => {
  // `toMatchObject` compares just the listed keys, so a row may name part of the result.
  expect(resolveToastConfig({ title: "글", ...options })).toMatchObject(expected);
});

test("newer toasts push older ones away from the same edge", () => {
  const create = (id: string, options: Partial<ToastOptions>) => {
    const all = { title: id, type: "close", ...options } as const;
    return { id, options: all, resolved: resolveToastConfig(all) };
  };
  const entries = [
    create("a", { offset: 4 }),
    create("b", {}),
    create("below", { position: "bottom" }),
    create("text", { type: "textOnly" }),
    create("c", {}),
  ];
  // "b" was measured at 56 and takes 68; "c" has no measured height and takes 60. "a" adds both to
  // its own offset of 4, while "text" is pushed but pushes nobody.
  const offsets = entries.map((entry) => getStackOffset(entry, entries, { b: 56 }));
  expect(offsets).toEqual([4 + 68 + 60, 60, 0, 60, 0]);
});

describe("the host", () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

  test("closes each toast once, after its timeout or by `hideToast`", () => {
    const onClose = jest.fn();
    const { unmount } = render(
      <TestRoot>
        <ToastHost ref={getToastRef()} />
      </TestRoot>,
    );
    act(() => showToast({ title: "첫째", onClose: () => onClose("첫째") }));
    pass(500);
    act(() => showToast({ title: "둘째", type: "close", onClose: () => onClose("둘째") }));
    act(hideToast);
    // The newest toast is still leaving, so the second call neither reports it again nor falls
    // back to the older one.
    act(hideToast);
    expect(onClose.mock.calls).toEqual([["둘째"]]);
    pass(300);
    expect(screen.getByRole("status").textContent).toBe("첫째");
    // 500 + 300 + 1000 reaches the first toast's default timeout of 1800.
    pass(1000);
    expect(onClose.mock.calls).toEqual([["둘째"], ["첫째"]]);
    pass(300);
    expect(screen.queryByRole("status")).toBeNull();

    act(() => showToast({ title: "셋째", onClose }));
    unmount();
    // Long enough for the third toast's timeout, had unmounting not cleared it.
    pass(5000);
    expect(onClose).toHaveBeenCalledTimes(2);
  });
});
