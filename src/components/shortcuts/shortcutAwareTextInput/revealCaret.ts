import type { Text } from "react-native";

/** Only browsers need this. */
export const revealCaret = (_text: Text | null, _caret: number) => {};
