/*
 * Checks the attendance button's text against Seoul time and status, its update on returning to
 * the foreground, and the reward with the feature flag off, on, or carrying an unusable payload.
 * Time comes from fake timers, the reward from a seeded toggle store and query cache.
 */
import { focusManager, QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { megaTalkQueryKeys } from "@/features/wallet/balance";
import { UNLEASH_TOGGLE_KEY, useTogglesStore } from "@/services/flags/flags";
import {
  getAttendanceButtonText,
  useAttendanceButtonText,
  useDailyAttendancePebbitQuantity,
} from "./attendance";

// The first two rows show that the hour outranks the status. The third and fourth show that
// 06:00:00 itself is open and that a missing status counts as not attended.
test.each([
  ["2027-01-05T05:59:59+09:00", "NOT_ATTENDED", "출석불가"],
  ["2027-01-05T00:00:00+09:00", "ATTENDED", "출석불가"],
  ["2027-01-05T06:00:00+09:00", "NOT_ATTENDED", "출석하기"],
  ["2027-01-05T06:00:00+09:00", undefined, "출석하기"],
  ["2027-01-05T23:59:59+09:00", "ATTENDED", "출석완료"],
  ["2027-01-05T12:00:00+09:00", "ATTENDED_BY_ANOTHER_ACCOUNT", "출석완료"],
] as const)("at %s in Seoul, %s, the button says %s", (now, status, text) => {
  // The +09:00 offset fixes the instant whatever the machine's time zone: 05:59:59 in Seoul is
  // 20:59:59 UTC on the day before.
  jest.useFakeTimers({ now: Date.parse(now) });
  expect(getAttendanceButtonText(status)).toBe(text);
  jest.useRealTimers();
});

test("the button's text is updated when the app returns to the foreground", () => {
  jest.useFakeTimers({ now: Date.parse("2027-01-05T05:50+09:00") });
  const { result } = renderHook(() => useAttendanceButtonText("NOT_ATTENDED"));
  expect(result.current).toBe("출석불가");
  // Focus has to change for subscribers to be told. It is lost while the clock still says 05:50,
  // so only the return at 07:00 finds a new text.
  focusManager.setFocused(false);
  jest.setSystemTime(Date.parse("2027-01-05T07:00+09:00"));
  act(() => focusManager.setFocused(true));
  expect(result.current).toBe("출석하기");
  // Undefined gives focus detection back to the library, so the forced value doesn't leak into
  // later tests.
  focusManager.setFocused(undefined);
  jest.useRealTimers();
});

test.each([
  [undefined, { defaultQuantity: 0, isDifferentFromDefault: false, quantity: 50, title: null }],
  ["", { defaultQuantity: 350, isDifferentFromDefault: false, quantity: 350, title: null }],
  ["{quantity", { defaultQuantity: 350, isDifferentFromDefault: false, quantity: 350, title: null }],
  [
    '{"quantity":500,"title":"두 배"}',
    { defaultQuantity: 350, isDifferentFromDefault: true, quantity: 500, title: "두 배" },
  ],
])("the reward with the feature flag's payload %p", (value, expected) => {
  const name = UNLEASH_TOGGLE_KEY.ATTENDANCE_MISSION_PEBBIT_QUANTITY;
  const toggle = { name, enabled: value !== undefined, payload: { type: "json", value } };
  useTogglesStore.setState({ toggles: { [name]: toggle as never } });
  // Without the infinite stale time, mounting the hook would refetch the seeded 50.
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
  client.setQueryData(megaTalkQueryKeys.getRewardPebbitCount("attendance").queryKey, { quantity: 50 });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  expect(renderHook(useDailyAttendancePebbitQuantity, { wrapper }).result.current).toEqual(expected);
});
