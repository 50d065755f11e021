import type { RefObject } from "react";
import type { View } from "react-native";

/** Native platforms move the focus themselves. */
export function useRowKeys(_panel: RefObject<View | null>, _isShown: boolean) {}
