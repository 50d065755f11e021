/*
 * Gathers the query, the refresh and the row actions of story chats that lie in no folder, and
 * returns them as one flat object. The list query is shared by pinning, pull to refresh and reload
 * on return. Deleting and renaming run through their own mutations, each logged before it starts.
 */
import { useQueryClient } from "@tanstack/react-query";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { usePullToRefresh } from "@/components/common/lists/RefreshFrame";
import { chatFolderInfiniteQuery } from "@/features/chatFolders/queries";
import { useReloadOnReturn, useRoomPress } from "@/features/chatList/roomList";
import {
  useDeleteChat,
  useGetChatRoomList,
  useTogglePinChat,
  useUpdateChatTitle,
} from "@/features/chatList/storyChats";
import type { EpisodeChatRoomListItem } from "@/features/storyRooms/records";
import { useEpisodeChatNavigation } from "@/features/storyRooms/useEpisodeChatNavigation";
import { Analytics } from "@/services/analytics/Analytics";

/** What the tab of story chats shows and can do to them. */
export function useEpisodeChatsContainer({ isActive }: { isActive: boolean }) {
  // A null `folderId` asks for the chats outside folders, not for one particular folder.
  const list = useGetChatRoomList({ folderId: null });
  const openEpisodeChat = useEpisodeChatNavigation();
  const { mutateAsync: deleteChat } = useDeleteChat();
  const { mutateAsync: updateTitle } = useUpdateChatTitle();
  const onPressPin = useTogglePinChat(list);
  const queryClient = useQueryClient();
  // The folders are drawn above these chats but come from another query, so a pull renews both.
  // Invalidating by `_def` matches the folder queries whatever their parameters, and `Promise.all`
  // keeps the refresh pending until both parts are done.
  const refresh = usePullToRefresh(() =>
    Promise.all([
      list.refetch(),
      queryClient.invalidateQueries({ queryKey: chatFolderInfiniteQuery.getChatFolders._def }),
    ]),
  );
  useReloadOnReturn(list, isActive);

  // `describe` supplies the analytics fields and `open` the navigation. Here `_id` is the chat's
  // id and `story._id` the story's, reported as `character_id`; mixing them up would open or log
  // the wrong thing.
  const press = useRoomPress<EpisodeChatRoomListItem>({
    describe: ({ _id, story }) => ({
      character_id: story._id,
      character_name: story.name,
      chat_id: _id,
      feature_name: "character",
      is_adult: story.isAdult,
    }),
    open: ({ _id, story }, funnelId) =>
      openEpisodeChat({ baseSetId: story.baseSetId, characterId: story._id, chatId: _id, funnelId }),
  });

  async function onPressDeleteChat({ _id }: EpisodeChatRoomListItem) {
    const answer = await showDialog({
      title: "채팅방을 삭제하시겠어요?",
      description: "삭제된 채팅방은 다시 복구할 수 없어요.",
      primaryLabel: "삭제하기",
      secondaryLabel: "취소",
    });
    // Cancelling leaves neither a log entry nor a request, so the event counts confirmed
    // deletions, including those that then fail.
    if (answer !== "primary") return;
    Analytics.logEvent("delete_character_chat_btn", {
      chat_id: _id,
      feature_name: "character",
      screen_name: "ChatRoomListScreen",
      service_detail: "chat",
    });
    // The deletion itself tells of a failure.
    await deleteChat({ chatId: _id }).catch(() => {});
  }
  async function onPressUpdateChatTitle(chatId: string, title: string) {
    Analytics.logEvent("click_edit_chat_name", {
      chat_id: chatId,
      feature_name: "character",
      service_detail: "chat",
    });
    // Unlike the deletion this has no catch, so a failed rename rejects the promise that the
    // caller receives.
    await updateTitle({ chatId, title });
  }

  // Later spreads win: a name shared by `list` and `refresh` would take its value from `refresh`.
  return {
    ...list,
    ...refresh,
    ...press,
    onPressPin,
    onPressDeleteChat: (chat: EpisodeChatRoomListItem) => void onPressDeleteChat(chat),
    onPressUpdateChatTitle,
  };
}
