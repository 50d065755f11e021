import { useState } from "react";
import { clampIndex } from "@/components/common/design/TabBar";
import type { TabPageProps, TabPagerProps } from "@/platform/tabPager/TabPage";
import { TabPager } from "@/platform/tabPager/TabPager";
import { type AppTabBarLook, type AppTabRoute, TabBar } from "./TabBar";

type PagerProps = Omit<
  TabPagerProps<AppTabRoute>,
  "navigationState" | "onIndexChange" | "renderScene" | "renderTabBar"
>;

export type AppTabsProps = PagerProps &
  Omit<AppTabBarLook, "bgColor"> & {
    tabs: AppTabRoute[];
    initialIndex?: number;
    /** Makes the tabs controlled. */
    customIndex?: number;
    setCustomIndex?: (index: number) => void;
    onIndexChange?: (index: number) => void;
  };

const renderScene = ({ route, jumpTo }: TabPageProps<AppTabRoute>) => route.renderComponent({ jumpTo });

export function Tabs({
  tabs,
  initialIndex = 0,
  customIndex,
  setCustomIndex,
  onIndexChange,
  size,
  type,
  tabWidth,
  scrollEnabled,
  showTabSeparator,
  indicatorPadding,
  indicatorMargin,
  tabSize,
  tabLeading,
  tabWeight,
  ...props
}: AppTabsProps) {
  const [ownIndex, setOwnIndex] = useState(initialIndex);
  const look = {
    size,
    type,
    tabWidth,
    scrollEnabled,
    showTabSeparator,
    indicatorPadding,
    indicatorMargin,
    tabSize,
    tabLeading,
    tabWeight,
  };
  return (
    <TabPager
      {...props}
      navigationState={{ index: clampIndex(customIndex ?? ownIndex, tabs.length), routes: tabs }}
      renderScene={renderScene}
      renderTabBar={(bar) => <TabBar {...bar} {...look} />}
      onIndexChange={(next) => {
        setOwnIndex(next);
        setCustomIndex?.(next);
        onIndexChange?.(next);
      }}
    />
  );
}
