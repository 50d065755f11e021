import type { RefObject } from "react";
import type { TextInput } from "react-native";

// Native platforms move the screen reader's focus themselves.
export const useLayerFocus = (_topLayerId: number) => {};
export const useScreenFocus = (_isLoaded: boolean) => {};
export const getPageTitle = () => "타비오";

/** On phones this would open the keyboard over the answer. */
export const focusForKeyboardUser = (_field: RefObject<TextInput | null>) => {};
export const useFocusAfterKeyboardSubmit = (_field: RefObject<TextInput | null>, _text: string) => {};
