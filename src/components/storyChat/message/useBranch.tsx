import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { EpisodeChatBranchBottomSheet } from "@/components/storyChat/frame/EpisodeChatBranchBottomSheet";
import { useEpisodeChatLoadingContext } from "@/components/storyChat/frame/EpisodeChatLoadingContext";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatMessage } from "@/features/storyChat/records";
import { usePostChatByBranch } from "@/features/storyChat/roomMutations";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";

/** Asks for a title and opens a new room that goes on from a message. */
export function useBranch() {
  const { show, hide } = useCustomScreenTrueSheet();
  const toast = useToast();
  const { chatId, characterInfo, funnelId } = useEpisodeChatDataState();
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  const { logClickBranchChat, logClickBranchChatModalBtn } = useLogEpisodeChatEvent();
  const { mutate } = usePostChatByBranch();
  const openEpisodeChat = useEpisodeChatNavigation();
  const { characterId, characterName } = characterInfo;

  function create(messageId: string, title: string) {
    setIsShowLoadingOverlay(true);
    mutate({
      params: { chatId, messageId, title },
      onSuccessCallback({ _id, story }) {
        toast({ title: "새 채팅방으로 이동했어요" });
        openEpisodeChat({ baseSetId: story.baseSetId, characterId, chatId: _id, funnelId });
      },
      onErrorCallback: () => setIsShowLoadingOverlay(false),
    });
  }

  return function branchFrom(message: ChatMessage) {
    logClickBranchChat(message);
    void show({
      Component: (
        <EpisodeChatBranchBottomSheet
          storyTitle={characterName}
          onPressCancel={() => {
            void hide();
            logClickBranchChatModalBtn("cancel");
          }}
          onPressConfirm={(title) => {
            void hide();
            logClickBranchChatModalBtn("create");
            create(message._id, title);
          }}
        />
      ),
    });
  };
}
