/*
 * Loads one page of the folders a preview proposes, from the same path as their chats but without
 * a storyId.
 */
import type { ProposedFolderPage } from "@/features/chatFolders/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getAutoOrganizePreviewFolders = (params: CursorParams & { previewId: string }) =>
  ApiInstance.TavioGen.get<ProposedFolderPage>("/chat-folders/auto-organize/preview", { params });
