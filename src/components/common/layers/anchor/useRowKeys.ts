import type { RefObject } from "react";
import type { View } from "react-native";

/** Phones move the focus with the arrow keys of a keyboard themselves. */
export function useRowKeys(_panel: RefObject<View | null>, _isShown: boolean) {}
