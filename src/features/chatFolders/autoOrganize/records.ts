import type { ProposedFolder } from "@/features/chatFolders/records";
import type { EpisodeChatRoomListItem } from "@/features/storyRooms/records";

/** The chats of one proposed folder, as far as they are loaded. */
export type ProposedChats = { items: EpisodeChatRoomListItem[]; loading: boolean; nextCursor: string | null };

export type AutoOrganizePreview = {
  previewId: string;
  items: ProposedFolder[];
  nextCursor: string | null;
  /** A story has an entry from its first request on. */
  chatsByStory: Record<string, ProposedChats>;
};

export type AutoOrganizeStage = "idle" | "loading-preview" | "sheet" | "applying";
