import type { ReactNode } from "react";
import type { Animated, StyleProp, ViewStyle } from "react-native";

export type TabPagerRoute = { key: string; title?: string };

type State<Route> = { index: number; routes: Route[] };

export type TabPageProps<Route> = { route: Route; jumpTo: (key: string) => void };

/** What the pager tells the bar that is drawn above the pages. */
export type TabBarInputs<Route> = {
  navigationState: State<Route>;
  layout: { width: number; height: number };
  /** The place between the pages, which follows the finger. */
  position: Animated.AnimatedInterpolation<number>;
  jumpTo: (key: string) => void;
};

export type TabPagerProps<Route extends TabPagerRoute> = {
  navigationState: State<Route>;
  onIndexChange: (index: number) => void;
  /** Asked again only when it or the route has changed. */
  renderScene: (props: TabPageProps<Route>) => ReactNode;
  renderTabBar: (props: TabBarInputs<Route>) => ReactNode;
  /** A page is drawn when it is first shown. */
  lazy?: boolean;
  renderLazyPlaceholder?: (props: { route: Route }) => ReactNode;
  swipeEnabled?: boolean;
  /** Off: a page chosen by a press is there at once. */
  animationEnabled?: boolean;
  initialLayout?: { width?: number; height?: number };
  style?: StyleProp<ViewStyle>;
};
