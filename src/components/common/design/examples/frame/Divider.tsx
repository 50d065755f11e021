import { View } from "react-native";
import { getFrameColors } from "./getFrameColors";

export const Divider = ({ isDark }: { isDark: boolean }) => (
  <View
    style={{
      height: 1,
      marginVertical: 32,
      opacity: 0.3,
      backgroundColor: getFrameColors(isDark).divider,
    }}
  />
);
