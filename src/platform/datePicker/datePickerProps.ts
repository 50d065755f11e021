/** Days are written as "2027-01-31": a `Date` would move them with the time zone. */
export type DatePickerProps = {
  /** Empty while no day is chosen. */
  value: string;
  onChange: (value: string) => void;
  min?: string;
  max?: string;
  /** What the day is for. */
  label: string;
  isDark?: boolean;
};
