/*
 * Draws the tab bar of react-native-tab-view with the app's labels and colours. `TabBar` takes the
 * look out of its props, turns it into styles and passes the rest on to the pager's bar. The route
 * decides the label of its tab: with a `step` it gets `StepLabel`, otherwise `TabLabel`. The step
 * of the active route also sets the minimum height of the tabs, so the bar can change its height
 * with the selection.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { TabBar as PagerTabBar, TabBarItem, type TabBarProps } from "react-native-tab-view";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { flatTabBarStyle, TabKeyHandler } from "@/components/common/design/TabBar";
import { Typo } from "@/components/common/design/Typo";
import type { TypoLeading, TypoSize, TypoWeight } from "@/components/common/design/tokens/typography";
import type { ColorValue } from "@/components/common/design/utils/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type TabStep = {
  TopIcon?: ReactNode;
  LeftIcon?: ReactNode;
  RightIcon?: ReactNode;
  title?: string;
  subTitle?: string;
  required: boolean;
};

export type AppTabRoute = {
  key: string;
  title?: string;
  /**
   * Gets `jumpTo`, so a page can switch to another tab by that tab's `key`.
   */
  renderComponent: (props: { jumpTo: (key: string) => void }) => ReactNode;
  /** Shows a dot beside the title. */
  hasUpdate?: boolean;
  /** Replaces the title. */
  step?: TabStep;
};

/**
 * `string & {}` accepts other strings without hiding "small" from the editor's suggestions; in
 * `TabLabel` they give the text size "base".
 */
type TabSize = "small" | (string & {});

type StepLabelProps = { step: TabStep; focused: boolean };

const text = { size: "sm", leading: "none", weight: "semibold" } as const;

/** The label of a step in a multi-step form. */
function StepLabel({ step, focused }: StepLabelProps) {
  const { TopIcon, LeftIcon, RightIcon, title = "", subTitle = "", required } = step;
  const textColor = focused ? "primary" : "lineGray1";
  const iconColor = focused ? "primary" : "lineGray3";
  // Gives back a missing element as it is, so a lone left or right icon leaves the other place
  // empty.
  const icon = (element: TabStep["TopIcon"], width: number) =>
    element && (
      <ThemedIcon color={iconColor} width={width}>
        {element}
      </ThemedIcon>
    );
  const subTitleLine = (
    <HStack alignItems="center" gap={2}>
      <Typo {...text} fontColor={textColor}>
        {subTitle}
      </Typo>
      {required && (
        <Typo {...text} fontColor="brandStroke">
          *
        </Typo>
      )}
    </HStack>
  );

  // The icons decide the layout, top before sides: with both, `LeftIcon` and `RightIcon` aren't
  // drawn. The title is left for steps without icons.
  if (TopIcon) {
    return (
      <VStack alignItems="center" gap={8}>
        {icon(TopIcon, 24)}
        {subTitleLine}
      </VStack>
    );
  }
  if (LeftIcon || RightIcon) {
    return (
      <HStack alignItems="center" gap={4}>
        {icon(LeftIcon, 16)}
        {subTitleLine}
        {icon(RightIcon, 16)}
      </HStack>
    );
  }
  return (
    <VStack alignItems="center" gap={10}>
      <Typo size="base" leading="none" weight="bold" numberOfLines={1} fontColor={textColor}>
        {title}
      </Typo>
      {subTitleLine}
    </VStack>
  );
}

type TabLabelProps = { route: Pick<AppTabRoute, "title" | "hasUpdate">; focused: boolean; size?: TabSize };

const tabLabelStyles = StyleSheet.create({
  // Has no width, so that the title stays centred.
  dotAnchor: { width: 0, alignSelf: "stretch" },
  dot: { position: "absolute", top: -6, left: 2, width: 8, height: 8, borderRadius: 83 },
});

function TabLabel({ route, focused, size = "small" }: TabLabelProps) {
  const { colors } = useColors();
  return (
    <HStack>
      <Typo
        size={size === "small" ? "sm" : "base"}
        leading="none"
        weight="semibold"
        numberOfLines={1}
        fontColor={focused ? "primary" : "lineGray1"}
      >
        {route.title ?? ""}
      </Typo>
      {route.hasUpdate && (
        <View style={tabLabelStyles.dotAnchor}>
          <View style={[tabLabelStyles.dot, { backgroundColor: colors.brandStroke }]} />
        </View>
      )}
    </HStack>
  );
}

export type AppTabBarLook = {
  size?: TabSize;
  /** "compact" sizes each tab to its label. */
  type?: "fill" | "compact";
  /** Overrides `type`. */
  tabWidth?: number;
  scrollEnabled?: boolean;
  /**
   * Draws a bottom border of 1; the indicator's bottom margin of -1 lets it overlap that line.
   */
  showTabSeparator?: boolean;
  /**
   * Space at both ends of the row of tabs. With an `indicatorMargin` other than 0 it moves the
   * indicator from the left instead.
   */
  indicatorPadding?: number;
  /** Replaces the bar's padding. */
  indicatorMargin?: number;
  /**
   * Painted on the tabs, not on the bar behind them.
   */
  bgColor?: ColorValue;
  /** Ignored: labels have a fixed typography. */
  tabSize?: TypoSize;
  /**
   * `TabBar` takes this out of its props, like the sizes beside it, so that it doesn't reach the
   * pager's bar.
   */
  tabLeading?: TypoLeading;
  tabWeight?: TypoWeight;
};

/**
 * Where both types have a prop of the same name, the look's own type counts.
 */
export type AppTabBarProps = AppTabBarLook & Omit<TabBarProps<AppTabRoute>, keyof AppTabBarLook>;

/**
 * The horizontal padding overrides `padding` at the sides, which leaves 0 above and below and 10
 * left and right.
 */
const styles = StyleSheet.create({ tab: { padding: 0, paddingHorizontal: 10 } });

/**
 * Side icons share one row with the subtitle, hence 48; a top icon or a title stands above the
 * subtitle and takes 78.
 */
function getHeight(step?: TabStep): number {
  if (!step) return 46;
  return step.LeftIcon || step.RightIcon ? 48 : 78;
}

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
  // A `tabWidth` of 120 wins even with "compact". Plain "fill" gives undefined, so no width is set
  // below and the pager's own stays.
  const width = tabWidth ?? (type === "compact" ? "auto" : undefined);
  return (
    <TabKeyHandler>
      <PagerTabBar
        {...props}
        style={[
          flatTabBarStyle,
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
    </TabKeyHandler>
  );
}
