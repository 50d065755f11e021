/*
 * Checks `getNextDue` with moments written at Seoul's offset, so the results don't depend on the
 * machine's time zone.
 */
import { getNextDue } from "./autoPurchases";

const inSeoul = (moment: string) => Date.parse(`${moment}+09:00`);

// In the first row 08:59 on the 10th already leads to April, though that day's 09:00 is still
// ahead.
test.each([
  ["created on the purchase day itself", "2027-03-10T08:59", 10, "2027-04-10T09:00"],
  ["on the last day of a short month, for a plan on the 31st", "2027-02-28T07:00", 31, "2027-03-31T09:00"],
  ["after a purchase of the plan", "2027-12-10T09:00", 10, "2028-01-10T09:00"],
  ["before the purchase day of this month", "2027-03-10T23:00", 11, "2027-03-11T09:00"],
  ["after the purchase day of this month", "2027-03-10T08:00", 9, "2027-04-09T09:00"],
])("the next purchase of a monthly plan, %s", (_when, from, day, due) => {
  expect(getNextDue(inSeoul(from), day)).toBe(inSeoul(due));
});
