/*
 * Lets the user turn the wheels of a date without changing the form until it is confirmed. A press
 * on the field copies the start date into `pending`, the wheels replace it, and only the confirm
 * button passes it to `onChange` as a text.
 */
import DateTimePicker from "@react-native-community/datetimepicker";
import { useState } from "react";
// biome-ignore lint/plugin: like Android's system dialog, it covers all layers
import { Button, Modal, StyleSheet, Text, View } from "react-native";
import { toIsoDate } from "@/lib/dates";
import { DateField, type DatePickerProps, getPickerDates } from "./DateField";

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", padding: 20, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  card: { padding: 16, borderRadius: 16 },
  title: { fontSize: 18, fontFamily: "Pretendard-SemiBold", textAlign: "center" },
  buttons: { flexDirection: "row", justifyContent: "space-around" },
});

/** The iOS picker in a modal with a confirm button. */
export function DatePicker({ label, isDark, onChange, ...days }: DatePickerProps) {
  // Doubles as the modal's visibility: it is open exactly while a date is pending.
  const [pending, setPending] = useState<Date>();
  // With an empty `value` and a `max` of "2010-12-31", the wheels start at that day, and
  // confirming without turning them selects it.
  const dates = getPickerDates(days);
  // Cancelling, confirming and the system's request to close all end here. The choice is cleared,
  // so the next opening starts from the props again.
  const close = () => setPending(undefined);
  return (
    <>
      <DateField value={days.value} label={label} isDark={isDark} onPress={() => setPending(dates.value)} />
      <Modal transparent animationType="fade" visible={pending !== undefined} onRequestClose={close}>
        <View style={styles.page}>
          <View style={[styles.card, { backgroundColor: isDark ? "#262626" : "white" }]}>
            <Text style={[styles.title, { color: isDark ? "white" : "black" }]}>{label}</Text>
            <DateTimePicker
              {...dates}
              value={pending ?? dates.value}
              mode="date"
              display="spinner"
              locale="ko"
              themeVariant={isDark ? "dark" : "light"}
              onValueChange={(_event, date) => setPending(date)}
            />
            <View style={styles.buttons}>
              <Button title="취소" onPress={close} />
              <Button
                title="확인"
                onPress={() => {
                  if (pending) onChange(toIsoDate(pending));
                  close();
                }}
              />
            </View>
          </View>
        </View>
      </Modal>
    </>
  );
}
