import type { SituationImage, UpdateInfo } from "@/features/chatPieces/records";
import type { ImageSet } from "@/features/content/records";
import type { EpisodeChatMessageRole } from "./enums";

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
export type EndingInfo = {
  isReached: boolean;
  epilogue?: { _id?: string; title?: string; content?: string } | null;
};

export type CashUsage = { free: number; paid: number; total: number };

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
  cashUsage?: CashUsage | null;
  isSuperMode?: boolean;
  error?: boolean;
  /** The client's own: a placeholder that an answer streams into. */
  hasStreamed?: boolean;
  /** The client's own: the generation that wrote it while the room is open; the list's stable key. */
  streamingId?: string;
};

export type ChatMessagePage = { messages: ChatMessage[]; nextCursor?: string | null };

export type MaxOutputMultiplier = "default" | "1.5x" | "3x" | "5x";
export type MaxOutputSetting = { chatModelId: string; maxOutputMultiplier: MaxOutputMultiplier };

export type ChatRoomInfo = {
  _id: string;
  title: string;
  chatModelId: string;
  replacementChatModelId?: string;
  isChatModelAvailable: boolean;
  /** Explains why the room's model was retired. */
  deprecateAnnouncementId?: string;
  endingName?: string;
  isAutoRecommendUserNextMessage?: boolean;
  maxOutputSettings: MaxOutputSetting[];
  updateInfo?: UpdateInfo;
  story: {
    _id: string;
    baseSetId: string;
    hasEnding: boolean;
    hasStat: boolean;
    snapshotId: string;
    userNote?: { content: string } | null;
  };
};

export type EpisodeChatRoomListItem = {
  _id: string;
  title?: string;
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

export type ThemeColor = { light: string; dark: string };

type ModelStyle = {
  bubbleColor: ThemeColor;
  mainColor: ThemeColor;
  gradientStyle?: { startColor: ThemeColor; endColor: ThemeColor };
};

type ModelAssets = { icon: { default: string; round: string } };

/** A chat mode, in the words of the screens. */
export type ChatModel = {
  _id: string;
  name: string;
  description: string;
  pebbitModel: string;
  pebbitQuantity: number;
  pebbitEvent?: { discountedPebbitQuantity: number; startAt?: string; endAt?: string };
  maxOutput: { defaultMaxOutput: number; pebbitPer100Token: number };
  isBeta: boolean;
  isBlock: boolean;
  isCreatorRecommended: boolean;
  isDefault: boolean;
  deletedAt: string | null;
  assets: ModelAssets;
  styleProperties: ModelStyle;
};

/** The older list; it styles answers that name no model. */
export type ChatModelV2 = {
  _id: string;
  name: string;
  type: string;
  icon: string;
  roundIcon: string;
  assets?: ModelAssets;
  styleProperties?: ModelStyle;
};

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
};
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
  /** Its sheet was open before. */
  isChecked?: boolean;
};

/** Wraps every acknowledgement and every event of the chat sockets. */
export type SocketAck<Data = unknown> = {
  result: "success" | "fail";
  data?: Data;
  error?: { statusCode: number; message: string; errorDetail?: string };
};
