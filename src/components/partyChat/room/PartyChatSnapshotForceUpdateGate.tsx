/*
 * Wraps the room's children in the shared gate for forced story updates and supplies it with what
 * belongs to this party: the update info from the party query, the apply handler and the event
 * properties.
 */
import type { ReactNode } from "react";
import { ScreenLoading } from "@/components/common/errors/lazyScreen";
import { SnapshotForceUpdateGate } from "@/components/contentUpdate/SnapshotForceUpdateDialog";
import { usePartyChatSnapshotApplyHandlers } from "@/features/contentUpdate/usePartyChatSnapshotApplyHandlers";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { useGetPartyChat } from "@/features/partyChat/useGetPartyChat";

/** Lets the host into the room once its story is brought to the newest version. The others read why they wait. */
export function PartyChatSnapshotForceUpdateGate({ children }: { children: ReactNode }) {
  const { characterInfo, isManager, partyChatId } = usePartyChatDataState();
  const { characterId, characterName, isOwner, visibility } = characterInfo;
  // Without a loaded party the empty object keeps this from throwing and updateInfo is undefined.
  // The gate gets that same undefined for every member who isn't the manager, even when the query
  // does report an update.
  const { updateInfo } = useGetPartyChat(partyChatId).partyChat ?? {};
  const { apply, isApplying } = usePartyChatSnapshotApplyHandlers({ partyChatId });
  return (
    <SnapshotForceUpdateGate
      updateInfo={isManager ? updateInfo : undefined}
      isApplying={isApplying}
      onApply={apply}
      placeholder={<ScreenLoading />}
      event={{
        character_id: characterId,
        character_name: characterName,
        chat_id: partyChatId,
        feature_name: "party_chat",
        is_owner: isOwner,
        partychat_id: partyChatId,
        visibility,
      }}
    >
      {children}
    </SnapshotForceUpdateGate>
  );
}
