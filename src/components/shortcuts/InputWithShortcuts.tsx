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

/** Tells the events of one room from those of others. */
type ShortcutRoom = { character_id: string; chat_id: string; feature_name: string };

/** Whether a room's shortcut panel is open, and what it searches for. */
function useShortcutPanel(room: ShortcutRoom) {
  const [visible, setVisible] = useState(false);
  const [query, setQuery] = useState("");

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
    open(inputMethod: ShortcutInputMethod) {
      setVisible(true);
      log({ action_detail: inputMethod, action_type: "open", tab_name: "all" });
    },
    close() {
      if (visible) log({ action_type: "close", tab_name: null });
      setVisible(false);
    },
    onChangeTab: (tab: ShortcutPanelTabKey) =>
      log({ action_type: "switch", tab_name: mapShortcutPanelTabKeyToAnalytics(tab) }),
  };
}

const LEAST = 160;

type Room = {
  wanted: number;
  /** The input at its highest, with the gap above it. */
  below: number;
};

/** On a small phone the keyboard leaves less room than the panel would like. */
function useShortcutPanelHeight({ wanted, below }: Room) {
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  const room = height - top - (keyboardVisible ? keyboardHeight : 0) - below;
  return Math.min(wanted, Math.max(LEAST, room));
}

type Bridge = Parameters<typeof useShortcutPanelInputBridge>[0];

type Props = Pick<
  Bridge,
  "input" | "setInput" | "selection" | "setSelection" | "chip" | "setChip" | "inputRef" | "disabled"
> &
  Pick<ComponentProps<typeof ShortcutPanel>, "source"> & {
    /** For the events. */
    room: ShortcutRoom;
    panelHeight: number;
    /** The input at its highest, with the gap above it. */
    inputHeight: number;
    children: (panel: { isShortcutPanelVisible: boolean; onPressTriggerShortcut: () => void }) => ReactNode;
  };

const GAP = 8;

const styles = StyleSheet.create({
  // Over the end of the list, which keeps its room and its touches.
  bottom: {
    zIndex: 50,
    pointerEvents: "box-none",
    ...(Platform.OS === "android" && { elevation: 50 }),
  },
  panel: { position: "absolute", right: 0, left: 0 },
});

/** A room's input, with the shortcut panel over it. */
export function InputWithShortcuts({ source, room, panelHeight, inputHeight, children, ...bridge }: Props) {
  const navigation = useRootNavigation();
  const { query, onChangeTab, ...panel } = useShortcutPanel(room);
  const height = useShortcutPanelHeight({ wanted: panelHeight, below: inputHeight });
  const { onPressTriggerButton, onSelectShortcut } = useShortcutPanelInputBridge({
    ...panel,
    ...bridge,
    source,
  });
  const reach = panelHeight + GAP;
  return (
    <View style={[styles.bottom, { marginTop: -reach, paddingTop: reach }]}>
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
