import DateTimePicker from "@react-native-community/datetimepicker";
import { StyleSheet, Text, View } from "react-native";
import type { DatePickerProps } from "./datePickerProps";
import { toDay } from "./day";
import { getPickerDates } from "./getPickerDates";
import { tellDay } from "./tellDay";

const styles = StyleSheet.create({
  field: { minHeight: 44, justifyContent: "center", alignItems: "flex-start" },
  words: { position: "absolute", fontSize: 16, fontFamily: "Pretendard-Regular" },
  // What is clearer takes no touches.
  unseen: { opacity: 0.02 },
});

/** The iPhone's own field, which opens its calendar above itself. It always shows a day: until one is chosen, words do. */
export const DatePicker = ({ label, isDark, onChange, ...days }: DatePickerProps) => (
  <View style={styles.field}>
    {!days.value && (
      <Text aria-hidden style={[styles.words, { color: isDark ? "white" : "black" }]}>
        {tellDay(days.value)}
      </Text>
    )}
    <DateTimePicker
      {...getPickerDates(days)}
      mode="date"
      display="compact"
      locale="ko-KR"
      themeVariant={isDark ? "dark" : "light"}
      accessibilityLabel={`${label}, ${tellDay(days.value)}`}
      style={!days.value && styles.unseen}
      onValueChange={(_event, date) => onChange(toDay(date))}
    />
  </View>
);
