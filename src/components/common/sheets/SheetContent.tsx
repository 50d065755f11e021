import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SheetScrollView, type SheetScrollViewProps } from "./SheetScrollView";

type Props = {
  children: ReactNode;
  hasOwnList?: boolean;
};

const styles = StyleSheet.create({ grow: { flexGrow: 1 }, fill: { flexGrow: 1, flexShrink: 1 } });

/** Minimum bottom padding for windows without a safe-area inset. */
const MIN_BOTTOM = 12;

/** Scrolls only when the content doesn't fit, as above a keyboard. */
export function SheetContent({ children, hasOwnList }: Props) {
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, MIN_BOTTOM);
  const [viewportHeight, setViewportHeight] = useState(0);
  const [height, setHeight] = useState(0);
  if (hasOwnList) return <View style={[styles.fill, { paddingBottom }]}>{children}</View>;
  return (
    <SheetScrollView
      style={styles.grow}
      contentContainerStyle={[styles.grow, { paddingBottom }]}
      // A nested list can scroll only while this one doesn't.
      scrollEnabled={height > viewportHeight + 1}
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setViewportHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, next) => setHeight(next)}
    >
      {children}
    </SheetScrollView>
  );
}

type ScrollingBodyProps = { children: ReactNode; scrollViewProps?: SheetScrollViewProps };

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

/** Padding of a sheet's content below its handle. */
export const SheetStyle = { normal: { pt: 36, pb: 8 } } as const;
