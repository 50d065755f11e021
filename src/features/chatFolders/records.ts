import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";

/** A folder of story chats, "보관함" on screen. */
export type ChatFolder = {
  _id: string;
  name: string;
  chatCount: number;
  thumbnailImageUrls?: string[];
  pinnedAt?: string | null;
};

export type ChatFolderPage = { folders?: ChatFolder[]; nextCursor?: string | null };

/** A folder suggested by auto-organize: all chats of one story. */
export type ProposedFolder = {
  storyId: string;
  name: string;
  chatCount?: number;
  thumbnailImageUrls?: string[];
};

export type ProposedFolderPage = { folders?: ProposedFolder[]; nextCursor?: string | null };
export type ProposedChatPage = { chats: EpisodeChatRoomListItem[]; nextCursor: string | null };
