/*
 * Holds two controlled inputs of a personal details form: a birth date box and a gender option.
 * Neither stores the user's answer; the parent passes the current value in and learns of a change
 * through onChange or onPress.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { toIsoDate } from "@/lib/dates";
import { DatePicker } from "@/platform/datePicker/DatePicker";

type BirthDateFieldProps = { value: string; isLoading: boolean; onChange: (day: string) => void };

/**
 * Lower limit of the picker, written as year-month-day like the other days it is given.
 */
const MIN_DATE = "1900-01-01";

const birthDateFieldStyles = StyleSheet.create({
  box: { height: 48, justifyContent: "center", paddingHorizontal: 16, borderWidth: 1, borderRadius: 8 },
});

export function BirthDateField({ value, isLoading, onChange }: BirthDateFieldProps) {
  const { colors, isDark } = useColors();
  // The lazy initializer runs on mount only, so the upper limit doesn't shift between renders.
  const [today] = useState(() => toIsoDate(new Date()));
  return (
    <View style={[birthDateFieldStyles.box, { borderColor: colors.lineGray3 }]}>
      {isLoading ? null : (
        <DatePicker
          label="생일 선택"
          value={value}
          min={MIN_DATE}
          max={today}
          isDark={isDark}
          onChange={onChange}
        />
      )}
    </View>
  );
}

/**
 * The parent must see to it that just one button of a group has isChosen set, because a button
 * knows nothing of its neighbours.
 */
type GenderButtonProps = { label: string; isChosen: boolean; disabled: boolean; onPress: () => void };

const genderButtonStyles = StyleSheet.create({
  button: {
    flex: 1,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 8,
  },
});

/**
 * A chosen button takes the brand colours for border and label, any other the grey ones; disabled
 * blocks the press without altering these colours.
 */
export function GenderButton({ label, isChosen, disabled, onPress }: GenderButtonProps) {
  const { colors } = useColors();
  return (
    <Pressable
      role="radio"
      aria-label={label}
      aria-checked={isChosen}
      disabled={disabled}
      style={[genderButtonStyles.button, { borderColor: isChosen ? colors.brand : colors.lineGray3 }]}
      onPress={onPress}
    >
      <Typo weight="medium" fontColor={isChosen ? "brandStroke" : "lineGray1"}>
        {label}
      </Typo>
    </Pressable>
  );
}
