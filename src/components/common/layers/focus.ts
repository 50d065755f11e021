import type { RefObject } from "react";
import type { TextInput } from "react-native";

// Phones move the focus of their screen readers themselves.
export const useLayerFocus = (_topLayerId: number) => {};
export const useScreenFocus = (_isLoaded: boolean) => {};
export const getPageTitle = () => "타비오";

/** On phones the keyboard would open and cover the answer. */
export const leadKeysTo = (_field: RefObject<TextInput | null>) => {};
