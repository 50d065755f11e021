import { getNextDue } from "./autoPurchases";

const at = (month: number, day: number, hour: number, minute = 0) =>
  new Date(2027, month - 1, day, hour, minute).getTime();

test.each([
  ["before the hour of that day, which has had its purchase", at(3, 10, 8, 59), 10, at(4, 10, 9)],
  ["on the last day of a short month, which stands for the 31st", at(2, 28, 7), 31, at(3, 31, 9)],
  ["at a purchase of the plan itself", at(12, 10, 9), 10, at(13, 10, 9)],
  ["when that day is yet to come", at(3, 10, 23), 11, at(3, 11, 9)],
  ["when that day has passed", at(3, 10, 8), 9, at(4, 9, 9)],
])("a monthly plan buys next, seen %s", (_when, from, day, due) => {
  expect(getNextDue(from, day)).toBe(due);
});
