import type { TextStyle } from "react-native";

/** Each face is a family of its own; a weight on top would thicken it again. */
export const getFaceStyle = (face: string): TextStyle => ({ fontFamily: face });
