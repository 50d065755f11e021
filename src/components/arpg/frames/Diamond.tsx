/*
 * Draws a 4 by 4 square turned by 45 degrees, about 5.7 from tip to tip.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";

type Props = { color: string; style?: StyleProp<ViewStyle> };

export const Diamond = ({ color, style }: Props) => (
  <View style={[{ width: 4, height: 4, backgroundColor: color, transform: [{ rotate: "45deg" }] }, style]} />
);
