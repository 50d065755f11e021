import type { RefObject } from "react";
import type { View } from "react-native";

/** Phones read what a sheet holds, not its name. */
export function useNameFromHeading(_dialog: RefObject<View | null>, _label?: string) {}
