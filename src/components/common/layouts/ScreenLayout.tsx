import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { layout } from "./layout";

type Props = {
  children?: ReactNode;
  bgColor?: ColorToken;
  /** False for screens that draw below the status bar. */
  topInset?: boolean;
  /** False for screens whose lists add the inset themselves. */
  bottomInset?: boolean;
};

/** A screen with the theme's background and safe-area insets. */
export function ScreenLayout({
  children,
  bgColor = "background",
  topInset = true,
  bottomInset = true,
}: Props) {
  const { colors } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        layout.flex,
        {
          backgroundColor: colors[bgColor],
          paddingTop: topInset ? top : 0,
          paddingBottom: bottomInset ? bottom : 0,
        },
      ]}
    >
      {children}
    </View>
  );
}
