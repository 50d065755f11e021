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

/** A status parameter after an answer. */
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

/** Reached without an epilogue id: the epilogue isn't generated yet. */
export type EndingInfo = { isReached: boolean; epilogue?: Partial<Epilogue> | null };

export type ChatMessage = {
  _id: string;
  chatId: string;
  userId: string;
  role: EpisodeChatMessageRole;
  content: string;
  /** Old answers only have `pebbitModel`. */
  chatModelId?: string;
  pebbitModel: string;
  model: string;
  /** Shared by all versions of one answer. */
  parentTurnId?: string;
  isContinued: boolean;
  /** The answer can be continued without a message. */
  isContinuallyGeneratable: boolean;
  situationImages: SituationImage[];
  images?: { url: string }[];
  /** Suggested next messages. Undefined: not loaded yet. */
  dynamicChipList?: string[];
  parameterSnapshots?: ParameterSnapshot[];
  endingInfo?: EndingInfo | null;
  /** The request of its epilogue's custom card. */
  customEndingCardRequestId?: string;
  cashUsage?: CashUsage | null;
  isSuperMode?: boolean;
  error?: boolean;
  /** Local: a placeholder for a streaming answer. */
  hasStreamed?: boolean;
  /** Local: the list's key, stable from the placeholder to the stored message. */
  streamingId?: string;
};

export type ChatMessagePage = { messages: ChatMessage[]; nextCursor?: string | null };

export type ChatRoomInfo = {
  _id: string;
  title: string;
  chatModelId: string;
  replacementChatModelId?: string;
  isChatModelAvailable: boolean;
  /** Explains the removal of the room's model. */
  deprecateAnnouncementId?: string;
  endingName?: string;
  /** The user's persona in the room. */
  chatProfileId?: string;
  /** The memory has changed since it was last read. */
  isSummaryUpdated?: boolean;
  isAutoRecommendUserNextMessage?: boolean;
  maxOutputSettings: MaxOutputSetting[];
  updateInfo?: UpdateInfo;
  story: {
    _id: string;
    /** The story's name in the room's version. */
    name?: string;
    baseSetId: string;
    hasEnding: boolean;
    hasStat: boolean;
    snapshotId: string;
    /** The starting set in the room's version. */
    startingSet?: StartingSet;
    userNote?: UserNote | null;
  };
};

export type EpisodeChatRoomListItem = {
  _id: string;
  title?: string;
  /** Shown without a title. */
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
  /** Several names: a parameter with levels. */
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
/** Where a new memory is inserted. */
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
