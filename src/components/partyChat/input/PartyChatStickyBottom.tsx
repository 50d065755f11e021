/*
 * Ties the room's draft to the shortcut input that wraps the text bar. Text, chip, selection and
 * their setters come from the action context and are passed on as they are, so the draft has one
 * owner. What the wrapper hands to its render function goes straight to the text bar.
 */
import { InputWithShortcuts } from "@/components/shortcuts/InputWithShortcuts";
import {
  usePartyChatAction,
  usePartyChatActionState,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { PARTY_CHAT_SHORTCUT_PANEL_HEIGHT } from "@/features/shortcuts/panelHeights";
import { PartyChatInput } from "./PartyChatInput";

/** The room's bar, with the shortcut panel over it. Only playing messages take shortcuts. */
export function PartyChatStickyBottom() {
  // The party's id is used twice, as the source of the shortcuts and as chat_id in the room's
  // facts.
  const { characterInfo, partyChatId, userTalkEnabled } = usePartyChatDataState();
  const { input, chip, selection } = usePartyChatActionState();
  const { inputRef, setInput, setChip, setSelection } = usePartyChatAction();
  return (
    <InputWithShortcuts
      {...{ input, chip, selection, inputRef, setInput, setChip, setSelection }}
      source={{ type: "partyChat", partyChatId }}
      disabled={userTalkEnabled}
      room={{ character_id: characterInfo.characterId, chat_id: partyChatId, feature_name: "party_chat" }}
      panelHeight={PARTY_CHAT_SHORTCUT_PANEL_HEIGHT}
      inputHeight={230}
    >
      {(panel) => <PartyChatInput {...panel} />}
    </InputWithShortcuts>
  );
}
