/*
 * Draws a small round ellipsis button that opens a context menu with the items its caller passes
 * in. It holds no state: the trigger handles the opening, and the pressable inside supplies the
 * look and the accessible name.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { type ContextMenuItem, ContextMenuTrigger } from "@/components/common/menus/showContextMenu";

type Props = { name: string; items: ContextMenuItem[][]; bottomInset: number };

/**
 * The radius is half the side, which makes the pressed background a circle.
 */
const styles = StyleSheet.create({
  button: { width: 28, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
});

/** What can be done with a shortcut in a list. */
export function ShortcutMenuButton({ name, items, bottomInset }: Props) {
  // The label carries the shortcut's name, so a screen reader can tell the buttons of several rows
  // apart.
  const { colors } = useColors();
  return (
    <ContextMenuTrigger menu={{ items, side: "bottom", align: "end", screenInsets: { bottom: bottomInset } }}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`/${name} 더보기`}
        hitSlop={8}
        style={({ pressed }) => [styles.button, pressed && { backgroundColor: colors.border }]}
      >
        <Ellipsis width={16} height={16} color={colors.lineGray2} />
      </Pressable>
    </ContextMenuTrigger>
  );
}
