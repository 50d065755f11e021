import { useLayoutEffect, useRef, useState } from "react";
import { Platform } from "react-native";
import type { TextSelection } from "./TextInputProps";

/** Phones report the caret of a refused edit, and others on the way, after an order. */
const SETTLING_MS = Platform.OS === "web" ? 0 : 100;

/**
 * The field owns its caret while somebody types. It is given one for a single drawing, and only when the wanted
 * caret is not where the field has told it to be.
 */
export function useSelectionOrder(wanted: TextSelection) {
  const [told, setTold] = useState(wanted);
  const orderedAt = useRef(Number.NEGATIVE_INFINITY);
  const order = wanted.start === told.start && wanted.end === told.end ? undefined : wanted;
  useLayoutEffect(() => {
    if (!order) return;
    orderedAt.current = Date.now();
    setTold(order);
  }, [order]);
  return {
    order,
    setTold,
    isSettling: () => Date.now() - orderedAt.current < SETTLING_MS,
  };
}
