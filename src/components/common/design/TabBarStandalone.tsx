/*
 * Shows the tab bar with no pager behind it and so supplies what a pager would: a position that
 * slides to the current index, and a `jumpTo` that turns a route key back into an index. The
 * parent owns that index.
 */
import { useEffect, useState } from "react";
import { Animated, Platform } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { clampIndex, TabBar, type TabBarProps, type TabViewRoute } from "./TabBar";

type Props = Partial<TabBarProps> & {
  currentIndex: number;
  onIndexChange: (index: number) => void;
  tabs: TabViewRoute[];
};

const SLIDE_MS = 200;

/** A tab bar without pages. */
export function TabBarStandalone({ currentIndex, onIndexChange, tabs, ...props }: Props) {
  const index = clampIndex(currentIndex, tabs.length);
  const { width } = useWindowFrame();
  const [position] = useState(() => new Animated.Value(index));
  useEffect(() => {
    // Animated's native driver isn't available on the web.
    const useNativeDriver = Platform.OS !== "web";
    const slide = Animated.timing(position, { toValue: index, duration: SLIDE_MS, useNativeDriver });
    slide.start();
    return () => slide.stop();
  }, [index, position]);

  // Comes after the hooks, which have to run in the same order on each render.
  if (!tabs.length) return null;
  return (
    <TabBar
      navigationState={{ index, routes: tabs }}
      position={position}
      jumpTo={(key) => onIndexChange(tabs.findIndex((tab) => tab.key === key))}
      layout={{ width, height: 0 }}
      {...props}
    />
  );
}
