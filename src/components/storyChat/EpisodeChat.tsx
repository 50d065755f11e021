/*
 * Puts a chat room together: header, parameters, messages and a notice of a lost connection, with
 * the input held at the bottom by the keyboard layout. The parts get no room props here; those in
 * this module read the data, action and socket contexts themselves, so the providers must be
 * mounted around them. The gate is a separate wrapper that decides, from the chat's update info,
 * whether its children or a placeholder are shown.
 */
import type { ReactNode } from "react";
import { LostConnectionView } from "@/components/chat/input/BlockedInputView";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import {
  SnapshotForceUpdateGate,
  UpdatePlaceholder,
} from "@/components/contentUpdate/SnapshotForceUpdateDialog";
import { InputWithShortcuts } from "@/components/shortcuts/InputWithShortcuts";
import { useEpisodeChatSnapshotApplyHandlers } from "@/features/contentUpdate/applySnapshot";
import { EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT } from "@/features/shortcuts/useShortcutPanelInputBridge";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useGetEpisodeChat } from "@/features/storyChat/queries";
import { EpisodeChatHeader } from "./EpisodeChatHeader";
import { useEpisodeChatLoadingContext } from "./EpisodeChatLoadingProvider";
import { EpisodeChatInput } from "./input/EpisodeChatInput";
import { EpisodeChatMessageList } from "./list/EpisodeChatMessageList";
import { EpisodeChatParametersIfExist } from "./stats/EpisodeChatParameters";

/**
 * Joins the draft's values from the action state with their setters from the action context and
 * hands both to `InputWithShortcuts`. That component calls the child function with a panel, and
 * the panel is all that `EpisodeChatInput` receives as props.
 */
function EpisodeChatStickyBottom() {
  // The input is disabled while a message is being edited. The test is `!== null`, so "no edit"
  // has to be null: undefined would disable the input too.
  const { characterInfo, chatId, editingMessage } = useEpisodeChatDataState();
  const { input, chip, selection } = useEpisodeChatActionState();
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

/**
 * Reads the socket contexts here, so this subscription redraws the notice and not `EpisodeChat`
 * itself. While the connection holds, the result is false, which React draws as nothing.
 */
function LostConnectionNotice() {
  const { hasLostConnection } = useEpisodeChatSocketState();
  const { reconnect } = useEpisodeChatSocketAction();
  return hasLostConnection && <LostConnectionView onPressReconnect={reconnect} />;
}

export function EpisodeChat() {
  return (
    <KeyboardScreenLayout stickyBottomBgColor="bgInput30" StickyBottomComponent={<EpisodeChatStickyBottom />}>
      <EpisodeChatHeader />
      <EpisodeChatParametersIfExist />
      <EpisodeChatMessageList />
      <LostConnectionNotice />
    </KeyboardScreenLayout>
  );
}

/** Hides the room until a required update is applied. */
export function EpisodeChatSnapshotForceUpdateGate({ children }: { children: ReactNode }) {
  // Ties the gate to `EpisodeChatLoadingProvider`, which must be above it: the placeholder is
  // handed the setter of the overlay that covers the room.
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { characterId, characterName, isOwner, visibility } = characterInfo;
  // `isApplying` and `apply` belong to the same handler, so the gate can follow the update it
  // starts. The update info comes from the chat query and is undefined as long as there is no
  // chat.
  const { apply, isApplying } = useEpisodeChatSnapshotApplyHandlers({ chatId, characterId });
  return (
    <SnapshotForceUpdateGate
      updateInfo={useGetEpisodeChat(chatId).chat?.updateInfo}
      isApplying={isApplying}
      onApply={apply}
      placeholder={<UpdatePlaceholder setIsOverlayShown={setIsShowLoadingOverlay} />}
      event={{
        character_id: characterId,
        character_name: characterName,
        chat_id: chatId,
        feature_name: "character",
        is_owner: isOwner,
        visibility,
      }}
    >
      {children}
    </SnapshotForceUpdateGate>
  );
}
