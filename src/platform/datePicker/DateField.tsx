import dayjs from "dayjs";
import { Pressable, StyleSheet, Text } from "react-native";
import { toIsoDate } from "@/lib/dates";

/** Dates are texts such as "2027-01-31", which don't depend on the time zone. */
export type DatePickerProps = {
  /** Empty without a selected date. */
  value: string;
  onChange: (value: string) => void;
  min?: string;
  max?: string;
  label: string;
  isDark?: boolean;
};

export const formatSelectedDate = (date: string) =>
  date ? dayjs(date).format("YYYY년 MM월 DD일") : "날짜 선택";

/** Noon, so that daylight saving time can't change the date. */
const parseDate = (date: string) => dayjs(date).hour(12).toDate();

/** The phone's picker opens on the selected, the latest or today's date. */
export const getPickerDates = ({ value, min, max }: Pick<DatePickerProps, "value" | "min" | "max">) => ({
  value: parseDate(value || max || toIsoDate(new Date())),
  minimumDate: min ? parseDate(min) : undefined,
  maximumDate: max ? parseDate(max) : undefined,
});

type Props = { value: string; label: string; isDark?: boolean; onPress: () => void };

const styles = StyleSheet.create({
  field: { minHeight: 44, justifyContent: "center" },
  text: { fontSize: 16, fontFamily: "Pretendard-Regular" },
});

/** Shows the selected date and opens the phone's picker. */
export const DateField = ({ value, label, isDark, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label}, ${formatSelectedDate(value)}`}
    style={styles.field}
    onPress={onPress}
  >
    <Text style={[styles.text, { color: isDark ? "white" : "black" }]}>{formatSelectedDate(value)}</Text>
  </Pressable>
);
