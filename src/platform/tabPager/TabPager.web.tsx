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
import { TabPage, type TabPagerProps, type TabPagerRoute } from "./TabPage";

const SCROLL_END_MS = 100;

const scrollerStyle: CSSProperties = {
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

/** Makes all pages except the visible one inert. */
function setInertPages(view: HTMLElement, index: number) {
  for (const [pageIndex, page] of [...view.children].entries())
    (page as HTMLElement).inert = pageIndex !== index;
}

/** Uses scroll snapping, so that swipes don't conflict with lists inside the pages. */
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
  const scroller = useRef<HTMLDivElement>(null);
  const scrollEndTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isProgrammaticScroll = useRef(false);
  const latest = useRef({ routes, index, onIndexChange });
  const [position] = useState(() => new Animated.Value(index));
  const [layout, setLayout] = useState({ width: 0, height: 0, ...initialLayout });
  const [renderedKeys, setRenderedKeys] = useState<Set<string>>(new Set());
  // The visible page renders first, the others with lower priority.
  const rendersAll = useDeferredValue(!lazy, false);

  const current = routes[index]?.key;
  if (current !== undefined && !renderedKeys.has(current))
    setRenderedKeys(new Set([...renderedKeys, current]));

  const renderPages = (pageIndexes: number[]) => {
    const keys = pageIndexes.flatMap((pageIndex) => latest.current.routes[pageIndex]?.key ?? []);
    setRenderedKeys((known) => (keys.every((key) => known.has(key)) ? known : new Set([...known, ...keys])));
  };

  const scrollToIndex = useEffectEvent((behavior: ScrollBehavior = "instant") => {
    const view = scroller.current;
    if (!view) return;
    setInertPages(view, index);
    const left = index * view.clientWidth;
    if (Math.abs(view.scrollLeft - left) < 1) return;
    isProgrammaticScroll.current = true;
    view.scrollTo({ left, behavior });
  });
  useLayoutEffect(() => {
    const view = scroller.current;
    if (!view) return;
    scrollToIndex();
    let width = view.clientWidth;
    const observer = new ResizeObserver(() => {
      // Below another screen the browser resets the scroll position.
      if (!view.clientWidth) isProgrammaticScroll.current = true;
      setLayout({ width: view.clientWidth, height: view.clientHeight });
      if (view.clientWidth === width) return;
      width = view.clientWidth;
      scrollToIndex();
    });
    observer.observe(view);
    return () => {
      isProgrammaticScroll.current = true;
      observer.disconnect();
    };
  }, []);
  const scrollAnimated = useEffectEvent(() => scrollToIndex(animationEnabled ? "smooth" : "instant"));
  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls when the index changes
  useLayoutEffect(() => scrollAnimated(), [index, routes.length]);
  useEffect(() => () => clearTimeout(scrollEndTimer.current), []);

  useLayoutEffect(() => {
    latest.current = { routes, index, onIndexChange };
  });
  // Stable, because it is a prop of the memoised pages.
  const jumpTo = useCallback((key: string) => {
    const { routes, index, onIndexChange } = latest.current;
    const next = routes.findIndex((route) => route.key === key);
    if (next >= 0 && next !== index) onIndexChange(next);
  }, []);

  const handleScrollEnd = () => {
    clearTimeout(scrollEndTimer.current);
    const { scrollLeft = 0, clientWidth = 0 } = scroller.current ?? {};
    const pageIndex = clientWidth ? scrollLeft / clientWidth : Number.NaN;
    // The finger may still be between two pages.
    if (!(Math.abs(pageIndex - Math.round(pageIndex)) < 0.01)) return;
    const { index } = latest.current;
    if (isProgrammaticScroll.current && Math.round(pageIndex) !== index) {
      // The browser interrupted a programmatic scroll.
      scroller.current?.scrollTo({ left: index * clientWidth, behavior: "instant" });
      return;
    }
    isProgrammaticScroll.current = false;
    const key = latest.current.routes[Math.round(pageIndex)]?.key;
    if (key !== undefined) jumpTo(key);
  };
  const handleUserScroll = () => {
    isProgrammaticScroll.current = false;
  };
  const handleScroll = () => {
    const view = scroller.current;
    if (!view?.clientWidth) return;
    const pageIndex = view.scrollLeft / view.clientWidth;
    position.setValue(pageIndex);
    setInertPages(view, Math.round(pageIndex));
    if (!isProgrammaticScroll.current) renderPages([Math.floor(pageIndex), Math.ceil(pageIndex)]);
    clearTimeout(scrollEndTimer.current);
    scrollEndTimer.current = setTimeout(handleScrollEnd, SCROLL_END_MS);
  };

  return (
    <View style={[styles.pager, style]}>
      {routes.length > 0 && renderTabBar({ navigationState, layout, position, jumpTo })}
      <div
        ref={scroller}
        tabIndex={-1}
        style={{ ...scrollerStyle, overflowX: swipeEnabled ? "auto" : "hidden" }}
        onPointerDown={handleUserScroll}
        onWheel={handleUserScroll}
        onScroll={handleScroll}
        onScrollEnd={handleScrollEnd}
      >
        {routes.map((route) => (
          <div key={route.key} style={pageStyle}>
            {rendersAll || renderedKeys.has(route.key) ? (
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
