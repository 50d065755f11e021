/*
 * Renders tabs in two forms, chosen by whether a `tabs` array is passed. With the array, the pager
 * draws the bar and the pages, and this code keeps the active index, which changes when the pager
 * reports a new one. Without it, the children form a row that shares the selected value through
 * `TabsContext`. Underline items there report their position and error state back, and these place
 * and colour the sliding line. Both forms own their selection: the initial props count on the
 * first render, and later changes reach the parent through callbacks.
 */
import { Children, isValidElement, type ReactNode, useCallback, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { type CSSTransitionProperties } from "react-native-reanimated";
import { TabBar, TabBarIndicator, type TabBarItemProps } from "react-native-tab-view";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { TabBarInputs, TabPageProps, TabPagerProps } from "@/platform/tabPager/TabPage";
import { TabPager } from "@/platform/tabPager/TabPager";
import { useColors } from "./hooks/useColors";
import { flatTabBarStyle } from "./TabBar";
import {
  TabsContext,
  type TabsItemLayout,
  type TabsRoute,
  TabsTrigger,
  type TabsVariant,
  type TabsWidth,
} from "./TabsItem";

/**
 * Only `key` is needed of a tab here, so the lookup works with lists other than `TabsRoute[]`.
 */
type Options = { tabs: { key: string }[]; initialValue?: string; initialIndex?: number };

/**
 * A matching `initialValue` wins, then an `initialIndex` that exists, then 0. With three tabs, an
 * unknown value and `initialIndex` 5, `tabs[5]` is undefined, so the result is 0. An empty list
 * also gives 0, so the result need not point at a tab.
 */
export function getInitialTabIndex({ tabs, initialValue, initialIndex = 0 }: Options): number {
  // An empty `initialValue` counts as none given and is not looked up.
  const named = initialValue ? tabs.findIndex(({ key }) => key === initialValue) : -1;
  if (named >= 0) return named;
  return tabs[initialIndex] ? initialIndex : 0;
}

type Props = Omit<TabBarItemProps<TabsRoute>, "icon" | "badge"> & { variant: TabsVariant };

const tabsBarItemStyles = StyleSheet.create({ cell: { width: "100%", height: "100%" } });

/** Measured by the pager's bar, which positions the indicator. */
function TabsBarItem({ route, navigationState, defaultTabWidth, style, onLayout, onPress, variant }: Props) {
  // A width already in the style, such as the "auto" that `TabsView` sets for pills and "fit",
  // must win. `defaultTabWidth` fills in only when there is none.
  const { width } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      collapsable={false}
      onLayout={onLayout}
      style={[style, width === undefined && defaultTabWidth !== undefined && { width: defaultTabWidth }]}
    >
      <TabsTrigger
        label={route.label ?? route.title ?? route.key}
        selected={navigationState.routes[navigationState.index]?.key === route.key}
        variant={variant}
        icon={route.leftIcon}
        badge={route.badge}
        error={route.error}
        essentialIcon={route.essentialIcon}
        onPress={onPress}
        style={variant === "underline" && tabsBarItemStyles.cell}
      />
    </View>
  );
}

/**
 * The omitted props are the ones `TabsView` sets itself. The remaining pager props pass straight
 * through.
 */
type PagerProps = Omit<
  TabPagerProps<TabsRoute>,
  "navigationState" | "onIndexChange" | "renderScene" | "renderTabBar" | "style"
>;

type TabsViewProps = PagerProps & {
  tabs: TabsRoute[];
  initialValue?: string;
  /** Used when `initialValue` matches no tab. */
  initialIndex?: number;
  /**
   * Called before `onValueChange`, with the same change as an index instead of a key.
   */
  onIndexChange?: (index: number) => void;
  onValueChange?: (key: string) => void;
  variant?: TabsVariant;
  tabWidth?: TabsWidth;
  scrollEnabled?: boolean;
  /** Style of the bar. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Defined outside the component, so the pager gets the same function on each render. A page
 * receives `jumpTo` and nothing else.
 */
const renderScene = ({ route, jumpTo }: TabPageProps<TabsRoute>) => route.renderComponent({ jumpTo });

function TabsView({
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
  // The initialiser runs once, so a later change of `initialValue` or `initialIndex` doesn't move
  // the selection.
  const [ownIndex, setOwnIndex] = useState(() => getInitialTabIndex({ tabs, initialValue, initialIndex }));
  const { colors } = useColors();
  const { width } = useWindowFrame();
  const isPill = variant === "pill";
  // `tabs` may shrink while a later tab is active. With `ownIndex` 3 and two tabs left, the first
  // tab is shown. The state itself stays 3, so that index is active again if the list grows back.
  const index = tabs[ownIndex] ? ownIndex : 0;
  const indicatorColor = tabs[index]?.error ? colors.destructive : colors.primary;

  // The pager's inputs are spread first, so the props below override them. Pills draw no
  // indicator, because their own background marks the selection.
  const renderBar = (bar: TabBarInputs<TabsRoute>) => (
    <TabBar
      {...bar}
      gap={isPill ? 4 : undefined}
      scrollEnabled={scrollEnabled}
      style={[flatTabBarStyle, isPill && { borderBottomWidth: 0, paddingHorizontal: 0 }, style]}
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
        // The pager is controlled by `index`, so without this update it would be held at the old
        // tab.
        setOwnIndex(next);
        onIndexChange?.(next);
        // Reports an empty string if no tab has this index.
        onValueChange?.(tabs[next]?.key ?? "");
      }}
    />
  );
}

type TabsSelectorProps = {
  children?: ReactNode;
  initialValue?: string;
  onValueChange?: (value: string) => void;
  variant?: TabsVariant;
  tabWidth?: TabsWidth;
  style?: StyleProp<ViewStyle>;
};

/**
 * Animates `left` and `width` when the selected item changes, so the line slides and stretches to
 * its new place in 200 ms.
 */
const slide: CSSTransitionProperties = { transitionProperty: ["left", "width"], transitionDuration: 200 };

const tabsSelectorStyles = StyleSheet.create({
  underline: { flexDirection: "row", alignItems: "flex-end", position: "relative" },
  pill: { flexDirection: "row", alignItems: "center", gap: 4 },
  line: { position: "absolute", bottom: 0, height: 2, pointerEvents: "none" },
});

/**
 * Finds the selected value when no `initialValue` is given. `Children.toArray` drops null and
 * booleans, so conditional children before the first tab do no harm. Only the first element is
 * asked: if it has no `value`, the result is an empty string, even if a later child has one.
 */
function getFirstChildValue(children: ReactNode): string {
  const first = Children.toArray(children).find((child) => isValidElement<{ value?: string }>(child));
  return (isValidElement<{ value?: string }>(first) && first.props.value) || "";
}

/** Tabs without pages. */
function TabsSelector({
  children,
  initialValue,
  onValueChange,
  variant = "underline",
  tabWidth = "fill",
  style,
}: TabsSelectorProps) {
  const { colors } = useColors();
  // Because of `??`, an explicit empty string is kept and can start the row with no tab selected.
  const [value, setValue] = useState(() => initialValue ?? getFirstChildValue(children));
  // Keyed by the item's `value`, so values must be unique within a row. Two items with the same
  // one would overwrite each other's position.
  const [layouts, setLayouts] = useState<Record<string, TabsItemLayout>>({});
  const [errors, setErrors] = useState<Record<string, boolean>>({});

  // Items report after every layout, so only a real change may set state.
  const registerItemLayout = useCallback((item: string, { x, width }: TabsItemLayout) => {
    // Returning the same object makes React skip the update. A new object each time would render
    // again after every report.
    setLayouts((known) =>
      known[item]?.x === x && known[item]?.width === width ? known : { ...known, [item]: { x, width } },
    );
  }, []);
  // Stable through `useCallback`, because the items' effects depend on it and would otherwise run
  // after each render.
  const registerItemError = useCallback((item: string, error: boolean) => {
    setErrors((known) => (known[item] === error ? known : { ...known, [item]: error }));
  }, []);

  // Pressing the tab that is already selected calls `onValueChange` again.
  const select = (next: string) => {
    setValue(next);
    onValueChange?.(next);
  };
  // Undefined until the selected item has reported its layout, so the line isn't drawn at a wrong
  // place first. It also stays undefined for pills and for a value that no item has.
  const line = variant === "underline" ? layouts[value] : undefined;
  return (
    <TabsContext
      value={{
        value,
        onValueChange: select,
        variant,
        tabWidth,
        ...(variant === "underline" && { registerItemLayout, registerItemError }),
      }}
    >
      <View accessibilityRole="tablist" style={[tabsSelectorStyles[variant], style]}>
        {children}
        {line && (
          <Animated.View
            style={[
              tabsSelectorStyles.line,
              slide,
              {
                left: line.x,
                width: line.width,
                backgroundColor: errors[value] ? colors.destructive : colors.primary,
              },
            ]}
          />
        )}
      </View>
    </TabsContext>
  );
}

/**
 * The presence of an array decides, not its length: an empty `tabs` still picks the pager, while
 * `tabs: undefined` picks the row.
 */
export type TabsProps = TabsViewProps | TabsSelectorProps;

/** With `tabs`, a bar with pages; else a row of `TabsItem`. Most screens use `tabs/Tabs`. */
export const Tabs = (props: TabsProps) =>
  "tabs" in props && Array.isArray(props.tabs) ? (
    <TabsView {...props} />
  ) : (
    <TabsSelector {...(props as TabsSelectorProps)} />
  );
