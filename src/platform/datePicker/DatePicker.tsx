import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { Pressable, StyleSheet, Text } from "react-native";
import type { DatePickerProps } from "./datePickerProps";
import { toDay } from "./day";
import { getPickerDates } from "./getPickerDates";
import { tellDay } from "./tellDay";

const styles = StyleSheet.create({
  field: { minHeight: 44, justifyContent: "center" },
  text: { fontSize: 16, fontFamily: "Pretendard-Regular" },
});

/** Android's calendar is a dialog of the system. */
export function DatePicker({ label, isDark, onChange, ...days }: DatePickerProps) {
  const open = () =>
    DateTimePickerAndroid.open({
      ...getPickerDates(days),
      title: label,
      positiveButton: { label: "확인" },
      negativeButton: { label: "취소" },
      onValueChange: (_event, date) => onChange(toDay(date)),
    });
  const text = tellDay(days.value);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${text}`}
      style={styles.field}
      onPress={open}
    >
      <Text style={[styles.text, { color: isDark ? "white" : "black" }]}>{text}</Text>
    </Pressable>
  );
}
