import type { ReactNode } from "react";
import { SnapshotForceUpdateDialog } from "@/components/contentUpdate/SnapshotForceUpdateDialog";
import { usePartyChatSnapshotApplyHandlers } from "@/features/contentUpdate/usePartyChatSnapshotApplyHandlers";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { LoadingOverlay } from "@/features/partyChat/data/LoadingOverlay";
import { useGetPartyChat } from "@/features/partyChat/useGetPartyChat";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Lets the host into the room once its story is brought to the newest version. The others read why they wait. */
export function PartyChatSnapshotForceUpdateGate({ children }: { children: ReactNode }) {
  const navigation = useRootNavigation();
  const { characterInfo, isManager, partyChatId } = usePartyChatDataState();
  const updateInfo = useGetPartyChat(partyChatId).partyChat?.updateInfo;
  const { apply, isApplying } = usePartyChatSnapshotApplyHandlers({ partyChatId });
  const isDue = isManager && (updateInfo?.isForceRequired ?? false);

  return (
    <>
      {isDue || isApplying ? <LoadingOverlay /> : children}
      {isManager && updateInfo && (
        <SnapshotForceUpdateDialog
          visible={isDue}
          isApplying={isApplying}
          updateInfo={updateInfo}
          onConfirm={apply}
          onPressBack={navigation.canGoBack() ? navigation.goBack : undefined}
          eventParams={{
            character_id: characterInfo.characterId,
            character_name: characterInfo.characterName,
            chat_id: partyChatId,
            entry_point: "chat_room",
            feature_name: "party_chat",
            is_owner: characterInfo.isOwner,
            partychat_id: partyChatId,
            service_detail: "chat",
            visibility: characterInfo.visibility,
          }}
        />
      )}
    </>
  );
}
