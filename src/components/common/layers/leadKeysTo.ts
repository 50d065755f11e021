import type { RefObject } from "react";
import type { TextInput } from "react-native";

/** On phones the keyboard would come up and cover the answer. */
export function leadKeysTo(_field: RefObject<TextInput | null>) {}
