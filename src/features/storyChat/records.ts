import type {
  CashUsage,
  MaxOutputSetting,
  SituationImage,
  UpdateInfo,
  UserNote,
} from "@/features/chat/records";
import type { Epilogue } from "@/features/collectedEndings/records";
import type { StartingSet } from "@/features/content/records";
import type { ImageSet } from "@/lib/ImageSet";

export const EpisodeChatMessageRole = { USER: "user", ASSISTANT: "assistant" } as const;
export type EpisodeChatMessageRole = (typeof EpisodeChatMessageRole)[keyof typeof EpisodeChatMessageRole];

/** One of the story's status parameters after one answer. */
export type ParameterSnapshot = {
  /** For a parameter with levels, the current level's name. */
  name: string;
  value: number;
  prevValue: number;
  diff: number;
  levelEvent: "up" | "down" | "none";
  colorHexCode: string;
  iconUrl: string;
  rangeMinValue: number;
  rangeMaxValue: number;
  unit?: string;
};

/** Reached without an epilogue's id: the epilogue is still to be written. */
export type EndingInfo = { isReached: boolean; epilogue?: Partial<Epilogue> | null };

export type ChatMessage = {
  _id: string;
  chatId: string;
  userId: string;
  role: EpisodeChatMessageRole;
  content: string;
  /** Older answers carry only `pebbitModel`. */
  chatModelId?: string;
  pebbitModel: string;
  model: string;
  /** Shared by all versions of one answer. */
  parentTurnId?: string;
  isContinued: boolean;
  /** The story can go on from this answer without a message. */
  isContinuallyGeneratable: boolean;
  situationImages: SituationImage[];
  images?: { url: string }[];
  /** Suggested next messages. Missing: not yet known; empty: none. */
  dynamicChipList?: string[];
  parameterSnapshots?: ParameterSnapshot[];
  endingInfo?: EndingInfo | null;
  /** A card that is being made for its epilogue. */
  customEndingCardRequestId?: string;
  cashUsage?: CashUsage | null;
  isSuperMode?: boolean;
  error?: boolean;
  /** The client's own: a placeholder that an answer streams into. */
  hasStreamed?: boolean;
  /** The client's own: the generation that wrote it while the room is open; the list's stable key. */
  streamingId?: string;
};

export type ChatMessagePage = { messages: ChatMessage[]; nextCursor?: string | null };

export type ChatRoomInfo = {
  _id: string;
  title: string;
  chatModelId: string;
  replacementChatModelId?: string;
  isChatModelAvailable: boolean;
  /** Explains why the room's model was retired. */
  deprecateAnnouncementId?: string;
  endingName?: string;
  /** Who the reader is in it. */
  chatProfileId?: string;
  /** An answer has added to its memory since the reader last looked. */
  isSummaryUpdated?: boolean;
  isAutoRecommendUserNextMessage?: boolean;
  maxOutputSettings: MaxOutputSetting[];
  updateInfo?: UpdateInfo;
  story: {
    _id: string;
    /** What that version is called. */
    name?: string;
    baseSetId: string;
    hasEnding: boolean;
    hasStat: boolean;
    snapshotId: string;
    /** Its beginning, as that version has it. */
    startingSet?: StartingSet;
    userNote?: UserNote | null;
  };
};

export type EpisodeChatRoomListItem = {
  _id: string;
  title?: string;
  /** Instead of a title. */
  topic?: string;
  story: {
    _id: string;
    name: string;
    isAdult: boolean;
    baseSetId: string;
    profileImage?: ImageSet;
    portraitImage?: ImageSet;
  };
  lastMessage?: string;
  endingName?: string;
  messagedAt?: string;
  pinnedAt?: string | null;
  hasUserNote: boolean;
  isCreatedFromBranch: boolean;
};

export type EpisodeChatRoomListPage = { chats: EpisodeChatRoomListItem[]; nextCursor?: string | null };

export type ChatStat = {
  statName: string;
  value: number;
  colorHexCode: string;
  iconUrl: string;
  rangeMinValue: number;
  rangeMaxValue: number;
  min?: number;
  max?: number;
  unit?: string;
  /** More than one name makes it a parameter with levels. */
  levelNames?: string[];
};

export type ChatSummaryVersion = { version: "v1" | "v2" };
export type ChatSummaryV1 = { _id: string; summary: string; createdAt: string };
export type ChatSummaryV2 = {
  _id: string;
  title?: string;
  summary: string;
  badge?: string;
  createdBy: "user" | "assistant";
  updatedAt?: string;
};
/** Next to which memory a new one goes, as the list shows them. */
export type ChatSummaryPosition = { placement: "above" | "below"; referenceSummaryId: string };
export type ChatSummaryV2Page = {
  summaries: ChatSummaryV2[];
  totalCount: number;
  userCreatedCount: number;
  nextCursor?: string | null;
};

/** Without `_id` there is no hint. */
export type EndingHint = {
  _id?: string;
  title: string;
  content: string;
  blurredEndingImageUrl: string;
  rarityImageUrl: string;
};
