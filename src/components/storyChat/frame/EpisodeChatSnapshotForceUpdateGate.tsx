import { type ReactNode, useEffect } from "react";
import { View } from "@/components/common/design/View";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";
import { SnapshotForceUpdateDialog } from "@/components/contentUpdate/SnapshotForceUpdateDialog";
import { useEpisodeChatSnapshotApplyHandlers } from "@/features/contentUpdate/useEpisodeChatSnapshotApplyHandlers";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetEpisodeChat } from "@/features/storyChat/data/useGetEpisodeChat";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useEpisodeChatLoadingContext } from "./EpisodeChatLoadingContext";

/** Stands in for the room. The room's own cover would hide the dialog, and returns with the room. */
function UpdatePlaceholder() {
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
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

/** Lets nobody into a room whose story must be brought to its newest version first. */
export function EpisodeChatSnapshotForceUpdateGate({ children }: { children: ReactNode }) {
  const navigation = useRootNavigation();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { characterId, characterName, isOwner, visibility } = characterInfo;
  const updateInfo = useGetEpisodeChat(chatId).chat?.updateInfo;
  const { apply, isApplying } = useEpisodeChatSnapshotApplyHandlers({ chatId, characterId });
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
            feature_name: "character",
            is_owner: isOwner,
            service_detail: "chat",
            visibility,
          }}
        />
      )}
    </>
  );
}
