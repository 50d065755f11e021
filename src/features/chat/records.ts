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

/** The screens call it a chat model. */
export type ChatModel = {
  _id: string;
  name: string;
  description: string;
  pebbitModel: string;
  pebbitQuantity: number;
  /** The current discount. */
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

/** The old format, for the style of messages without `chatModelId`. */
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

/** The defaults of new story chats. */
export type ChatDefaultSetting = {
  /** Null: the model that each story's creator recommends. */
  chatModelId?: string | null;
  /** Missing counts as "USER_CUSTOM". */
  maxOutputPreference?: "CREATOR_RECOMMENDED" | "USER_CUSTOM";
  maxOutputSettings: MaxOutputSetting[];
  userNote?: UserNote;
};

/** The user's settings for all rooms. */
export type ChatGlobalSetting = {
  /** Pulling up the message list continues the chat. Default: true. */
  isPullToGenerateEnabled?: boolean;
};

export type CashUsage = { free: number; paid: number; total: number };

/** A generated image. The local placeholder has the request id "pending" and no image id. */
export type SituationImage = {
  requestId: string;
  status: "running" | "completed" | "failed";
  imageId?: string;
  imageUrl?: string;
  metadata?: { width: number; height: number };
};

/** The answer that an image belongs to. */
export type SituationImageTarget = { chatId: string; messageId: string; type: "character" | "story" };

/** The update of a room's story or character; available while `fromVersion` is below `toVersion`. */
export type UpdateInfo = {
  fromVersion: number;
  toVersion: number;
  isForceRequired: boolean;
  releaseNote?: string;
  releasedAt: string;
};

/** Instructions for the answers. Extended notes raise their price. */
export type UserNote = { content: string; isExtend: boolean };

/** The fields that messages of every kind of chat share. */
export type BaseMessage = {
  /** Absent on placeholders only. */
  _id?: string;
  role: string;
  content: string;
  /** Local: a placeholder for a streaming answer. */
  hasStreamed?: boolean;
  /** Local: the list's key, stable from the placeholder to the stored message. */
  streamingId?: string;
};

export const ChatMessageListSortOrder = { ASC: "asc", DESC: "desc" } as const;
export type ChatMessageListSortOrder =
  (typeof ChatMessageListSortOrder)[keyof typeof ChatMessageListSortOrder];

export const ModelServiceType = { STORY: "story", PARTY_CHAT: "partyChat", CHARACTER: "character" } as const;
export type ModelServiceType = (typeof ModelServiceType)[keyof typeof ModelServiceType];
