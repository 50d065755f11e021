import { Platform, StyleSheet, View } from "react-native";
import { EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT, ShortcutPanel } from "@/components/shortcuts/shortcutPanel";
import { EpisodeChatInput } from "@/components/storyChat/input/EpisodeChatInput";
import type { ShortcutSource } from "@/features/shortcuts/records";
import { useShortcutPanelInputBridge } from "@/features/shortcuts/useShortcutPanelInputBridge";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePanelHeight } from "./usePanelHeight";
import { useShortcutPanel } from "./useShortcutPanel";

const REACH = EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT + 8;

const styles = StyleSheet.create({
  // Over the end of the list, which keeps its room and its touches.
  bottom: {
    marginTop: -REACH,
    paddingTop: REACH,
    zIndex: 50,
    pointerEvents: "box-none",
    ...(Platform.OS === "android" && { elevation: 50 }),
  },
  panel: { position: "absolute", right: 0, left: 0 },
});

/** The room's input, with the shortcut panel over it. */
export function EpisodeChatStickyBottom() {
  const navigation = useRootNavigation();
  const { chatId, editingMessage } = useEpisodeChatDataState();
  const { input, chip, selection } = useEpisodeChatActionState();
  const { inputRef, setInput, setChip, setSelection } = useEpisodeChatAction();
  const { query, onChangeTab, ...panel } = useShortcutPanel();
  const height = usePanelHeight();
  const source: ShortcutSource = { type: "chat", chatId };
  const { onClosePanel, onPressTriggerButton, onSelectShortcut } = useShortcutPanelInputBridge({
    ...panel,
    input,
    setInput,
    selection,
    setSelection,
    chip,
    setChip,
    inputRef,
    source,
    disabled: editingMessage !== null,
  });

  return (
    <View style={styles.bottom}>
      {panel.visible && (
        <View style={[styles.panel, { top: EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT - height }]}>
          <ShortcutPanel
            source={source}
            height={height}
            inputRef={inputRef}
            query={query}
            onSelectShortcut={onSelectShortcut}
            onPressAdd={() => navigation.navigate("ShortcutEditScreen", { source: "chat" })}
            onPressEdit={({ _id }) => navigation.navigate("ShortcutEditScreen", { id: _id, source: "chat" })}
            onClose={onClosePanel}
            onChangeTab={onChangeTab}
          />
        </View>
      )}
      <EpisodeChatInput
        isShortcutPanelVisible={panel.visible}
        onPressTriggerShortcut={onPressTriggerButton}
      />
    </View>
  );
}
