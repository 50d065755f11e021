/*
 * Adapts a tab of the pager's bar to `TabsTrigger`: it derives the label and the selected state
 * from the route and the navigation state, and wraps the trigger in a view that reports its
 * layout. That view must not be collapsed, as Android could otherwise drop it and leave nothing to
 * measure.
 */
import { StyleSheet, View } from "react-native";
import type { TabBarItemProps } from "react-native-tab-view";
import type { TabsRoute, TabsVariant } from "./records";
import { TabsTrigger } from "./TabsTrigger";

type Props = Omit<TabBarItemProps<TabsRoute>, "icon" | "badge"> & { variant: TabsVariant };

const styles = StyleSheet.create({ cell: { width: "100%", height: "100%" } });

/** A tab in the pager's bar, which measures it to place the line. */
export function TabsBarItem({
  route,
  navigationState,
  defaultTabWidth,
  style,
  onLayout,
  onPress,
  variant,
}: Props) {
  // The default width fills in only when the style has none. A width of "auto" counts as one, so
  // tabs sized to their content stay that way.
  const { width } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      collapsable={false}
      onLayout={onLayout}
      style={[style, width === undefined && defaultTabWidth !== undefined && { width: defaultTabWidth }]}
    >
      <TabsTrigger
        label={route.label ?? route.title ?? route.key}
        selected={navigationState.routes[navigationState.index]?.key === route.key}
        variant={variant}
        icon={route.leftIcon}
        badge={route.badge}
        error={route.error}
        essentialIcon={route.essentialIcon}
        onPress={onPress}
        style={variant === "underline" && styles.cell}
      />
    </View>
  );
}
