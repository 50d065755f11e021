import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { DateField } from "./DateField";
import type { DatePickerProps } from "./datePickerProps";
import { toDay } from "./day";
import { getPickerDates } from "./getPickerDates";

/** Android's calendar is a dialog of the system. */
export const DatePicker = ({ label, isDark, onChange, ...days }: DatePickerProps) => (
  <DateField
    value={days.value}
    label={label}
    isDark={isDark}
    onPress={() =>
      DateTimePickerAndroid.open({
        ...getPickerDates(days),
        title: label,
        positiveButton: { label: "확인" },
        negativeButton: { label: "취소" },
        onValueChange: (_event, date) => onChange(toDay(date)),
      })
    }
  />
);
