import type { ReactNode } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedSafeAreaView } from "@/components/common/design/ThemedSafeAreaView";
import type { ColorToken } from "@/components/common/design/tokens/colors";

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
  return (
    <ThemedSafeAreaView
      edges={[...(topInset ? (["top"] as const) : []), ...(bottomInset ? (["bottom"] as const) : [])]}
      style={{ backgroundColor: colors[bgColor] }}
    >
      {children}
    </ThemedSafeAreaView>
  );
}
