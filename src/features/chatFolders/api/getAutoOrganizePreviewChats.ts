/*
 * Loads one page of the chats a preview proposes for a story; a missing list becomes empty and a
 * missing cursor null, so callers get a whole page.
 */
import type { ProposedChatPage } from "@/features/chatFolders/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Params = CursorParams & { previewId: string; storyId: string };

export async function getAutoOrganizePreviewChats(params: Params): Promise<ProposedChatPage> {
  const { chats, nextCursor } = await ApiInstance.TavioGen.get<Partial<ProposedChatPage>>(
    "/chat-folders/auto-organize/preview",
    { params },
  );
  return { chats: chats ?? [], nextCursor: nextCursor ?? null };
}
