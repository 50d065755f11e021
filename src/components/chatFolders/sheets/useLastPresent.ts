import { useState } from "react";

/** What a sheet was about: it is still drawn while the sheet closes. */
export function useLastPresent<Value>(value: Value | null | undefined): Value | null | undefined {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value ?? last;
}
