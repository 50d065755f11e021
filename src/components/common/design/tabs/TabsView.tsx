/*
 * Shows a bar of tabs above a pager with a page for each. The component holds the selected index
 * itself: `initialValue` and `initialIndex` only seed it, and from then on the pager's
 * `onIndexChange` updates it and informs the caller. The bar is drawn by `TabsBarItem`, with a
 * line under the selected tab in the underline variant.
 */
import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { TabBar, TabBarIndicator } from "react-native-tab-view";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { TabPager } from "@/platform/tabPager/TabPager";
import type { TabBarInputs, TabPageProps, TabPagerProps } from "@/platform/tabPager/tabPagerProps";
import { flatBar } from "./flatBar";
import { getInitialTabIndex } from "./getInitialTabIndex";
import type { TabsRoute, TabsVariant, TabsWidth } from "./records";
import { TabsBarItem } from "./TabsBarItem";

/**
 * The props left out are those that `TabsView` fills in itself.
 */
type PagerProps = Omit<
  TabPagerProps<TabsRoute>,
  "navigationState" | "onIndexChange" | "renderScene" | "renderTabBar" | "style"
>;

export type TabsViewProps = PagerProps & {
  tabs: TabsRoute[];
  initialValue?: string;
  /** Counts when `initialValue` names no tab. */
  initialIndex?: number;
  onIndexChange?: (index: number) => void;
  onValueChange?: (key: string) => void;
  variant?: TabsVariant;
  tabWidth?: TabsWidth;
  /**
   * Whether the bar scrolls, not the pages. Unless given, it is true for pills and false for the
   * underline.
   */
  scrollEnabled?: boolean;
  /** The bar's. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Defined outside the component so the pager gets the same function on every render.
 */
const renderScene = ({ route, jumpTo }: TabPageProps<TabsRoute>) => route.renderComponent({ jumpTo });

/** Tabs with a page each. */
export function TabsView({
  tabs,
  initialValue,
  initialIndex,
  onIndexChange,
  onValueChange,
  variant = "underline",
  tabWidth = "fill",
  scrollEnabled = variant === "pill",
  style,
  ...props
}: TabsViewProps) {
  const [ownIndex, setOwnIndex] = useState(() => getInitialTabIndex({ tabs, initialValue, initialIndex }));
  const { colors } = useColors();
  const { width } = useWindowFrame();
  const isPill = variant === "pill";
  // Tabs may be removed while one is open. With index 3 and only two tabs left, the first is
  // shown; `ownIndex` stays 3, and the caller isn't told of the switch.
  const index = tabs[ownIndex] ? ownIndex : 0;
  const indicatorColor = tabs[index]?.error ? colors.destructive : colors.primary;

  // Pills and tabs of "fit" width size themselves to their content through a width of "auto", and
  // pills draw no indicator. `key` is taken out of the item's props because React wants it passed
  // directly, not inside a spread.
  const renderBar = (bar: TabBarInputs<TabsRoute>) => (
    <TabBar
      {...bar}
      gap={isPill ? 4 : undefined}
      scrollEnabled={scrollEnabled}
      style={[flatBar, isPill && { borderBottomWidth: 0, paddingHorizontal: 0 }, style]}
      tabStyle={(isPill || tabWidth === "fit") && { width: "auto" }}
      indicatorStyle={{ backgroundColor: indicatorColor, height: 2 }}
      renderIndicator={(indicator) => !isPill && <TabBarIndicator {...indicator} />}
      renderTabBarItem={({ key, ...item }) => <TabsBarItem key={key} {...item} variant={variant} />}
    />
  );
  return (
    <TabPager
      {...props}
      navigationState={{ index, routes: tabs }}
      initialLayout={{ width }}
      renderScene={renderScene}
      renderTabBar={renderBar}
      onIndexChange={(next) => {
        // The index is stored before the callbacks run, and the caller can follow the change by
        // position or by key.
        setOwnIndex(next);
        onIndexChange?.(next);
        onValueChange?.(tabs[next]?.key ?? "");
      }}
    />
  );
}
