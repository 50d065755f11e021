import type { TextStyle } from "react-native";

const WEIGHTS: Record<string, TextStyle["fontWeight"]> = {
  "Pretendard-Thin": "100",
  "Pretendard-ExtraLight": "200",
  "Pretendard-Light": "300",
  "Pretendard-Regular": "400",
  "Pretendard-Medium": "500",
  "Pretendard-SemiBold": "600",
  "Pretendard-Bold": "700",
  "Pretendard-ExtraBold": "800",
  "Pretendard-Black": "900",
};

/** One variable font has all weights of Pretendard: a family for each would make the browser read its 92 pieces nine times. */
export function getFaceStyle(face: string): TextStyle {
  const fontWeight = WEIGHTS[face];
  return fontWeight ? { fontFamily: "Pretendard", fontWeight } : { fontFamily: face, fontWeight: "400" };
}
