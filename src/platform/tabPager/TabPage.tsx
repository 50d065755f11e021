import { memo, type ReactNode } from "react";
import type { Animated, StyleProp, ViewStyle } from "react-native";

export type TabPagerRoute = { key: string; title?: string };

type State<Route> = { index: number; routes: Route[] };

export type TabPageProps<Route> = { route: Route; jumpTo: (key: string) => void };

export type TabBarInputs<Route> = {
  navigationState: State<Route>;
  layout: { width: number; height: number };
  /** The current scroll position in pages. */
  position: Animated.AnimatedInterpolation<number>;
  jumpTo: (key: string) => void;
};

export type TabPagerProps<Route extends TabPagerRoute> = {
  navigationState: State<Route>;
  onIndexChange: (index: number) => void;
  /** Memoised, so it is only called again if it or the route changes. */
  renderScene: (props: TabPageProps<Route>) => ReactNode;
  renderTabBar: (props: TabBarInputs<Route>) => ReactNode;
  /** Renders a page when it is first shown. */
  lazy?: boolean;
  renderLazyPlaceholder?: (props: { route: Route }) => ReactNode;
  swipeEnabled?: boolean;
  /** Whether pressing a tab scrolls to its page. */
  animationEnabled?: boolean;
  initialLayout?: { width?: number; height?: number };
  style?: StyleProp<ViewStyle>;
};

type Props<Route> = TabPageProps<Route> & { render: (props: TabPageProps<Route>) => ReactNode };

/** Memoised, because the pager renders whenever the index changes. */
export const TabPage = memo(function TabPage({ render, ...props }: Props<unknown>) {
  return render(props);
}) as <Route>(props: Props<Route>) => ReactNode;
