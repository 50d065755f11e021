import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { isOnKeys } from "@/platform/isOnKeys";
import { rememberFocus } from "./focusPlaces.web";

/**
 * Into the field goes whoever has pressed by key what is about to go: they would be left nowhere. Under a question that
 * is still open, the field waits for its end.
 */
export function leadKeysTo({ current }: RefObject<TextInput | null>) {
  if (!current || !isOnKeys()) return;
  current.focus();
  rememberFocus(current as unknown as HTMLElement);
}
