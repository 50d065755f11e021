/*
 * Joins two hooks to a shared gate: the chat query supplies the update info, the apply hook
 * supplies the action and its progress, and the gate gets both along with the room as its
 * children. Nothing is decided here about when the room opens; that is left to the gate.
 */
import type { ReactNode } from "react";
import { ScreenLoading } from "@/components/common/errors/lazyScreen";
import { SnapshotForceUpdateGate } from "@/components/contentUpdate/SnapshotForceUpdateGate";
import { useGetCharacterChat } from "@/features/characterChat/room/useGetCharacterChat";
import type { ContentVisibility } from "@/features/content/records";
import { useCharacterChatSnapshotApplyHandlers } from "@/features/contentUpdate/useCharacterChatSnapshotApplyHandlers";

/**
 * Apart from chatId and children, these fields serve the analytics event; characterId also goes to
 * the apply hook.
 */
type Props = {
  /** Missing while the room is still to be made. */
  chatId?: string;
  characterId: string;
  characterName: string;
  visibility: ContentVisibility;
  isOwner: boolean;
  children: ReactNode;
};

/** Lets nobody into a room whose character must be brought to its newest version first. */
export function CharacterChatSnapshotForceUpdateGate({ chatId = "", children, ...work }: Props) {
  const { characterId, characterName, isOwner, visibility } = work;
  // Takes the same chatId as the query below, so the version that is applied belongs to the room
  // whose updateInfo is read.
  const { apply, isApplying } = useCharacterChatSnapshotApplyHandlers({ chatId, characterId });
  return (
    <SnapshotForceUpdateGate
      updateInfo={useGetCharacterChat(chatId).chat?.updateInfo}
      isApplying={isApplying}
      onApply={apply}
      placeholder={<ScreenLoading />}
      event={{
        character_id: characterId,
        character_name: characterName,
        chat_id: chatId,
        feature_name: "single_character",
        is_owner: isOwner,
        visibility,
      }}
    >
      {children}
    </SnapshotForceUpdateGate>
  );
}
