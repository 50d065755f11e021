import { type ReactNode, useEffect } from "react";
import { View } from "@/components/common/design/View";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";
import { SnapshotForceUpdateDialog } from "@/components/contentUpdate/SnapshotForceUpdateDialog";
import { useCharacterChatLoadingContext } from "@/features/characterChat/contexts/CharacterChatLoadingContext";
import { useGetCharacterChat } from "@/features/characterChat/room/useGetCharacterChat";
import type { ContentVisibility } from "@/features/content/records";
import { useCharacterChatSnapshotApplyHandlers } from "@/features/contentUpdate/useCharacterChatSnapshotApplyHandlers";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = {
  /** Missing while the room is still to be made. */
  chatId?: string;
  characterId: string;
  characterName: string;
  visibility: ContentVisibility;
  isOwner: boolean;
  children: ReactNode;
};

/** Stands in for the room. The room's own cover would hide the dialog, and returns with the room. */
function UpdatePlaceholder() {
  const { setIsShowLoadingOverlay } = useCharacterChatLoadingContext();
  useEffect(() => {
    setIsShowLoadingOverlay(false);
    return () => setIsShowLoadingOverlay(true);
  }, [setIsShowLoadingOverlay]);
  return (
    <View flex items="center" justify="center" bg="background">
      <PebbitLoadingIndicator />
    </View>
  );
}

/** Lets nobody into a room whose character must be brought to its newest version first. */
export function CharacterChatSnapshotForceUpdateGate({ chatId = "", children, ...work }: Props) {
  const navigation = useRootNavigation();
  const { characterId, characterName, isOwner, visibility } = work;
  const updateInfo = useGetCharacterChat(chatId).chat?.updateInfo;
  const { apply, isApplying } = useCharacterChatSnapshotApplyHandlers({ chatId, characterId });
  const isForceRequired = updateInfo?.isForceRequired ?? false;

  return (
    <>
      {isForceRequired || isApplying ? <UpdatePlaceholder /> : children}
      {updateInfo && (
        <SnapshotForceUpdateDialog
          visible={isForceRequired}
          isApplying={isApplying}
          updateInfo={updateInfo}
          onConfirm={() => apply(updateInfo)}
          onPressBack={navigation.canGoBack() ? navigation.goBack : undefined}
          eventParams={{
            character_id: characterId,
            character_name: characterName,
            chat_id: chatId,
            entry_point: "chat_room",
            feature_name: "single_character",
            is_owner: isOwner,
            service_detail: "chat",
            visibility,
          }}
        />
      )}
    </>
  );
}
