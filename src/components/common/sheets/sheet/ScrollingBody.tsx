import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SheetScrollView, type SheetScrollViewProps } from "@/components/common/sheets/SheetScrollView";

type Props = { children: ReactNode; scrollViewProps?: SheetScrollViewProps };

/** A sheet's content that scrolls as a whole, clear of the window's bottom area. */
export function ScrollingBody({
  children,
  scrollViewProps: { style, contentContainerStyle, ...props } = {},
}: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetScrollView
      {...props}
      style={[{ flexGrow: 1 }, style]}
      contentContainerStyle={[{ paddingBottom: bottom }, contentContainerStyle]}
    >
      {children}
    </SheetScrollView>
  );
}
