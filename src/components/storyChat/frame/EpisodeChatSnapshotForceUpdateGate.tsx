/*
 * Wraps a room in the shared update gate and supplies what it needs: the chat's update info, the
 * handler that applies the update, and the event fields describing the room. It has to sit inside
 * both the loading and the room data providers.
 */
import type { ReactNode } from "react";
import {
  SnapshotForceUpdateGate,
  UpdatePlaceholder,
} from "@/components/contentUpdate/SnapshotForceUpdateDialog";
import { useEpisodeChatSnapshotApplyHandlers } from "@/features/contentUpdate/useEpisodeChatSnapshotApplyHandlers";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetEpisodeChat } from "@/features/storyChat/queries";
import { useEpisodeChatLoadingContext } from "./EpisodeChatLoadingContext";

/** Lets nobody into a room whose story must be brought to its newest version first. */
export function EpisodeChatSnapshotForceUpdateGate({ children }: { children: ReactNode }) {
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { characterId, characterName, isOwner, visibility } = characterInfo;
  const { apply, isApplying } = useEpisodeChatSnapshotApplyHandlers({ chatId, characterId });
  // The chat query is called inside the props but is still a hook, so this return must not become
  // conditional. Until the chat has loaded, the update info is undefined. The placeholder gets the
  // overlay's setter, so it can control the cover over the whole room.
  return (
    <SnapshotForceUpdateGate
      updateInfo={useGetEpisodeChat(chatId).chat?.updateInfo}
      isApplying={isApplying}
      onApply={apply}
      placeholder={<UpdatePlaceholder cover={setIsShowLoadingOverlay} />}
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
