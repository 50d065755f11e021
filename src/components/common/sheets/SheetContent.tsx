import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SheetScrollView, type SheetScrollViewProps } from "./SheetScrollView";

type Props = {
  children: ReactNode;
  /** The content fills the sheet and brings its own list. */
  hasOwnList?: boolean;
};

const styles = StyleSheet.create({ grow: { flexGrow: 1 }, fill: { flexGrow: 1, flexShrink: 1 } });

/** Windows without a bottom area of their own would leave the last button at the very edge. */
const LEAST_BOTTOM = 12;

/** A sheet's plain content, clear of the window's bottom area. Where it finds no room, above a keyboard, it scrolls. */
export function SheetContent({ children, hasOwnList }: Props) {
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, LEAST_BOTTOM);
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  if (hasOwnList) return <View style={[styles.fill, { paddingBottom }]}>{children}</View>;
  return (
    <SheetScrollView
      style={styles.grow}
      contentContainerStyle={[styles.grow, { paddingBottom }]}
      // A list in the content scrolls by itself only while this one rests.
      scrollEnabled={height > room + 1}
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, next) => setHeight(next)}
    >
      {children}
    </SheetScrollView>
  );
}

type ScrollingBodyProps = { children: ReactNode; scrollViewProps?: SheetScrollViewProps };

/** A sheet's content that scrolls as a whole, clear of the window's bottom area. */
export function ScrollingBody({
  children,
  scrollViewProps: { style, contentContainerStyle, ...props } = {},
}: ScrollingBodyProps) {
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

/** Paddings of a sheet's content, which leave room for the bar at its top. */
export const SheetStyle = { normal: { pt: 36, pb: 8 } } as const;
