import type { CashUsage, SituationImage, UpdateInfo, UserNote } from "@/features/chat/records";
import type { Character } from "@/features/content/records";

/** The user's room with a character. */
export type CharacterChat = {
  _id: string;
  title: string;
  chatModelId: string;
  /** Used when `chatModelId` has been removed. */
  replacementChatModelId?: string;
  isChatModelAvailable?: boolean;
  deprecateAnnouncementId?: string;
  snapshotId?: string;
  updateInfo?: UpdateInfo;
  userNote?: UserNote | null;
  chatProfileId?: string;
  /** The memory has changed since it was last read. */
  isSummaryUpdated?: boolean;
  /** Whether the character may write first. */
  contactSetting?: { isEnabled: boolean };
  pinnedAt?: string | null;
  unreadMessageCount?: number;
  lastMessage?: string;
  messagedAt?: string;
};

/** An entry of the room list. */
export type ListedCharacterChat = CharacterChat & {
  character: Pick<Character, "_id" | "name" | "profileImage"> & { isAdult: boolean };
};

export type CharacterChatMessageRole =
  | "user"
  | "assistant"
  | "starting-set-user"
  | "starting-set-assistant"
  /** Local: a placeholder for a streaming answer. */
  | "streaming";

export type CharacterChatMessage = {
  /** Undefined on placeholders only. */
  _id?: string;
  chatId: string;
  role: CharacterChatMessageRole;
  content: string;
  /** Shared by the versions of one answer. */
  parentMessageId?: string;
  /** Suggested next messages. */
  dynamicChipList?: string[];
  situationImages?: SituationImage[];
  model?: string;
  cashUsage?: CashUsage | null;
  /** Local: the list's key, stable from the placeholder to the stored message. */
  streamingId?: string;
};

export type CharacterChatMessagePage = { messages: CharacterChatMessage[]; nextCursor?: string | null };
export type CharacterChatRoomPage = { characterChats: ListedCharacterChat[]; nextCursor?: string | null };
export type CharacterChatSummaries = { summaries: { summary: string }[] };
export type CharacterChatRecommendation = { dynamicChipList: string[] };
