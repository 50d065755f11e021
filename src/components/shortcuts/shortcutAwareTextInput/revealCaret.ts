import type { Text } from "react-native";

/** Phones keep the caret in sight themselves. */
export const revealCaret = (_text: Text | null, _caret: number) => {};
