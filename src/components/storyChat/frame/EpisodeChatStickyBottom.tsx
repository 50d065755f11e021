import { EpisodeChatInput } from "@/components/storyChat/input/EpisodeChatInput";

/** The room's input. */
export function EpisodeChatStickyBottom() {
  return <EpisodeChatInput isShortcutPanelVisible={false} onPressTriggerShortcut={() => {}} />;
}
