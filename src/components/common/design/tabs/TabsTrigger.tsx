/*
 * Draws one tab as a pressable, either as text above the bar's line or as a pill. The look comes
 * from `getTriggerColors`, picked by variant and fed with the selected, error and pressed states;
 * the container and its content both ask it, so they agree while a finger is down. The variants
 * show different extras: underline only the essential mark, pill only the icon and the badge.
 */
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { borderRadius } from "@/components/common/design/tokens/scales";
import { toDrawableShadow } from "@/components/common/design/utils/layout";
import { resolveShadow } from "@/components/common/design/utils/resolvers";
import { getTriggerColors } from "./getTriggerColors";
import type { TabsTriggerContent, TabsVariant } from "./records";

type Props = TabsTriggerContent & {
  label: string;
  selected: boolean;
  variant: TabsVariant;
  onPress: () => void;
  /**
   * Passed on to the pressable along with `onPress`, so a parent can measure the tab.
   */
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
  raised: { elevation: 1, boxShadow: toDrawableShadow(resolveShadow("shadow-sm") ?? "") },
  icon: { width: 16, height: 16, alignItems: "center", justifyContent: "center" },
  label: { flexShrink: 1 },
});

/**
 * Shared by the label and the essential mark, so that both have the same size and line height.
 */
const text = { size: "sm", weight: "semibold", leading: "none" } as const;

/** One tab: a text over the line, or a pill. */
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
  // Called on rendering with the current press state. Its `background` is a key into `colors`,
  // while the label's and mark's colours go to `Typo` as they are. Around it, a tab is at half
  // opacity unless selected or pressed, only a selected pill without error or press is raised, and
  // the caller's `style` comes last, so it wins.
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
        const { label: labelColor, mark } = getColors(pressed);
        // The asterisk is visual only: the pressable's `accessibilityLabel` is the bare label, so
        // a screen reader doesn't get the mark from it.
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
        // The label may shrink and is cut with an ellipsis, so a long one gives way to the icon
        // and badge. The badge is compared with undefined, so a 0 isn't mistaken for none.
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
