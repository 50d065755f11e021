/*
 * Shows a round button in a row that opens the row's menu from the button's lower right corner.
 * Hover and focus are tracked separately and either one makes it visible; the result is also
 * passed to `onShownChange`. Hover is watched on the parent element, so the button must be a
 * direct child of the row it serves.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, type View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import type { MenuButtonProps } from "./MenuButton";

/**
 * `hidden` uses opacity instead of removing the button, so the Tab key can still reach it and
 * focus then reveals it. Meanwhile it lets clicks through to the content below.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 12,
    top: "50%",
    width: 32,
    height: 32,
    marginTop: -16,
    borderRadius: 16,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  hidden: { opacity: 0, pointerEvents: "none" },
});

/** Opens a context menu without a right mouse button or menu key. Visible on hover and focus. */
export function MenuButton({ label, onOpen, isForKeysOnly = false, onShownChange, style }: MenuButtonProps) {
  const { colors } = useColors();
  const button = useRef<View>(null);
  const [isHovered, setHovered] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const isShown = isHovered || isFocused;
  // Also runs after the first render, so the caller is told false at the start. A callback that
  // changes on each render is called again each time.
  useEffect(() => onShownChange?.(isShown), [isShown, onShownChange]);

  useEffect(() => {
    if (isForKeysOnly) return;
    const row = (button.current as HTMLElement | null)?.parentElement;
    // A finger or pen entering the row doesn't count as hover, so touch doesn't reveal the button.
    const enter = ({ pointerType }: PointerEvent) => setHovered(pointerType === "mouse");
    const leave = () => setHovered(false);
    row?.addEventListener("pointerenter", enter);
    row?.addEventListener("pointerleave", leave);
    return () => {
      row?.removeEventListener("pointerenter", enter);
      row?.removeEventListener("pointerleave", leave);
    };
  }, [isForKeysOnly]);

  function open() {
    // Window coordinates, as `onOpen` expects. They fall back to 0 if the element is gone.
    const { right = 0, bottom = 0 } = (button.current as HTMLElement | null)?.getBoundingClientRect() ?? {};
    onOpen({ x: right, y: bottom });
  }
  return (
    <Pressable
      ref={button}
      role="button"
      aria-haspopup="menu"
      accessibilityLabel={label}
      onPress={open}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[
        styles.button,
        { backgroundColor: colors.popover, borderColor: colors.border },
        style,
        !isShown && styles.hidden,
      ]}
    >
      <ThemedIcon icon={Ellipsis} size={18} color="lineGray1" />
    </Pressable>
  );
}
