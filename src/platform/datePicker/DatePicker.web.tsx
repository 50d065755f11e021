import { type CSSProperties, useEffect, useRef } from "react";
import type { DatePickerProps } from "./datePickerProps";

const style: CSSProperties = {
  minHeight: 44,
  padding: 0,
  border: 0,
  background: "none",
  font: "16px Pretendard",
};

export function DatePicker({ value, min, max, label, isDark, onChange }: DatePickerProps) {
  const input = useRef<HTMLInputElement>(null);
  // Held by React, a year would be taken back after its first digit.
  useEffect(() => {
    if (input.current && input.current.value !== value) input.current.value = value;
  }, [value]);

  return (
    <input
      ref={input}
      type="date"
      aria-label={label}
      defaultValue={value}
      min={min}
      max={max}
      style={{ ...style, colorScheme: isDark ? "dark" : "light", color: isDark ? "white" : "black" }}
      // Half-written days are empty, and days outside the range can still be typed.
      onChange={({ target }) => target.value && target.validity.valid && onChange(target.value)}
      onBlur={({ target }) => {
        target.value = value;
      }}
    />
  );
}
