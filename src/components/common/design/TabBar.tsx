import type { StyleProp, ViewStyle } from "react-native";
import {
  TabBar as PagerTabBar,
  type TabBarProps as PagerTabBarProps,
  TabBarIndicator,
  TabBarItem,
} from "react-native-tab-view";
import { useColors } from "./hooks/useColors";
import { flatBar } from "./tabs/flatBar";
import { TabKeys } from "./tabs/TabKeys";
import { TabLabel, type TabLabelLook } from "./tabs/TabLabel";

export type TabViewRoute = { key: string; title?: string; essential?: boolean };

export type TabBarLook = TabLabelLook & {
  /** With the bar's bottom line. */
  showIndicator?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  /** Every tab as wide as its label. */
  compact?: boolean;
};

export type TabBarProps = TabBarLook & PagerTabBarProps<TabViewRoute>;

/** The bar above a pager's pages: labels, a line under the one in front that follows the finger. */
export function TabBar({
  showIndicator = true,
  containerStyle,
  indicatorStyle,
  tabStyle,
  compact = false,
  typoStyle,
  unfocusedColor,
  renderEssentialIcon,
  ...props
}: TabBarProps) {
  const { colors } = useColors();
  const look = { typoStyle, unfocusedColor, renderEssentialIcon };
  return (
    <TabKeys>
      <PagerTabBar
        {...props}
        style={[
          containerStyle,
          flatBar,
          showIndicator && { borderBottomWidth: 1, borderBottomColor: colors.border },
        ]}
        indicatorStyle={[indicatorStyle, { backgroundColor: colors.primary, height: 2, marginBottom: -1 }]}
        tabStyle={[tabStyle, compact && { width: "auto" }]}
        renderIndicator={(indicator) => showIndicator && <TabBarIndicator {...indicator} />}
        renderTabBarItem={({ key, ...item }) => (
          <TabBarItem
            key={key}
            {...item}
            label={({ route, focused }) => (
              <TabLabel {...look} title={route.title ?? ""} essential={route.essential} focused={focused} />
            )}
          />
        )}
      />
    </TabKeys>
  );
}
