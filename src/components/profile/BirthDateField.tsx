/*
 * Draws a bordered box with a date picker that accepts days from 1900-01-01 to today. The chosen
 * day belongs to the parent, and while it loads the box stands empty at its full height, so the
 * form doesn't jump.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { DatePicker } from "@/platform/datePicker/DatePicker";
import { toDay } from "@/platform/datePicker/day";

type Props = { value: string; isLoading: boolean; onChange: (day: string) => void };

const EARLIEST = "1900-01-01";

const styles = StyleSheet.create({
  box: { height: 48, justifyContent: "center", paddingHorizontal: 16, borderWidth: 1, borderRadius: 8 },
});

export function BirthDateField({ value, isLoading, onChange }: Props) {
  const { colors, isDark } = useColors();
  // Worked out once per mount, so the upper limit stays the same across renders.
  const [today] = useState(() => toDay(new Date()));
  return (
    <View style={[styles.box, { borderColor: colors.lineGray3 }]}>
      {isLoading ? null : (
        <DatePicker
          label="생일 선택"
          value={value}
          min={EARLIEST}
          max={today}
          isDark={isDark}
          onChange={onChange}
        />
      )}
    </View>
  );
}
