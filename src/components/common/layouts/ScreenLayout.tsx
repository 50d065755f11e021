import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { layout } from "./layout";

type Props = {
  children?: ReactNode;
  bgColor?: ColorToken;
  /** Off for screens that draw under the status bar. */
  topInset?: boolean;
  /** Off for screens whose lists handle the bottom area themselves. */
  bottomInset?: boolean;
};

/** The plain screen: theme background, content clear of the system's areas. */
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
