import type { ComponentType } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import {
  TabBar as PagerTabBar,
  type TabBarProps as PagerTabBarProps,
  TabBarIndicator,
  TabBarItem,
} from "react-native-tab-view";
import { useColors } from "./hooks/useColors";
import { Typo, type TypoProps } from "./Typo";
import { TabKeys } from "./tabs/TabKeys";
import { ColorPalette } from "./tokens/colors";

type EssentialIconProps = { focused: boolean; unfocusedColor: string };

function DefaultEssentialIcon({ focused, unfocusedColor }: EssentialIconProps) {
  const { colors } = useColors();
  const backgroundColor = focused ? colors.destructive : unfocusedColor;
  return <View style={{ width: 6, height: 6, borderRadius: 3, backgroundColor }} />;
}

/** `fontColor` is the focused label's. */
export type TabTypoStyle = Omit<TypoProps, "children">;

type TabLabelLook = {
  typoStyle?: TabTypoStyle;
  unfocusedColor?: string;
  renderEssentialIcon?: ComponentType<EssentialIconProps>;
};

type Props = TabLabelLook & { title: string; focused: boolean; essential?: boolean };

const styles = StyleSheet.create({ mark: { position: "absolute", right: -8, top: -2 } });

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

/** The pager's own bar has a colour and a shadow. */
export const { flatBar } = StyleSheet.create({
  flatBar: { backgroundColor: "transparent", elevation: 0, shadowOpacity: 0, boxShadow: "none" },
});

export type TabViewRoute = { key: string; title?: string; essential?: boolean };

export type TabBarLook = TabLabelLook & {
  /** With the bar's bottom line. */
  showIndicator?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  /** Every tab as wide as its label. */
  compact?: boolean;
};

export type TabBarProps = TabBarLook & PagerTabBarProps<TabViewRoute>;

/** The bar above a pager's pages: labels, a line under the one in front that follows the finger. */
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
  return (
    <TabKeys>
      <PagerTabBar
        {...props}
        style={[
          containerStyle,
          flatBar,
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
    </TabKeys>
  );
}

/** A list of tabs may have become shorter than the index says. */
export const clampIndex = (index: number, count: number) => Math.max(0, Math.min(index, count - 1));

export type TabScenes = Record<string, ComponentType<{ route: TabViewRoute; jumpTo: (key: string) => void }>>;

/** The tabs of a `TabView` and the page of each. */
export const createTabConfig = <Scenes extends TabScenes>(routes: TabViewRoute[], scenes: Scenes) => ({
  routes,
  scenes,
});
