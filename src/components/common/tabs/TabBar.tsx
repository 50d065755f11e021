import { StyleSheet } from "react-native";
import { TabBar as PagerTabBar, TabBarItem, type TabBarProps } from "react-native-tab-view";
import { useColors } from "@/components/common/design/hooks/useColors";
import { flatBar } from "@/components/common/design/tabs/flatBar";
import { TabKeys } from "@/components/common/design/tabs/TabKeys";
import type { TypoLeading, TypoSize, TypoWeight } from "@/components/common/design/tokens/typography";
import type { ColorValue } from "@/components/common/design/utils/resolveColorValue";
import type { AppTabRoute, TabSize, TabStep } from "./records";
import { StepLabel } from "./StepLabel";
import { TabLabel } from "./TabLabel";

export type AppTabBarLook = {
  size?: TabSize;
  /** "compact": every tab as wide as its label. */
  type?: "fill" | "compact";
  /** Of every tab; wins over `type`. */
  tabWidth?: number;
  scrollEnabled?: boolean;
  showTabSeparator?: boolean;
  indicatorPadding?: number;
  /** Takes the place of the bar's padding. */
  indicatorMargin?: number;
  bgColor?: ColorValue;
  /** The labels have a typography of their own and don't read these. */
  tabSize?: TypoSize;
  tabLeading?: TypoLeading;
  tabWeight?: TypoWeight;
};

export type AppTabBarProps = AppTabBarLook & Omit<TabBarProps<AppTabRoute>, keyof AppTabBarLook>;

const styles = StyleSheet.create({ tab: { padding: 0, paddingHorizontal: 10 } });

function getHeight(step?: TabStep): number {
  if (!step) return 46;
  return step.LeftIcon || step.RightIcon ? 48 : 78;
}

/** The app's row of text tabs. The line under the one in front follows the finger. */
export function TabBar({
  size = "small",
  type = "fill",
  tabWidth,
  showTabSeparator = false,
  indicatorPadding,
  indicatorMargin,
  bgColor = "transparent",
  tabSize: _tabSize,
  tabLeading: _tabLeading,
  tabWeight: _tabWeight,
  ...props
}: AppTabBarProps) {
  const { colors, resolveColor } = useColors();
  const { index, routes } = props.navigationState;
  const width = tabWidth ?? (type === "compact" ? "auto" : undefined);
  return (
    <TabKeys>
      <PagerTabBar
        {...props}
        style={[
          flatBar,
          { marginHorizontal: indicatorMargin },
          showTabSeparator && { borderBottomWidth: 1, borderBottomColor: colors.lineGray3 },
        ]}
        contentContainerStyle={!indicatorMargin && { paddingHorizontal: indicatorPadding }}
        indicatorStyle={[
          { backgroundColor: colors.lineGray1, height: 2, marginBottom: -1 },
          indicatorMargin ? { marginLeft: indicatorPadding } : undefined,
        ]}
        tabStyle={[
          styles.tab,
          { minHeight: getHeight(routes[index]?.step), backgroundColor: resolveColor(bgColor) },
          width !== undefined && { width },
        ]}
        renderTabBarItem={({ key, ...item }) => (
          <TabBarItem
            key={key}
            {...item}
            label={({ route, focused }) =>
              route.step ? (
                <StepLabel step={route.step} focused={focused} />
              ) : (
                <TabLabel route={route} focused={focused} size={size} />
              )
            }
          />
        )}
      />
    </TabKeys>
  );
}
