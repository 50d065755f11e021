import { type CSSProperties, useEffect, useRef, useState } from "react";
import { type DatePickerProps, formatSelectedDate } from "./DateField";

const font = "16px Pretendard";
const containerStyle: CSSProperties = { position: "relative", width: "100%", minHeight: 44, font };
const fillStyle: CSSProperties = { position: "absolute", inset: 0, width: "100%", boxSizing: "border-box" };
const textStyle: CSSProperties = {
  ...fillStyle,
  display: "flex",
  alignItems: "center",
  pointerEvents: "none",
};
const inputStyle: CSSProperties = {
  ...fillStyle,
  padding: 0,
  border: 0,
  outline: "none",
  background: "none",
  font,
  cursor: "pointer",
};

/** Shows the date in Korean. A press opens the browser's calendar, typing shows its date input. */
export function DatePicker({ value, min, max, label, isDark, onChange }: DatePickerProps) {
  const input = useRef<HTMLInputElement>(null);
  const [isTyping, setIsTyping] = useState(false);
  // An uncontrolled input, because a controlled one would reset a partly typed year.
  useEffect(() => {
    if (input.current && input.current.value !== value) input.current.value = value;
  }, [value]);

  const color = isDark ? "white" : "black";
  return (
    <div style={{ ...containerStyle, color }}>
      {!isTyping && (
        <span aria-hidden style={textStyle}>
          {formatSelectedDate(value)}
        </span>
      )}
      <input
        ref={input}
        type="date"
        aria-label={label}
        defaultValue={value}
        min={min}
        max={max}
        style={{ ...inputStyle, colorScheme: isDark ? "dark" : "light", color, opacity: isTyping ? 1 : 0 }}
        onClick={({ currentTarget }) => {
          try {
            currentTarget.showPicker();
          } catch {
            // Cross-origin frames can't open the calendar.
            setIsTyping(true);
          }
        }}
        onKeyDown={({ key }) => /^(?:\d|Arrow.*|Backspace|Delete)$/.test(key) && setIsTyping(true)}
        // Keyboard users need to see the focused part.
        onKeyUp={({ key }) => key === "Tab" && setIsTyping(true)}
        // Incomplete dates are empty, and dates outside the range can be typed.
        onChange={({ target }) => target.value && target.validity.valid && onChange(target.value)}
        onBlur={({ target }) => {
          setIsTyping(false);
          target.value = value;
        }}
      />
    </div>
  );
}
