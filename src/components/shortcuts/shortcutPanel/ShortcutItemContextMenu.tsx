/*
 * Draws the button that opens a shortcut's context menu next to a text input. The keyboard store
 * tells it how much of the screen is covered, and the input's ref lets it hold on to the focus.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import type { RefObject } from "react";
import { StyleSheet, type TextInput } from "react-native";
import { IconButton } from "@/components/common/design/IconButton";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import { type ContextMenuItem, ContextMenuTrigger } from "@/components/common/menus/showContextMenu";

type Props = { items: ContextMenuItem[][]; inputRef: RefObject<TextInput | null> };

/**
 * Space kept free at the bottom while no keyboard is open. With a keyboard 300 high, the inset is
 * 300 instead.
 */
const EDGE = 16;
const styles = StyleSheet.create({ trigger: { alignSelf: "center" } });

/** What can be done with a shortcut besides using it. The keyboard stays open under the menu. */
export function ShortcutItemContextMenu({ items, inputRef }: Props) {
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  return (
    <ContextMenuTrigger
      style={styles.trigger}
      menu={{
        items,
        side: "bottom",
        align: "end",
        screenInsets: { bottom: keyboardVisible ? keyboardHeight : EDGE },
      }}
      onPressIn={() => {
        // With the keyboard closed nothing is focused, since that would open it.
        if (keyboardVisible) inputRef.current?.focus();
      }}
    >
      <IconButton icon={Ellipsis} size="small" variant="plain" accessibilityLabel="더보기" />
    </ContextMenuTrigger>
  );
}
