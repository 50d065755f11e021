/*
 * Fills its parent with a view in the theme's background colour and keeps the content off the
 * screen's unsafe edges. The insets of the chosen edges become padding or margin. The caller's
 * style is merged in last.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useThemeSafe } from "./theme/ThemeContext";
import { createStyleSheet, mergeStyles } from "./utils/styles";

type Edge = "top" | "bottom" | "left" | "right";

export type ThemedSafeAreaViewProps = {
  children?: ReactNode;
  edges?: readonly Edge[];
  /**
   * With "padding" the background reaches under the insets. With "margin" the whole view,
   * background included, moves inwards.
   */
  mode?: "padding" | "margin";
  style?: StyleProp<ViewStyle>;
};

/**
 * The order matters: the insets below are destructured in this same order.
 */
const ALL_EDGES: readonly Edge[] = ["top", "bottom", "left", "right"];

const styles = createStyleSheet({ fill: { flex: 1 } });

export function ThemedSafeAreaView({
  children,
  edges = ALL_EDGES,
  mode = "padding",
  style,
}: ThemedSafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  // Without a theme the view simply gets no background colour.
  const theme = useThemeSafe()?.theme;
  // An edge that isn't listed gets 0. With `edges` of ["top"] and insets of 47 above and 34 below,
  // the top is 47 and the bottom 0.
  const getInset = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);
  const [top, bottom, left, right] = ALL_EDGES.map(getInset);
  const insetStyle: ViewStyle =
    mode === "padding"
      ? { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right }
      : { marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right };
  return (
    <View
      style={mergeStyles<ViewStyle>(
        styles.fill,
        theme && { backgroundColor: theme.colors.background },
        insetStyle,
        style,
      )}
    >
      {children}
    </View>
  );
}
