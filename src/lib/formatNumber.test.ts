/*
 * Checks the number formats with missing, small and rounded values. One table serves three
 * formatters, so each row brings the function it tests.
 */
import {
  formatCountWithOverflow,
  formatNumberWithCommas,
  formatNumberWithMillion,
  formatStatWithSuffix,
} from "./formatNumber";

// The unit is chosen before rounding, so 999,950 reads "1000K" and not "1M". 1250 divides to
// exactly 1.25, a tie that toFixed rounds up, while 9.95 is stored as slightly less and becomes
// 9.9.
test.each([
  [formatNumberWithCommas, 1234567, "1,234,567"],
  [formatNumberWithCommas, 0, "0"],
  [formatNumberWithCommas, undefined, "0"],
  [formatNumberWithCommas, Number.NaN, "0"],
  [formatNumberWithMillion, 999, "999"],
  [formatNumberWithMillion, 1000, "1K"],
  [formatNumberWithMillion, 1050, "1.1K"],
  [formatNumberWithMillion, 1250, "1.3K"],
  [formatNumberWithMillion, 1550, "1.6K"],
  [formatNumberWithMillion, 9950, "9.9K"],
  [formatNumberWithMillion, 999_950, "1000K"],
  [formatNumberWithMillion, 1_500_000, "1.5M"],
  [formatNumberWithMillion, 123_456_789, "123.5M"],
  [formatStatWithSuffix, 999, "999"],
  [formatStatWithSuffix, 12_345, "12.35K"],
  [formatStatWithSuffix, 123_456_789, "123.46M"],
  [formatStatWithSuffix, undefined, "0"],
])("%p of %p is %p", (format, value, text) => {
  expect(format(value as number)).toBe(text);
});

test("a count above the maximum ends in a plus", () => {
  expect(formatCountWithOverflow(100, 99)).toBe("99+");
  expect(formatCountWithOverflow(99, 99)).toBe("99");
});
