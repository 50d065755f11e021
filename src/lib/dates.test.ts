/*
 * Pins the date texts against a clock stopped early in January, so that a time only days ago
 * already lies in another year. Each row gives a time and what the two formats make of it.
 */
import { getBirth, getFormatUpdateAt, getFormatUpdateAtV2, getPartyChatSanctionMessage } from "./dates";

/**
 * A text with a time but no offset is read as local time, so the results do not depend on the
 * machine's zone.
 */
const at = (text: string) => new Date(text);

beforeAll(() => jest.useFakeTimers({ now: at("2027-01-05T10:00:00") }));
afterAll(() => jest.useRealTimers());

// The last two rows are an hour apart: 7 days and 23 hours still count as 7 days, while 8 full
// days turn into a date.
test.each([
  ["2027-01-05T10:05:00", "방금 전", "방금 전"],
  ["2027-01-05T09:59:30", "방금 전", "방금 전"],
  ["2027-01-05T09:00:01", "59분 전", "59분 전"],
  ["2027-01-05T09:00:00", "1시간 전", "1시간 전"],
  ["2027-01-04T10:01:00", "23시간 전", "23시간 전"],
  ["2027-01-04T09:00:00", "1일 전", "1일 전"],
  ["2027-01-03T10:00:00", "1월 3일", "2일 전"],
  ["2026-12-28T11:00:00", "2026년 12월 28일", "7일 전"],
  ["2026-12-28T10:00:00", "2026년 12월 28일", "2026.12.28"],
])("%s was %s, or %s", (time, first, second) => {
  expect(getFormatUpdateAt(at(time))).toBe(first);
  expect(getFormatUpdateAtV2(at(time))).toBe(second);
});

test("birth dates and suspension messages are formatted", () => {
  expect(getBirth(at("1999-03-05T00:00:00"))).toEqual({ year: "1999", month: "03", day: "05" });
  expect(
    getPartyChatSanctionMessage({ startAt: at("2026-12-30T09:00:00"), endAt: at("2027-01-08T00:00:00") }),
  ).toBe("파티챗 이용이 정지되어\n12월 30일 ~ 1월 8일 자정까지 파티챗 이용이 불가능합니다.");
});
