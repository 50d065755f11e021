import type { RefObject } from "react";
import type { View } from "react-native";

export function usePanelKeys(_panel: RefObject<View | null>, _isShown: boolean) {}
