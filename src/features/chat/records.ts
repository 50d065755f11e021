/** Wraps every acknowledgement and every event of the chat sockets. */
export type SocketAck<Data = unknown> = {
  result: "success" | "fail";
  data?: Data;
  error?: { statusCode: number; message: string; errorDetail?: string };
};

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
  /** A discount that is in force. */
  pebbitEvent?: { discountedPebbitQuantity: number };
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

export type MaxOutputMultiplier = "default" | "1.5x" | "3x" | "5x";
export type MaxOutputSetting = { chatModelId: string; maxOutputMultiplier: MaxOutputMultiplier };

/** What new story chats start from. */
export type ChatDefaultSetting = {
  /** Null leaves the choice to each story's author. */
  chatModelId?: string | null;
  /** Missing counts as "USER_CUSTOM". */
  maxOutputPreference?: "CREATOR_RECOMMENDED" | "USER_CUSTOM";
  maxOutputSettings: MaxOutputSetting[];
  userNote?: UserNote;
};

/** The person's settings for all rooms. */
export type ChatGlobalSetting = {
  /** Pulling a chat up lets it go on; on when missing. */
  isPullToGenerateEnabled?: boolean;
};

export type CashUsage = { free: number; paid: number; total: number };

/** A picture drawn for one answer. The client's own placeholder has the request id "pending" and no image id. */
export type SituationImage = {
  requestId: string;
  status: "running" | "completed" | "failed";
  imageId?: string;
  imageUrl?: string;
  metadata?: { width: number; height: number };
};

/** The answer that a picture is drawn for. */
export type SituationImageTarget = { chatId: string; messageId: string; type: "character" | "story" };

/** What the update of a work offers to one chat. It waits while `fromVersion` is below `toVersion`. */
export type UpdateInfo = {
  fromVersion: number;
  toVersion: number;
  isForceRequired: boolean;
  releaseNote?: string;
  releasedAt: string;
};

/** A note for the answers. If extended, it adds to their price. */
export type UserNote = { content: string; isExtend: boolean };

/** The fields that messages of every kind of chat share. */
export type EngineMessage = {
  /** Absent on placeholders only. */
  _id?: string;
  role: string;
  content: string;
  /** Local: a placeholder whose answer is being written. */
  hasStreamed?: boolean;
  /** Local: the generation that wrote the message while the room is open. The list uses it as a key. */
  streamingId?: string;
};

export const ChatMessageListSortOrder = { ASC: "asc", DESC: "desc" } as const;
export type ChatMessageListSortOrder =
  (typeof ChatMessageListSortOrder)[keyof typeof ChatMessageListSortOrder];

/** Whose chat models are asked for. */
export const ModelServiceType = { STORY: "story", PARTY_CHAT: "partyChat", CHARACTER: "character" } as const;
export type ModelServiceType = (typeof ModelServiceType)[keyof typeof ModelServiceType];
