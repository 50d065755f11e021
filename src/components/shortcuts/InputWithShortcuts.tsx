/*
 * Places a shortcut panel above a room's input and connects the two. One hook holds whether the
 * panel is open and what is searched, another fits its height to the screen, and the input bridge
 * joins that state to the caller's input. The children function draws the input and receives the
 * handler that triggers the panel. A selected shortcut travels from the panel to the bridge.
 */
import { type ComponentProps, type ReactNode, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import { mapShortcutPanelTabKeyToAnalytics, SHORTCUT_EVENT } from "@/features/shortcuts/analytics";
import type { ShortcutInputMethod, ShortcutPanelTabKey } from "@/features/shortcuts/records";
import { useShortcutPanelInputBridge } from "@/features/shortcuts/useShortcutPanelInputBridge";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ShortcutPanel } from "./shortcutPanel";

/** Event properties of the room. */
type ShortcutRoom = { character_id: string; chat_id: string; feature_name: string };

/** State of the room's shortcut panel. */
function useShortcutPanel(room: ShortcutRoom) {
  const [visible, setVisible] = useState(false);
  const [query, setQuery] = useState("");

  // The details come last, so they would override a room property of the same name.
  const log = (details: Record<string, string | null | undefined>) =>
    Analytics.logEvent(SHORTCUT_EVENT.TRIGGER_SHORTCUT_PANEL, {
      ...room,
      service_detail: "chat",
      ...details,
    });

  return {
    visible,
    query,
    setQuery,
    // The event names the tab "all" whatever tab was used before, and it is logged on each call,
    // even if the panel is already open.
    open(inputMethod: ShortcutInputMethod) {
      setVisible(true);
      log({ action_detail: inputMethod, action_type: "open", tab_name: "all" });
    },
    close() {
      // Closing a panel that is already closed logs nothing, so callers need not check first.
      if (visible) log({ action_type: "close", tab_name: null });
      setVisible(false);
    },
    // Only logs the switch; the current tab is not part of this state.
    onChangeTab: (tab: ShortcutPanelTabKey) =>
      log({ action_type: "switch", tab_name: mapShortcutPanelTabKeyToAnalytics(tab) }),
  };
}

const MIN_PANEL_HEIGHT = 160;

type PanelSpace = {
  /**
   * Height of the panel when there is room enough.
   */
  wanted: number;
  /** Maximum height of the input, with the gap above it. */
  below: number;
};

/** Shrinks the panel to the space between status bar and input. */
function useShortcutPanelHeight({ wanted, below }: PanelSpace) {
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  // With a window of 800, a top inset of 50, a keyboard of 300 and 100 below, 350 is left, so a
  // wanted 400 shrinks to 350. A hidden keyboard counts as 0, whatever height is stored.
  const space = height - top - (keyboardVisible ? keyboardHeight : 0) - below;
  // If less than 160 is left, the panel keeps 160 and exceeds the space. The outer minimum comes
  // last, so a wanted height under 160 still wins.
  return Math.min(wanted, Math.max(MIN_PANEL_HEIGHT, space));
}

/**
 * Derived from the hook's signature, so the props below follow its types.
 */
type Bridge = Parameters<typeof useShortcutPanelInputBridge>[0];

type Props = Pick<
  Bridge,
  "input" | "setInput" | "selection" | "setSelection" | "chip" | "setChip" | "inputRef" | "disabled"
> &
  Pick<ComponentProps<typeof ShortcutPanel>, "source"> & {
    room: ShortcutRoom;
    panelHeight: number;
    /** Maximum height of the input, with the gap above it. */
    inputHeight: number;
    /**
     * Called on each render, with the panel open or closed, so the input stays mounted.
     */
    children: (panel: { isShortcutPanelVisible: boolean; onPressTriggerShortcut: () => void }) => ReactNode;
  };

const GAP = 8;

const styles = StyleSheet.create({
  // Covers the end of the list without blocking its touches.
  bottom: {
    zIndex: 50,
    pointerEvents: "box-none",
    ...(Platform.OS === "android" && { elevation: 50 }),
  },
  panel: { position: "absolute", right: 0, left: 0 },
});

/** A room's input with the shortcut panel above it. */
export function InputWithShortcuts({ source, room, panelHeight, inputHeight, children, ...bridge }: Props) {
  const navigation = useRootNavigation();
  // The query and the tab handler go straight to the panel; the remaining state and actions go to
  // the bridge.
  const { query, onChangeTab, ...panel } = useShortcutPanel(room);
  const height = useShortcutPanelHeight({ wanted: panelHeight, below: inputHeight });
  const { onPressTriggerButton, onSelectShortcut } = useShortcutPanelInputBridge({
    ...panel,
    ...bridge,
    source,
  });
  // The negative margin pulls this view up over the list, and the equal padding puts the input
  // back in place, so the panel lies within the view's bounds. A panelHeight of 300 gives 308 for
  // both. A panel shrunk to 220 gets a top of 80, so it still ends at 300, 8 above the input.
  const overlap = panelHeight + GAP;
  return (
    <View style={[styles.bottom, { marginTop: -overlap, paddingTop: overlap }]}>
      {panel.visible && (
        <View style={[styles.panel, { top: panelHeight - height }]}>
          <ShortcutPanel
            source={source}
            height={height}
            inputRef={bridge.inputRef}
            query={query}
            onSelectShortcut={onSelectShortcut}
            onPressAdd={() => navigation.navigate("ShortcutEditScreen", { source: "chat" })}
            onPressEdit={({ _id }) => navigation.navigate("ShortcutEditScreen", { id: _id, source: "chat" })}
            onClose={panel.close}
            onChangeTab={onChangeTab}
          />
        </View>
      )}
      {children({ isShortcutPanelVisible: panel.visible, onPressTriggerShortcut: onPressTriggerButton })}
    </View>
  );
}
