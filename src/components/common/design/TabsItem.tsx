/*
 * Draws a single tab and defines the context that links a row of tabs to its parent. `TabsTrigger`
 * holds no selection: it turns `selected`, `error` and the press state into colours, and serves
 * both the pager's bar and `TabsItem`. `TabsItem` reads the selected value from the context, sends
 * presses back through it and, in the underline variant, reports its layout and error so that the
 * parent can draw the indicator.
 */
import { createContext, type ReactNode, useEffect } from "react";
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { createContextHook } from "@/lib/createContextHook";
import { Badge } from "./Badge";
import { useColors } from "./hooks/useColors";
import { Pressable } from "./Pressable";
import { Typo } from "./Typo";
import type { ColorToken } from "./tokens/colors";
import { borderRadius } from "./tokens/scales";
import { addShadowUnits } from "./utils/layout";
import { resolveShadow } from "./utils/resolvers";

/**
 * Also serves as the key into `styles` and `getTriggerColors`, so a new variant needs an entry in
 * both, and one in the row styles of `Tabs`.
 */
export type TabsVariant = "underline" | "pill";
/**
 * "fill" shares the width among underline tabs and "fit" keeps each as wide as its content. Pills
 * ignore it.
 */
export type TabsWidth = "fill" | "fit";

type TabsTriggerContent = {
  /** Underline variant only: a "*" after the label. */
  essentialIcon?: boolean;
  /** Pill variant only, before the label. */
  icon?: ReactNode;
  /** Pill variant only, after the label. */
  badge?: number | string;
  /**
   * Takes precedence over the selected colours in both variants.
   */
  error?: boolean;
};

/**
 * A tab of the pager form. Its icon is called `leftIcon`, and the bar shows `label`, else `title`,
 * else `key`.
 */
export type TabsRoute = Omit<TabsTriggerContent, "icon"> & {
  key: string;
  label?: string;
  title?: string;
  leftIcon?: ReactNode;
  renderComponent: (props: { jumpTo: (key: string) => void }) => ReactNode;
};

/**
 * `x` counts from the row that holds the item. The indicator is an absolute child of the same row,
 * so it can use `x` as its `left`.
 */
export type TabsItemLayout = { x: number; width: number };

/**
 * `value` is the selected tab's value. An item compares it with its own to know whether it is
 * selected.
 */
type TabsContextValue = {
  value: string;
  onValueChange: (value: string) => void;
  variant: TabsVariant;
  tabWidth: TabsWidth;
  /** Underline variant only: position and colour of the indicator. */
  registerItemLayout?: (value: string, layout: TabsItemLayout) => void;
  /**
   * Left out for pills like the one above, so items must allow for its absence.
   */
  registerItemError?: (value: string, error: boolean) => void;
};

export const TabsContext = createContext<TabsContextValue | null>(null);

const useTabsContext = createContextHook(TabsContext, "TabsItem must be used within Tabs");

type State = { selected: boolean; error: boolean; pressed: boolean };
/**
 * `mark` colours the star after the label, which pills don't have.
 */
type Colors = { label: ColorToken; background: ColorToken; mark?: ColorToken };

/**
 * An error outranks the selection: a tab with both is "destructive", not "primary". A press
 * changes the background alone.
 */
function getUnderline({ selected, error, pressed }: State): Colors {
  const background = pressed ? "hover" : "transparent";
  if (error) return { label: "destructive", mark: "destructive", background };
  if (selected) return { label: "primary", mark: "brandStroke", background };
  return { label: "lineGray2", mark: "lineGray2", background };
}

/**
 * The order of the checks matters: error, then press, then selection. A selected pill that is
 * pressed gets "hover" instead of "bgInput30", and one with an error keeps the "destructive" label
 * while pressed.
 */
function getPill({ selected, error, pressed }: State): Colors {
  if (error) return { label: "destructive", background: pressed ? "hover" : "bgInput30" };
  if (pressed) return { label: "primary", background: "hover" };
  if (selected) return { label: "primary", background: "bgInput30" };
  return { label: "lineGray2", background: "transparent" };
}

const getTriggerColors = { underline: getUnderline, pill: getPill };

type Props = TabsTriggerContent & {
  label: string;
  selected: boolean;
  variant: TabsVariant;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  underline: {
    height: 48,
    paddingHorizontal: 8,
    paddingVertical: 16,
    alignItems: "center",
    justifyContent: "flex-end",
  },
  underlineRow: { flexDirection: "row", alignItems: "flex-end", gap: 2 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    height: 36,
    minWidth: 56,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: borderRadius.sm,
  },
  raised: { elevation: 1, boxShadow: addShadowUnits(resolveShadow("shadow-sm") ?? "") },
  icon: { width: 16, height: 16, alignItems: "center", justifyContent: "center" },
  label: { flexShrink: 1 },
});

/**
 * Shared by the label and the star, so both have the same size and line height.
 */
const text = { size: "sm", weight: "semibold", leading: "none" } as const;

export function TabsTrigger({
  label,
  selected,
  variant,
  essentialIcon = false,
  icon,
  badge,
  error = false,
  style,
  ...events
}: Props) {
  const { colors } = useColors();
  const isPill = variant === "pill";
  // Needed twice, since `Pressable` passes the press state separately to its style and to its
  // children.
  const getColors = (pressed: boolean) => getTriggerColors[variant]({ selected, error, pressed });
  return (
    <Pressable
      {...events}
      accessibilityRole="tab"
      aria-selected={selected}
      accessibilityLabel={label}
      style={({ pressed }) => [
        styles[variant],
        {
          opacity: selected || pressed ? 1 : 0.5,
          backgroundColor: colors[getColors(pressed).background],
        },
        isPill && selected && !error && !pressed && styles.raised,
        style,
      ]}
    >
      {({ pressed }) => {
        // The label's colour depends on the press state, so it is worked out inside this callback.
        const { label: labelColor, mark } = getColors(pressed);
        if (!isPill) {
          return (
            <View style={styles.underlineRow}>
              <Typo {...text} fontColor={labelColor}>
                {label}
              </Typo>
              {essentialIcon && (
                <Typo {...text} fontColor={mark}>
                  *
                </Typo>
              )}
            </View>
          );
        }
        // The badge is tested against undefined, so a count of 0 is shown. A plain truth test
        // would hide it.
        return (
          <>
            {icon && <View style={styles.icon}>{icon}</View>}
            <Typo
              {...text}
              fontColor={labelColor}
              numberOfLines={1}
              ellipsizeMode="tail"
              style={styles.label}
            >
              {label}
            </Typo>
            {badge !== undefined && <Badge label={badge} size="number" type="secondary" />}
          </>
        );
      }}
    </Pressable>
  );
}

/**
 * `value` identifies the tab in its row and is what `onValueChange` receives.
 */
export type TabsItemProps = TabsTriggerContent & { value: string; label: string };

/** A tab of `Tabs` without pages. */
export function TabsItem({ value, error = false, ...content }: TabsItemProps) {
  const tabs = useTabsContext();
  const { registerItemLayout, registerItemError } = tabs;
  // Runs on mount and when the value or the error changes. The parent needs this because it draws
  // the line itself and can't see the item's props. For pills the function is absent and nothing
  // happens.
  useEffect(() => registerItemError?.(value, error), [registerItemError, value, error]);
  return (
    <TabsTrigger
      {...content}
      error={error}
      selected={tabs.value === value}
      variant={tabs.variant}
      onPress={() => tabs.onValueChange(value)}
      onLayout={registerItemLayout && (({ nativeEvent }) => registerItemLayout(value, nativeEvent.layout))}
      style={[
        tabs.variant === "underline" && tabs.tabWidth === "fill" && { flex: 1 },
        // Truncates a long label instead of overflowing the row.
        tabs.variant === "pill" && { flexShrink: 1 },
      ]}
    />
  );
}
