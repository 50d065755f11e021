import { type CSSProperties, useEffect, useRef, useState } from "react";
import type { DatePickerProps } from "./datePickerProps";
import { tellDay } from "./tellDay";

const font = "16px Pretendard";
const place: CSSProperties = { position: "relative", width: "100%", minHeight: 44, font };
const whole: CSSProperties = { position: "absolute", inset: 0, width: "100%", boxSizing: "border-box" };
const words: CSSProperties = { ...whole, display: "flex", alignItems: "center", pointerEvents: "none" };
/** The part that is being typed is marked by the browser. */
const field: CSSProperties = {
  ...whole,
  padding: 0,
  border: 0,
  outline: "none",
  background: "none",
  font,
  cursor: "pointer",
};

/** Says the day as phones do. A press opens the browser's calendar; who types sees the browser's own field. */
export function DatePicker({ value, min, max, label, isDark, onChange }: DatePickerProps) {
  const input = useRef<HTMLInputElement>(null);
  const [isTyping, setIsTyping] = useState(false);
  // Held by React, a year would be taken back after its first digit.
  useEffect(() => {
    if (input.current && input.current.value !== value) input.current.value = value;
  }, [value]);

  const color = isDark ? "white" : "black";
  return (
    <div style={{ ...place, color }}>
      {!isTyping && (
        <span aria-hidden style={words}>
          {tellDay(value)}
        </span>
      )}
      <input
        ref={input}
        type="date"
        aria-label={label}
        defaultValue={value}
        min={min}
        max={max}
        style={{ ...field, colorScheme: isDark ? "dark" : "light", color, opacity: isTyping ? 1 : 0 }}
        onClick={({ currentTarget }) => {
          try {
            currentTarget.showPicker();
          } catch {
            // A frame of another site may not open it: the field is there to type in.
            setIsTyping(true);
          }
        }}
        onKeyDown={({ key }) => /^(?:\d|Arrow.*|Backspace|Delete)$/.test(key) && setIsTyping(true)}
        // Whoever came by the keyboard must see where they are.
        onKeyUp={({ key }) => key === "Tab" && setIsTyping(true)}
        // Half-written days are empty, and days outside the range can still be typed.
        onChange={({ target }) => target.value && target.validity.valid && onChange(target.value)}
        onBlur={({ target }) => {
          setIsTyping(false);
          target.value = value;
        }}
      />
    </div>
  );
}
