import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { chatFolderInfiniteQuery } from "./chatFolderInfiniteQuery";

/** The reader's folders, as far as they are loaded. Guests have none. */
export function useChatFolders({ enabled = true }: { enabled?: boolean } = {}) {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const query = { ...chatFolderInfiniteQuery.getChatFolders({}), enabled: enabled && isSignedIn };
  const { items: folders, ...list } = usePagedList(query, (page) => page.folders);
  return { folders, ...list };
}
