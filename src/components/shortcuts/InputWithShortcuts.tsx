import type { ComponentProps, ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { ShortcutPanel } from "@/components/shortcuts/shortcutPanel";
import { useShortcutPanelInputBridge } from "@/features/shortcuts/useShortcutPanelInputBridge";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type ShortcutRoom, useShortcutPanel } from "./useShortcutPanel";
import { useShortcutPanelHeight } from "./useShortcutPanelHeight";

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
