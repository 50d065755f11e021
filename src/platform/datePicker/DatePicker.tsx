/*
 * Opens Android's own date dialog from the field. The dialog holds the unconfirmed choice, so
 * there is no state here, and a date is passed on as a text such as "2027-01-31".
 */
import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { toIsoDate } from "@/lib/dates";
import { DateField, type DatePickerProps, getPickerDates } from "./DateField";

export const DatePicker = ({ label, isDark, onChange, ...dates }: DatePickerProps) => (
  <DateField
    value={dates.value}
    label={label}
    isDark={isDark}
    onPress={() =>
      DateTimePickerAndroid.open({
        ...getPickerDates(dates),
        title: label,
        positiveButton: { label: "확인" },
        negativeButton: { label: "취소" },
        onValueChange: (_event, date) => onChange(toIsoDate(date)),
      })
    }
  />
);
