/*
 * Dresses the tab bar of react-native-tab-view in the app's colours and labels. `TabBar` takes the
 * look settings out of its props, hands the rest to the pager's bar and draws each tab's label
 * through `TabLabel`, which adds a mark to essential tabs. On the web the bar sits in a key
 * handler so that Space works on a tab. Routes and the current index come in from outside; nothing
 * here keeps state.
 */
import type { ComponentType, KeyboardEvent, ReactNode } from "react";
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import {
  TabBar as PagerTabBar,
  type TabBarProps as PagerTabBarProps,
  TabBarIndicator,
  TabBarItem,
} from "react-native-tab-view";
import { useColors } from "./hooks/useColors";
import { Typo, type TypoProps } from "./Typo";
import { ColorPalette } from "./tokens/colors";

type EssentialIconProps = { focused: boolean; unfocusedColor: string };

function DefaultEssentialIcon({ focused, unfocusedColor }: EssentialIconProps) {
  const { colors } = useColors();
  const backgroundColor = focused ? colors.destructive : unfocusedColor;
  return <View style={{ width: 6, height: 6, borderRadius: 3, backgroundColor }} />;
}

/** `fontColor` applies to the focused label. */
export type TabTypoStyle = Omit<TypoProps, "children">;

type TabLabelLook = {
  typoStyle?: TabTypoStyle;
  unfocusedColor?: string;
  renderEssentialIcon?: ComponentType<EssentialIconProps>;
};

type Props = TabLabelLook & { title: string; focused: boolean; essential?: boolean };

/**
 * `mark` is positioned absolutely, so it doesn't widen the label. `contents` lets the web wrapper
 * catch keys without a box of its own.
 */
const styles = StyleSheet.create({
  mark: { position: "absolute", right: -8, top: -2 },
  keys: { display: "contents" },
});

/**
 * The defaults inside `typoStyle` fill in one by one, so passing just `size` keeps the semibold
 * weight. `fontColor` is pulled out of the rest because an unfocused label takes `unfocusedColor`
 * instead.
 */
function TabLabel({
  title,
  focused,
  essential = false,
  typoStyle: { size = "base", weight = "semibold", fontColor = "primary", ...typoStyle } = {},
  unfocusedColor = ColorPalette.gray[500],
  renderEssentialIcon: EssentialIcon = DefaultEssentialIcon,
}: Props) {
  return (
    <View>
      <Typo
        {...typoStyle}
        size={size}
        weight={weight}
        fontColor={focused ? fontColor : unfocusedColor}
        numberOfLines={1}
      >
        {title}
      </Typo>
      {essential && (
        <View style={styles.mark}>
          <EssentialIcon focused={focused} unfocusedColor={unfocusedColor} />
        </View>
      )}
    </View>
  );
}

/** The pager's tabs handle Enter only, and Space would scroll the page. */
const tabKeys: object = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    // Key events bubble up to the wrapper, so `target` is the element that had the focus, which
    // need not be a tab.
    const tab = event.target as HTMLElement;
    if (event.key !== " " || tab.getAttribute("role") !== "tab") return;
    event.preventDefault();
    // A held key repeats its event: scrolling stays blocked, but the tab is clicked once.
    if (!event.repeat) tab.click();
  },
};

export const TabKeyHandler = ({ children }: { children: ReactNode }) =>
  Platform.OS === "web" ? (
    <View style={styles.keys} {...tabKeys}>
      {children}
    </View>
  ) : (
    children
  );

/**
 * Takes away background and shadow; `elevation` is Android's shadow and `shadowOpacity` belongs to
 * iOS.
 */
export const { flatTabBarStyle } = StyleSheet.create({
  flatTabBarStyle: { backgroundColor: "transparent", elevation: 0, shadowOpacity: 0, boxShadow: "none" },
});

export type TabViewRoute = { key: string; title?: string; essential?: boolean };

export type TabBarLook = TabLabelLook & {
  /** Also hides the bar's bottom border. */
  showIndicator?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  /** Sizes each tab to its label. */
  compact?: boolean;
};

export type TabBarProps = TabBarLook & PagerTabBarProps<TabViewRoute>;

export function TabBar({
  showIndicator = true,
  containerStyle,
  indicatorStyle,
  tabStyle,
  compact = false,
  typoStyle,
  unfocusedColor,
  renderEssentialIcon,
  ...props
}: TabBarProps) {
  const { colors } = useColors();
  const look = { typoStyle, unfocusedColor, renderEssentialIcon };
  // Order matters in these arrays: the flat style and the indicator's colour, height and margin
  // come after the caller's and win. The margin of -1 moves the indicator down over the bottom
  // border, which is 1 thick. `key` is taken out of the item because React wants it passed
  // directly, not in a spread.
  return (
    <TabKeyHandler>
      <PagerTabBar
        {...props}
        style={[
          containerStyle,
          flatTabBarStyle,
          showIndicator && { borderBottomWidth: 1, borderBottomColor: colors.border },
        ]}
        indicatorStyle={[indicatorStyle, { backgroundColor: colors.primary, height: 2, marginBottom: -1 }]}
        tabStyle={[tabStyle, compact && { width: "auto" }]}
        renderIndicator={(indicator) => showIndicator && <TabBarIndicator {...indicator} />}
        renderTabBarItem={({ key, ...item }) => (
          <TabBarItem
            key={key}
            {...item}
            label={({ route, focused }) => (
              <TabLabel {...look} title={route.title ?? ""} essential={route.essential} focused={focused} />
            )}
          />
        )}
      />
    </TabKeyHandler>
  );
}

/** The list of tabs can shrink while `index` stays. */
export const clampIndex = (index: number, count: number) => Math.max(0, Math.min(index, count - 1));

export type TabScenes = Record<string, ComponentType<{ route: TabViewRoute; jumpTo: (key: string) => void }>>;

/**
 * Returns both as they are; the type parameter keeps the exact scene keys for the caller's type
 * checks.
 */
export const createTabConfig = <Scenes extends TabScenes>(routes: TabViewRoute[], scenes: Scenes) => ({
  routes,
  scenes,
});
