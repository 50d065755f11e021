import { TabView } from "react-native-tab-view";
import { TabPage, type TabPagerProps, type TabPagerRoute } from "./TabPage";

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
