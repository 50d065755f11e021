import type { RefObject } from "react";
import type { View } from "react-native";

/** Native buttons read the state from their props. */
export function useAriaDisabled(_ref: RefObject<View | null>, _isDisabled: boolean, _isInert: boolean) {}
