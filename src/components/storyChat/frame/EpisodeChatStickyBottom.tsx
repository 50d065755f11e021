/*
 * Connects the room's input state to the shortcut wrapper. Text, chip and selection live in the
 * action context, so the wrapper and the input can work on the same draft, while the wrapper hands
 * its panel props to the input through a render function.
 */
import { InputWithShortcuts } from "@/components/shortcuts/InputWithShortcuts";
import { EpisodeChatInput } from "@/components/storyChat/input/EpisodeChatInput";
import { EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT } from "@/features/shortcuts/panelHeights";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";

/** The room's input, with the shortcut panel over it. */
export function EpisodeChatStickyBottom() {
  // A non-null editingMessage disables the shortcuts while a sent message is being edited.
  const { characterInfo, chatId, editingMessage } = useEpisodeChatDataState();
  const { input, chip, selection } = useEpisodeChatActionState();
  // The setters come from a separate context hook from the values they change.
  const { inputRef, setInput, setChip, setSelection } = useEpisodeChatAction();
  return (
    <InputWithShortcuts
      {...{ input, chip, selection, inputRef, setInput, setChip, setSelection }}
      source={{ type: "chat", chatId }}
      disabled={editingMessage !== null}
      room={{ character_id: characterInfo.characterId, chat_id: chatId, feature_name: "character" }}
      panelHeight={EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT}
      inputHeight={178}
    >
      {(panel) => <EpisodeChatInput {...panel} />}
    </InputWithShortcuts>
  );
}
