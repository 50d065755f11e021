import { TabView } from "react-native-tab-view";
import { TabPage } from "./TabPage";
import type { TabPagerProps, TabPagerRoute } from "./tabPagerProps";

/** Pages side by side, changed by a swipe or by the bar above them. */
export function TabPager<Route extends TabPagerRoute>({
  renderScene,
  renderTabBar,
  ...props
}: TabPagerProps<Route>) {
  return (
    <TabView
      {...props}
      renderTabBar={(bar) => bar.navigationState.routes.length > 0 && renderTabBar(bar)}
      renderScene={({ route, jumpTo }) => <TabPage route={route} jumpTo={jumpTo} render={renderScene} />}
    />
  );
}
