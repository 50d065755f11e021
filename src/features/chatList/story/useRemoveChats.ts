import { useQueryClient } from "@tanstack/react-query";
import { EPISODE_CHAT_LIST_KEYS } from "@/features/chat/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import { chatFolderInfiniteQuery } from "@/features/chatFolders/chatFolderInfiniteQuery";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { changeAtOnce } from "@/services/query/changeAtOnce";
import { createPageEdits } from "@/services/query/createPageEdits";

/** Takes story chats out of all lists while the server deletes them. They come back when it refuses. */
export function useRemoveChats() {
  const client = useQueryClient();
  return async function removeChats(chatIds: string[], request: () => Promise<void>) {
    const edits = createPageEdits<EpisodeChatRoomListItem>(client, {
      keys: EPISODE_CHAT_LIST_KEYS,
      field: "chats",
    });
    await changeAtOnce(client, {
      keys: EPISODE_CHAT_LIST_KEYS,
      edit: () => edits.removeItems(chatIds),
      request,
    });
    // Else a story's page would go on with a chat that is gone, folders would count it, and the home offer it.
    for (const { _def } of [
      chatQueryKeys.getChatByStoryId,
      chatFolderInfiniteQuery.getChatFolders,
      homeQueryKeys.getHomePage,
    ])
      void client.invalidateQueries({ queryKey: _def });
  };
}
