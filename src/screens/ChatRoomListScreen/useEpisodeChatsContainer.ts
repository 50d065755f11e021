/*
 * Provides the two hooks behind the tab of story chats, one for the chats without a folder and one
 * for the folder preview. The first returns list data, refresh state and row actions as a flat
 * object to spread or pick from. The second returns its props grouped by the component that takes
 * them. They share no local state, but a pull to refresh in the first also invalidates the folder
 * queries that the second shows.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { usePullToRefresh } from "@/components/common/lists/RefreshFrame";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useFolderRowActions, useOpenChatFolder } from "@/features/chatFolders/folderRows";
import { chatFolderInfiniteQuery, useChatFolders } from "@/features/chatFolders/queries";
import type { ChatFolder } from "@/features/chatFolders/records";
import { useAutoOrganize } from "@/features/chatFolders/useAutoOrganize";
import { useReloadOnReturn, useRoomPress } from "@/features/chatList/roomList";
import {
  useDeleteChat,
  useGetChatRoomList,
  useTogglePinChat,
  useUpdateChatTitle,
} from "@/features/chatList/storyChats";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Data and actions of the story chat list. */
export function useEpisodeChatsContainer({ isActive }: { isActive: boolean }) {
  // Null stands for the chats that are in no folder; those inside one are reached through the
  // folder itself.
  const list = useGetChatRoomList({ folderId: null });
  const openEpisodeChat = useEpisodeChatNavigation();
  const { mutateAsync: deleteChat } = useDeleteChat();
  const { mutateAsync: updateTitle } = useUpdateChatTitle();
  // Pinning receives the whole query object, so it works on the same list that is shown.
  const onPressPin = useTogglePinChat(list);
  const queryClient = useQueryClient();
  // Renews both halves of the screen. Only this chat list is refetched directly, while the folders
  // are reached through the shared query client; `_def` is the common prefix of their keys, so
  // every variant is matched. The returned promise settles after both, or rejects as soon as one
  // does.
  const refresh = usePullToRefresh(() =>
    Promise.all([
      list.refetch(),
      queryClient.invalidateQueries({ queryKey: chatFolderInfiniteQuery.getChatFolders._def }),
    ]),
  );
  // Takes `isActive` so that the reload can depend on whether this tab is the selected one.
  useReloadOnReturn(list, isActive);

  // Two ids travel together here: for a chat with `_id` "c1" of a story with `_id` "s1", the
  // analytics get `chat_id` "c1" and `character_id` "s1", and the navigation gets the same pair as
  // `chatId` and `characterId`.
  const press = useRoomPress<EpisodeChatRoomListItem>({
    getProperties: ({ _id, story }) => ({
      character_id: story._id,
      character_name: story.name,
      chat_id: _id,
      feature_name: "character",
      is_adult: story.isAdult,
    }),
    // `funnelId` comes from `useRoomPress` and is passed on unchanged, which lets the opened chat
    // be tied to the press.
    open: ({ _id, story }, funnelId) =>
      openEpisodeChat({ baseSetId: story.baseSetId, characterId: story._id, chatId: _id, funnelId }),
  });

  // Runs in three steps: ask, log, delete. The catch keeps a failed request from becoming an
  // unhandled rejection, since the returned wrapper drops the promise.
  async function onPressDeleteChat({ _id }: EpisodeChatRoomListItem) {
    const answer = await showDialog({
      title: "채팅방을 삭제하시겠어요?",
      description: "삭제된 채팅방은 다시 복구할 수 없어요.",
      primaryLabel: "삭제하기",
      secondaryLabel: "취소",
    });
    // Anything but the primary button ends here, before the event is logged.
    if (answer !== "primary") return;
    Analytics.logEvent("delete_character_chat_btn", {
      chat_id: _id,
      feature_name: "character",
      screen_name: "ChatRoomListScreen",
      service_detail: "chat",
    });
    // The mutation shows the error.
    await deleteChat({ chatId: _id }).catch(() => {});
  }
  // Logs before the request, so the event counts attempts, not successes. A failure is passed on
  // to the caller, because nothing catches it here.
  async function onPressUpdateChatTitle(chatId: string, title: string) {
    Analytics.logEvent("click_edit_chat_name", {
      chat_id: chatId,
      feature_name: "character",
      service_detail: "chat",
    });
    await updateTitle({ chatId, title });
  }

  // The order of the spreads matters if two of them ever share a name, as the later one replaces
  // the earlier.
  return {
    ...list,
    ...refresh,
    ...press,
    onPressPin,
    // Gives the list a handler that returns nothing; errors are already dealt with inside the
    // async function.
    onPressDeleteChat: (chat: EpisodeChatRoomListItem) => void onPressDeleteChat(chat),
    onPressUpdateChatTitle,
  };
}

/** Data and actions of the folder preview. */
export function useFolderPreview() {
  const navigation = useRootNavigation();
  const { folders, isLoading, failure, retry } = useChatFolders();
  const { rowActions } = useFolderRowActions();
  const { logFolderImpression, openFolder } = useOpenChatFolder();
  const autoOrganize = useAutoOrganize();
  // Keeps the folder itself rather than a flag, so one value says both whether the rename modal is
  // open and what it renames.
  const [renameTarget, setRenameTarget] = useState<ChatFolder | null>(null);
  const [createModalOpen, setCreateModalOpen] = useState(false);
  const isEmpty = folders.length === 0;

  // Used by the preview section and by the list menu, so an event from either looks the same.
  // `is_empty` is true when there are 0 folders at that moment.
  function onPressAutoOrganize() {
    ChatFolderAnalytics.logEvent("click_folder_auto_organize_btn", { is_empty: isEmpty });
    void autoOrganize.startPreview();
  }
  // `hasFailed` is true only for the failure value "all"; with any other value the section is
  // still drawn with the folders at hand.
  return {
    isEmpty,
    isLoading,
    hasFailed: failure === "all",
    retry,
    sectionProps: {
      folders,
      isLoading,
      rowActions,
      onPressFolder: (folder: ChatFolder, index: number) => openFolder({ folder, index }),
      onPressMore() {
        ChatFolderAnalytics.logEvent("click_folder_more_btn", {});
        navigation.navigate("FolderFullViewScreen");
      },
      onPressAutoOrganize,
      onRequestRename: setRenameTarget,
      // The section calls with folder, index and impression id in that order; naming them here
      // keeps the two from being swapped.
      onFolderImpression: (folder: ChatFolder, index: number, impId: string) =>
        logFolderImpression({ folder, impId, index }),
    },
    onPressAutoOrganize,
    onPressAddFolder() {
      ChatFolderAnalytics.logClickFolderCreateBtn({ isEmpty });
      setCreateModalOpen(true);
    },
    createProps: { visible: createModalOpen, onClose: () => setCreateModalOpen(false) },
    renameProps: {
      visible: renameTarget !== null,
      folder: renameTarget,
      // Clearing the folder is what hides the modal, so `folder` turns null in the same render as
      // `visible` turns false.
      onClose: () => setRenameTarget(null),
    },
    autoOrganizeProps: autoOrganize.sheetProps,
  };
}
