import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { isOnKeys } from "./isOnKeys";

/** Into the field goes whoever has pressed by key what is about to go: they would be left nowhere. */
export function leadKeysTo(field: RefObject<TextInput | null>) {
  if (isOnKeys()) field.current?.focus();
}
