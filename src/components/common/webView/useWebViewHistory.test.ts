/*
 * Checks with a mocked view when the history hook steps the view back, when it loads an address
 * itself and when it forgets entries. `open` starts at A, `visit` plays a navigation event, and
 * `back` returns what `goBack` answered.
 */
import { act, renderHook } from "@testing-library/react";
import { useWebViewHistory } from "./HistoryWebView";

const [A, B, C] = ["https://a.example/", "https://b.example/", "https://c.example/"] as const;

function open() {
  const goBack = jest.fn();
  const { result } = renderHook(() => useWebViewHistory(A, { current: { goBack, postMessage() {} } }));
  // Needs no `act`, since navigation events change only refs; `goBack` can set state and does need
  // it.
  const visit = (url: string, canGoBack = true) =>
    result.current.handleNavigationStateChange({ url, canGoBack });
  const back = () => {
    let hasStepped = false;
    act(() => {
      hasStepped = result.current.goBack();
    });
    return hasStepped;
  };
  return { result, goBack, visit, back };
}

test("goes back through the visited pages", () => {
  const { result, goBack, visit, back } = open();
  visit(A, false);
  expect(back()).toBe(false);
  visit(B);
  // An address without https is not recorded, so B stays the current one.
  visit("http://plain.example/");
  expect(result.current.urlRef.current).toBe(B);
  expect(back()).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
  visit(A, false);
  expect(result.current.canGoBack()).toBe(false);
});

test("loads the previous page when the web view has lost its history", () => {
  const { result, goBack, visit, back } = open();
  visit(B);
  visit(C);
  // The list holds A, B and C, but the view reports no earlier page. `goBack` therefore drops C
  // and puts B into `source`, where key 0 becomes 1.
  visit(C, false);
  expect(back()).toBe(true);
  expect(goBack).not.toHaveBeenCalled();
  expect(result.current.source).toEqual({ uri: B, key: 1 });
});

test("drops later entries when a page goes back itself", () => {
  const { result, visit } = open();
  visit(B);
  visit(C);
  visit(A, false);
  expect(result.current.canGoBack()).toBe(false);
});
