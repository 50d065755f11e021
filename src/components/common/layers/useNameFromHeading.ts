import type { RefObject } from "react";
import type { View } from "react-native";

/** Native screen readers read a dialog's content, not its name. */
export function useNameFromHeading(_dialog: RefObject<View | null>, _label?: string) {}
