import { type RefObject, useLayoutEffect } from "react";
import type { View } from "react-native";

/** The `disabled` attribute blocks all presses, also `onPressDisabled`; this only announces the state. */
export function useAriaDisabled(ref: RefObject<View | null>, isDisabled: boolean, isInert: boolean) {
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (isDisabled && !isInert) element?.setAttribute("aria-disabled", "true");
    else if (!isDisabled) element?.removeAttribute("aria-disabled");
  }, [ref, isDisabled, isInert]);
}
