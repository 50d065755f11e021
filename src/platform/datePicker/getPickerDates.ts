import type { DatePickerProps } from "./datePickerProps";
import { toDate, toDay } from "./day";

/** Without a day the calendar opens at the latest one, or today. */
export const getPickerDates = ({ value, min, max }: Pick<DatePickerProps, "value" | "min" | "max">) => ({
  value: toDate(value || max || toDay(new Date())),
  minimumDate: min ? toDate(min) : undefined,
  maximumDate: max ? toDate(max) : undefined,
});
