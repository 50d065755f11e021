/*
 * Renders one action of a context menu as a row of fixed height with a single line of text. It
 * doesn't close the menu or run the action itself: `onPress` from the parent does both.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import type { ContextMenuAction } from "./records";

const styles = StyleSheet.create({
  row: { height: 40, justifyContent: "center", paddingHorizontal: 16 },
});

/**
 * Checks `disabled` first, so an action that is both disabled and destructive looks disabled.
 */
const getColor = ({ disabled, destructive }: ContextMenuAction) => {
  if (disabled) return "lineGray3";
  return destructive ? "destructive" : "primary";
};

type Props = { action: ContextMenuAction; isLast: boolean; onPress: () => void };

/**
 * `isLast` leaves out the lower border, because there is no further row to separate.
 */
export function ActionRow({ action, isLast, onPress }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      role="menuitem"
      disabled={action.disabled}
      onPress={onPress}
      style={[styles.row, !isLast && { borderBottomWidth: 0.5, borderBottomColor: colors.border }]}
    >
      <Typo size="base" leading="none" weight="medium" numberOfLines={1} fontColor={getColor(action)}>
        {action.label}
      </Typo>
    </Pressable>
  );
}
