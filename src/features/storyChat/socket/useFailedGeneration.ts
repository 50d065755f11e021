import { useQueryClient } from "@tanstack/react-query";
import { Keyboard } from "react-native";
import { useToast } from "@/components/common/popups/useToast";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import type { SocketAck } from "@/features/chat/records";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useDeprecatedChatModelDialog } from "@/features/storyChat/room/useDeprecatedChatModelDialog";
import { usePatchChatReplacementModel } from "@/features/storyChat/room/usePatchChatReplacementModel";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { unionLogger } from "@/services/logging/unionLogger";

type Failure = NonNullable<SocketAck["error"]>;

const CHAT_GENERATION_ERROR_DETAIL_MESSAGE: Record<string, string> = {
  NOT_FOUND_SHORTCUT_COMMAND: "사용할 수 없는 단축어예요.",
};

const SHORT_OF_PEBBITS = 402;
const CONFLICT = 409;
const MODEL_RETIRED = 410;

/** Tells the reader why there is no answer, and offers the way on. */
export function useFailedGeneration() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const { chatId, deprecateAnnouncementId } = useEpisodeChatDataState();
  const showDeprecatedChatModelDialog = useDeprecatedChatModelDialog();
  const { mutateAsync: replaceModel } = usePatchChatReplacementModel(chatId);
  const { logClickModelUnavailableModalBtn } = useLogEpisodeChatEvent();
  const messages = chatInfiniteQuery.getChatMessageListV2({
    chatId,
    sortOrder: ChatMessageListSortOrder.DESC,
  });

  /** What is written meanwhile stays: the list's own fetch takes care of it. */
  async function reloadNewestPage() {
    await queryClient.cancelQueries({ queryKey: messages.queryKey });
    await queryClient.fetchInfiniteQuery({ ...messages, pages: 1 }).catch(() => {});
  }

  function explainFailure({ statusCode, message, errorDetail }: Failure) {
    if (statusCode === CONFLICT) return;
    if (statusCode === SHORT_OF_PEBBITS) {
      explainShortBalance();
      Keyboard.dismiss();
      return;
    }
    if (statusCode === MODEL_RETIRED) {
      showDeprecatedChatModelDialog({
        announcementId: deprecateAnnouncementId,
        logPressAction: logClickModelUnavailableModalBtn,
        onConfirm: replaceModel,
      });
      return;
    }
    void reloadNewestPage();
    toast({ title: CHAT_GENERATION_ERROR_DETAIL_MESSAGE[errorDetail ?? ""] ?? message });
    unionLogger.info("Socket response error", {
      error: Object.assign(new Error(message), { statusCode, type: "socket_response_error" }),
    });
  }

  return { explainFailure, reloadNewestPage };
}
