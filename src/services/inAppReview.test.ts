/*
 * Runs the request against a mocked store prompt and a frozen clock, then checks both whether the
 * prompt was called and which date the store holds.
 */
import { storeReview } from "@/platform/storeReview";
import { useInAppReviewStore, useRequestInAppReview } from "./inAppReview";

/**
 * A month is counted by the calendar: 1 February at noon plus one month is exactly this moment,
 * which is no longer "before", so that row asks. One second later is still too early.
 */
const NOW = "2027-03-01T12:00:00.000Z";

// The prompt only exists on phones.
const isAvailable = jest.spyOn(storeReview, "isAvailable");
const request = jest.spyOn(storeReview, "request");

beforeAll(() => {
  jest.useFakeTimers({ now: new Date(NOW) });
});

test.each([
  ["first asked", null, true, true, NOW],
  ["asked 28 days later, a calendar month", "2027-02-01T12:00:00.000Z", true, true, NOW],
  ["asked a moment earlier", "2027-02-01T12:00:01.000Z", true, false, "2027-02-01T12:00:01.000Z"],
  ["without the facility", null, false, false, null],
])("%s", async (_name, lastRequestedDate, isThere, isRequested, expected) => {
  useInAppReviewStore.setState({ lastRequestedDate });
  isAvailable.mockResolvedValue(isThere);
  // The spy counts across rows, so its calls are cleared first.
  request.mockClear().mockResolvedValue();
  // Works outside a component because the hook just returns a function.
  await useRequestInAppReview()();
  expect(request).toHaveBeenCalledTimes(isRequested ? 1 : 0);
  expect(useInAppReviewStore.getState().lastRequestedDate).toBe(expected);
});

test("a request that fails may be repeated", async () => {
  useInAppReviewStore.setState({ lastRequestedDate: null });
  isAvailable.mockResolvedValue(true);
  request.mockRejectedValue(new Error("no store"));
  await useRequestInAppReview()();
  expect(useInAppReviewStore.getState().lastRequestedDate).toBeNull();
});
