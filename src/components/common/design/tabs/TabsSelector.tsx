/*
 * Keeps the selected tab and shares it with the items through `TabsContext`. In the underline
 * variant the items report their places and errors back, and a line is drawn under the selected
 * one. The line needs two things to meet, the selected value and a layout registered under that
 * same value, so it appears only after the item has been measured.
 */
import { Children, isValidElement, type ReactNode, useCallback, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { type CSSTransitionProperties } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { TabsVariant, TabsWidth } from "./records";
import { TabsContext, type TabsItemLayout } from "./TabsContext";

export type TabsSelectorProps = {
  children?: ReactNode;
  initialValue?: string;
  onValueChange?: (value: string) => void;
  variant?: TabsVariant;
  tabWidth?: TabsWidth;
  style?: StyleProp<ViewStyle>;
};

/**
 * Only the place and width are animated; the line's colour changes at once.
 */
const slide: CSSTransitionProperties = { transitionProperty: ["left", "width"], transitionDuration: 200 };

const styles = StyleSheet.create({
  underline: { flexDirection: "row", alignItems: "flex-end", position: "relative" },
  pill: { flexDirection: "row", alignItems: "center", gap: 4 },
  line: { position: "absolute", bottom: 0, height: 2, pointerEvents: "none" },
});

function getFirstChildValue(children: ReactNode): string {
  // Text and other non-elements are passed over. Only the first element is asked for its `value`:
  // if it has none, later ones aren't tried.
  const first = Children.toArray(children).find((child) => isValidElement<{ value?: string }>(child));
  return (isValidElement<{ value?: string }>(first) && first.props.value) || "";
}

/** A row of tabs for a screen that changes its content itself. */
export function TabsSelector({
  children,
  initialValue,
  onValueChange,
  variant = "underline",
  tabWidth = "fill",
  style,
}: TabsSelectorProps) {
  const { colors } = useColors();
  // Read on the first render only, so a later change of `initialValue` or of the children doesn't
  // move the selection.
  const [value, setValue] = useState(() => initialValue ?? getFirstChildValue(children));
  const [layouts, setLayouts] = useState<Record<string, TabsItemLayout>>({});
  const [errors, setErrors] = useState<Record<string, boolean>>({});

  // Items report after every layout and redraw: only a real change may count, or it would never end.
  const registerItemLayout = useCallback((item: string, { x, width }: TabsItemLayout) => {
    // Handing back the same object makes React skip the render. An item that reports x 80 and
    // width 60 twice causes one update, not two. The updater form also lets the callback stay the
    // same between renders, as it needs no `layouts` from outside.
    setLayouts((known) =>
      known[item]?.x === x && known[item]?.width === width ? known : { ...known, [item]: { x, width } },
    );
  }, []);
  const registerItemError = useCallback((item: string, error: boolean) => {
    setErrors((known) => (known[item] === error ? known : { ...known, [item]: error }));
  }, []);

  const select = (next: string) => {
    // The row changes its own selection first and then tells the caller, even when the tab was
    // already selected.
    setValue(next);
    onValueChange?.(next);
  };
  // Undefined until the selected item has reported its layout, and always so for pills, which get
  // no register callbacks.
  const line = variant === "underline" ? layouts[value] : undefined;
  return (
    <TabsContext
      value={{
        value,
        onValueChange: select,
        variant,
        tabWidth,
        ...(variant === "underline" && { registerItemLayout, registerItemError }),
      }}
    >
      <View accessibilityRole="tablist" style={[styles[variant], style]}>
        {children}
        {line && (
          <Animated.View
            style={[
              styles.line,
              slide,
              {
                left: line.x,
                width: line.width,
                backgroundColor: errors[value] ? colors.destructive : colors.primary,
              },
            ]}
          />
        )}
      </View>
    </TabsContext>
  );
}
