import {
  type CSSProperties,
  useCallback,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { Animated, StyleSheet, View } from "react-native";
import { TabPage } from "./TabPage";
import type { TabPagerProps, TabPagerRoute } from "./tabPagerProps";

const STILL_MS = 100;

const stripStyle: CSSProperties = {
  display: "flex",
  flex: 1,
  minHeight: 0,
  overflowY: "hidden",
  scrollSnapType: "x mandatory",
  overscrollBehaviorX: "contain",
  scrollbarWidth: "none",
};
const pageStyle: CSSProperties = {
  display: "flex",
  flexDirection: "column",
  flex: "0 0 100%",
  minWidth: 0,
  overflow: "hidden",
  scrollSnapAlign: "start",
  scrollSnapStop: "always",
};
const styles = StyleSheet.create({ pager: { flex: 1, overflow: "hidden" } });

/** Only the page in view takes touches, focus and the screen reader. */
function leaveReachable(view: HTMLElement, index: number) {
  for (const [place, page] of [...view.children].entries()) (page as HTMLElement).inert = place !== index;
}

/**
 * Pages side by side, changed by a swipe or by the bar above them. The browser's own scrolling moves them, so that
 * a swipe never fights with a list that lies in a page.
 */
export function TabPager<Route extends TabPagerRoute>({
  navigationState,
  onIndexChange,
  renderScene,
  renderTabBar,
  lazy = false,
  renderLazyPlaceholder,
  swipeEnabled = true,
  animationEnabled = true,
  initialLayout,
  style,
}: TabPagerProps<Route>) {
  const { index, routes } = navigationState;
  const strip = useRef<HTMLDivElement>(null);
  const stillness = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isJumping = useRef(false);
  const latest = useRef({ routes, index, onIndexChange });
  const [position] = useState(() => new Animated.Value(index));
  const [layout, setLayout] = useState({ width: 0, height: 0, ...initialLayout });
  const [entered, setEntered] = useState<Set<string>>(new Set());
  // The page in front comes first; the others follow when there is time.
  const drawsAll = useDeferredValue(!lazy, false);

  const current = routes[index]?.key;
  if (current !== undefined && !entered.has(current)) setEntered(new Set([...entered, current]));

  const enter = (places: number[]) => {
    const keys = places.flatMap((place) => latest.current.routes[place]?.key ?? []);
    setEntered((known) => (keys.every((key) => known.has(key)) ? known : new Set([...known, ...keys])));
  };

  const followIndex = useEffectEvent((behavior: ScrollBehavior = "instant") => {
    const view = strip.current;
    if (!view) return;
    leaveReachable(view, index);
    const left = index * view.clientWidth;
    if (Math.abs(view.scrollLeft - left) < 1) return;
    isJumping.current = true;
    view.scrollTo({ left, behavior });
  });
  useLayoutEffect(() => {
    const view = strip.current;
    if (!view) return;
    followIndex();
    let width = view.clientWidth;
    const observer = new ResizeObserver(() => {
      // Under another screen the browser forgets where the pages stood. That is nobody's choice either.
      if (!view.clientWidth) isJumping.current = true;
      setLayout({ width: view.clientWidth, height: view.clientHeight });
      if (view.clientWidth === width) return;
      width = view.clientWidth;
      followIndex();
    });
    observer.observe(view);
    return () => {
      isJumping.current = true;
      observer.disconnect();
    };
  }, []);
  const animate = useEffectEvent(() => followIndex(animationEnabled ? "smooth" : "instant"));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pages follow the index
  useLayoutEffect(() => animate(), [index, routes.length]);
  useEffect(() => () => clearTimeout(stillness.current), []);

  useLayoutEffect(() => {
    latest.current = { routes, index, onIndexChange };
  });
  // Pages hold on to it: with a new one they would be drawn again.
  const jumpTo = useCallback((key: string) => {
    const { routes, index, onIndexChange } = latest.current;
    const next = routes.findIndex((route) => route.key === key);
    if (next >= 0 && next !== index) onIndexChange(next);
  }, []);

  const settle = () => {
    clearTimeout(stillness.current);
    const { scrollLeft = 0, clientWidth = 0 } = strip.current ?? {};
    const place = clientWidth ? scrollLeft / clientWidth : Number.NaN;
    // A finger may rest between two pages.
    if (!(Math.abs(place - Math.round(place)) < 0.01)) return;
    const { index } = latest.current;
    if (isJumping.current && Math.round(place) !== index) {
      // A busy page holds the move up before it has begun. That is nobody's choice.
      strip.current?.scrollTo({ left: index * clientWidth, behavior: "instant" });
      return;
    }
    isJumping.current = false;
    const key = latest.current.routes[Math.round(place)]?.key;
    if (key !== undefined) jumpTo(key);
  };
  const takeOver = () => {
    isJumping.current = false;
  };
  const handleScroll = () => {
    const view = strip.current;
    if (!view?.clientWidth) return;
    const place = view.scrollLeft / view.clientWidth;
    position.setValue(place);
    leaveReachable(view, Math.round(place));
    if (!isJumping.current) enter([Math.floor(place), Math.ceil(place)]);
    clearTimeout(stillness.current);
    stillness.current = setTimeout(settle, STILL_MS);
  };

  return (
    <View style={[styles.pager, style]}>
      {routes.length > 0 && renderTabBar({ navigationState, layout, position, jumpTo })}
      <div
        ref={strip}
        tabIndex={-1}
        style={{ ...stripStyle, overflowX: swipeEnabled ? "auto" : "hidden" }}
        onPointerDown={takeOver}
        onWheel={takeOver}
        onScroll={handleScroll}
        onScrollEnd={settle}
      >
        {routes.map((route) => (
          <div key={route.key} style={pageStyle}>
            {drawsAll || entered.has(route.key) ? (
              <TabPage route={route} jumpTo={jumpTo} render={renderScene} />
            ) : (
              renderLazyPlaceholder?.({ route })
            )}
          </div>
        ))}
      </div>
    </View>
  );
}
