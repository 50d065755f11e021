import DateTimePicker from "@react-native-community/datetimepicker";
import type { DatePickerProps } from "./datePickerProps";
import { toDay } from "./day";
import { getPickerDates } from "./getPickerDates";

/** The iPhone's own field, which opens its calendar above itself. */
export const DatePicker = ({ label, isDark, onChange, ...days }: DatePickerProps) => (
  <DateTimePicker
    {...getPickerDates(days)}
    mode="date"
    display="compact"
    locale="ko-KR"
    themeVariant={isDark ? "dark" : "light"}
    accessibilityLabel={label}
    onValueChange={(_event, date) => onChange(toDay(date))}
  />
);
