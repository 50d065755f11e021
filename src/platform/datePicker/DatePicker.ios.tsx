import DateTimePicker from "@react-native-community/datetimepicker";
import { useState } from "react";
// biome-ignore lint/plugin: like the system's own picker on Android, it stands above all layers
import { Button, Modal, StyleSheet, Text, View } from "react-native";
import { DateField } from "./DateField";
import type { DatePickerProps } from "./datePickerProps";
import { toDay } from "./day";
import { getPickerDates } from "./getPickerDates";

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", padding: 20, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  card: { padding: 16, borderRadius: 16 },
  title: { fontSize: 18, fontFamily: "Pretendard-SemiBold", textAlign: "center" },
  buttons: { flexDirection: "row", justifyContent: "space-around" },
});

/** The iPhone's wheels in a modal: the day counts once it is confirmed. */
export function DatePicker({ label, isDark, onChange, ...days }: DatePickerProps) {
  const [pending, setPending] = useState<Date>();
  const dates = getPickerDates(days);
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
                  if (pending) onChange(toDay(pending));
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
