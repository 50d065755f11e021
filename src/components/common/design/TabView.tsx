/*
 * Shows pages with a tab bar, one scene per route key. The index comes from the parent when
 * `index` is given and from own state otherwise, and is clamped before the pager gets it: index 3
 * with two routes becomes 1. When the pager reports a new index, `onIndexChange` is told in both
 * cases, but state is set just in the uncontrolled one.
 */
import { useState } from "react";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { TabPagerProps } from "@/platform/tabPager/TabPage";
import { TabPager } from "@/platform/tabPager/TabPager";
import { clampIndex, TabBar, type TabBarProps, type TabScenes, type TabViewRoute } from "./TabBar";

type PagerProps = Omit<
  TabPagerProps<TabViewRoute>,
  "navigationState" | "onIndexChange" | "renderScene" | "renderTabBar"
>;

type Props = PagerProps & {
  routes: TabViewRoute[];
  /** Pages by route key. */
  scenes: TabScenes;
  initialIndex?: number;
  /** Makes the view controlled. */
  index?: number;
  onIndexChange?: (index: number) => void;
  /**
   * Overrides what the pager passes to the bar, except `compact`, which is set after it.
   */
  tabBarProps?: Partial<TabBarProps>;
  compact?: boolean;
  tabBarVisible?: boolean;
};

export function TabView({
  routes,
  scenes,
  initialIndex = 0,
  index,
  onIndexChange,
  tabBarProps,
  compact = false,
  tabBarVisible = true,
  ...props
}: Props) {
  const [ownIndex, setOwnIndex] = useState(initialIndex);
  const { width } = useWindowFrame();
  return (
    <TabPager
      {...props}
      navigationState={{ index: clampIndex(index ?? ownIndex, routes.length), routes }}
      initialLayout={{ width }}
      onIndexChange={(next) => {
        if (index === undefined) setOwnIndex(next);
        onIndexChange?.(next);
      }}
      renderScene={({ route, jumpTo }) => {
        // A route key without a scene renders nothing.
        const Scene = scenes[route.key];
        return Scene && <Scene route={route} jumpTo={jumpTo} />;
      }}
      renderTabBar={(bar) => tabBarVisible && <TabBar {...bar} {...tabBarProps} compact={compact} />}
    />
  );
}
