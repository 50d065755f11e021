import type { RefObject } from "react";
import type { View } from "react-native";

/** Phones take the state from the props. */
export function useAriaDisabled(_ref: RefObject<View | null>, _isDisabled: boolean, _isInert: boolean) {}
