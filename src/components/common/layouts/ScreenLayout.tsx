import { useIsFetching } from "@tanstack/react-query";
import { Children, isValidElement, type ReactNode } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedSafeAreaView } from "@/components/common/design/ThemedSafeAreaView";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { TopNavigation } from "./TopNavigation";

type Props = {
  children?: ReactNode;
  bgColor?: ColorToken;
  /** Off for screens that draw under the status bar. */
  topInset?: boolean;
  /** Off for screens whose lists handle the bottom area themselves. */
  bottomInset?: boolean;
};

function isOnlyBar(children: ReactNode): boolean {
  const [first, ...others] = Children.toArray(children);
  return isValidElement(first) && first.type === TopNavigation && others.length === 0;
}

function ComingContent() {
  const firstLoads = useIsFetching({ predicate: ({ state }) => state.data === undefined });
  return firstLoads > 0 && <ListLoading />;
}

/**
 * The plain screen: theme background, content clear of the system's areas. One that has nothing but its top bar yet says
 * by itself that the rest is on its way.
 */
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
      {isOnlyBar(children) && <ComingContent />}
    </ThemedSafeAreaView>
  );
}
