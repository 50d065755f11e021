/*
 * Holds the HTTP requests for chat folders: listing, creating, renaming, pinning, moving chats,
 * deleting and organising automatically. Each function sends one request through
 * ApiInstance.TavioGen and leaves errors to its caller. Automatic organisation takes several
 * calls: postAutoOrganizePreview gives a previewId, the two preview getters read pages with it,
 * and postAutoOrganizeApply carries it out.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type { ChatFolder, ChatFolderPage, ProposedChatPage, ProposedFolderPage } from "./records";

export const deleteChatFolder = (folderId: string) =>
  ApiInstance.TavioGen.delete<void>(apiPath`/chat-folders/${folderId}`);

/**
 * The ids travel in the request's data, since the path names no single folder.
 */
export const deleteChatFolders = (body: { folderIds: string[] }) =>
  ApiInstance.TavioGen.delete<void>("/chat-folders", { data: body });

type Params = CursorParams & { previewId: string; storyId: string };

/**
 * Uses the same path as the proposed folders; storyId is what asks for one folder's chats. A
 * missing list becomes empty and a missing cursor null, so callers always get a whole page.
 */
export async function getAutoOrganizePreviewChats(params: Params): Promise<ProposedChatPage> {
  const { chats, nextCursor } = await ApiInstance.TavioGen.get<Partial<ProposedChatPage>>(
    "/chat-folders/auto-organize/preview",
    { params },
  );
  return { chats: chats ?? [], nextCursor: nextCursor ?? null };
}

export const getAutoOrganizePreviewFolders = (params: CursorParams & { previewId: string }) =>
  ApiInstance.TavioGen.get<ProposedFolderPage>("/chat-folders/auto-organize/preview", { params });

export const getChatFolders = (params: CursorParams) =>
  ApiInstance.TavioGen.get<ChatFolderPage>("/chat-folders", { params });

/**
 * The id only picks the path; the body holds nothing but the name.
 */
export const patchChatFolder = ({ folderId, name }: { folderId: string; name: string }) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/chat-folders/${folderId}`, { name });

export type MoveChats = {
  chatIds: string[];
  /** Null removes the chats from their folder. */
  targetFolderId: string | null;
};

export const patchMoveChats = (body: MoveChats) =>
  ApiInstance.TavioGen.patch<void>("/chat-folders/chats/move", body);

export const patchPinChatFolder = (folderId: string) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/chat-folders/${folderId}/pin`);

export const patchUnpinChatFolder = (folderId: string) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/chat-folders/${folderId}/unpin`);

export const postAutoOrganizeApply = (body: { previewId: string }) =>
  ApiInstance.TavioGen.post<void>("/chat-folders/auto-organize/apply", body);

export const postAutoOrganizePreview = () =>
  ApiInstance.TavioGen.post<{ previewId: string }>("/chat-folders/auto-organize/preview", {});

/**
 * Without chatIds the request names no chats for the new folder.
 */
export type NewChatFolder = {
  name: string;
  chatIds?: string[];
};

export const postChatFolder = (body: NewChatFolder) =>
  ApiInstance.TavioGen.post<ChatFolder>("/chat-folders", body);
