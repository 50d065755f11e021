import type { CashUsage, ChatModel, SocketAck, UpdateInfo } from "@/features/chat/records";
import type { StartingSet, Story } from "@/features/content/records";

export const PartyChatStatus = { WAITING: "waiting", PLAYING: "playing", DELETED: "deleted" } as const;
export type PartyChatStatus = (typeof PartyChatStatus)[keyof typeof PartyChatStatus];

const PartyChatUserRole = { MANAGER: "manager", MEMBER: "member" } as const;
type PartyChatUserRole = (typeof PartyChatUserRole)[keyof typeof PartyChatUserRole];

export const PartyChatUserStatus = { ENTERED: "entered", KICKED: "kicked", DELETED: "deleted" } as const;
export type PartyChatUserStatus = (typeof PartyChatUserStatus)[keyof typeof PartyChatUserStatus];

/** A member's action in the current turn. */
export const PartyChatUserTurnStatus = { SENT: "sent", SKIPPED: "skipped", NONE: "none" } as const;
export type PartyChatUserTurnStatus = (typeof PartyChatUserTurnStatus)[keyof typeof PartyChatUserTurnStatus];

const PartyChatMessagePhase = { WAITING: "waiting", PLAYING: "playing" } as const;
type PartyChatMessagePhase = (typeof PartyChatMessagePhase)[keyof typeof PartyChatMessagePhase];

const PartyChatMessageRole = { USER: "user", ASSISTANT: "assistant", SYSTEM: "system" } as const;
type PartyChatMessageRole = (typeof PartyChatMessageRole)[keyof typeof PartyChatMessageRole];

const PartyChatMessageSystemType = {
  USER_ENTERED: "userEntered",
  USER_EXITED: "userExited",
  USER_KICKED: "userKicked",
  USER_SKIPPED: "userSkipped",
  MANAGER_PROCEED: "managerProceed",
  MANAGER_CHANGED_CHAT_MODEL: "managerChangedChatModel",
  PARTYCHAT_STARTED: "partyChatStarted",
} as const;
type PartyChatMessageSystemType =
  (typeof PartyChatMessageSystemType)[keyof typeof PartyChatMessageSystemType];

/** "linkonly": anyone with the invite link can join. */
export const PartyChatVisibility = { PUBLIC: "public", LINKONLY: "linkonly" } as const;
export type PartyChatVisibility = (typeof PartyChatVisibility)[keyof typeof PartyChatVisibility];

export const PartyChatReportKind = { PARTYCHAT: "partyChat", PARTYCHAT_USER: "partyChatUser" } as const;
export type PartyChatReportKind = (typeof PartyChatReportKind)[keyof typeof PartyChatReportKind];

export const PartyChatReportType = {
  INVALID_TITLE: "invalid_title",
  SPAM: "spam",
  ILLEGAL: "illegal",
  ETC: "etc",
  PROFANITY: "profanity",
  HATE_SPEECH: "hate_speech",
} as const;
export type PartyChatReportType = (typeof PartyChatReportType)[keyof typeof PartyChatReportType];

/** A member's profile in one party. Other members don't see `information`. */
export type PartyProfile = {
  nickname: string;
  profileImageUrl: string;
  description?: string;
  information?: string;
};

export type PartyChatInfo = {
  _id: string;
  title: string;
  status: PartyChatStatus;
  visibility: PartyChatVisibility;
  maxMemberCount: number;
  currentMemberCount: number;
  chatModelId: string;
  chatModel: ChatModel;
  isChatModelAvailable: boolean;
  replacementChatModelId?: string;
  /** Explains the removal of the party's model. */
  deprecateAnnouncementId?: string;
  manager: Pick<PartyProfile, "nickname" | "profileImageUrl" | "description"> & { userId: string };
  story: Story & { startingSet?: Pick<StartingSet, "name"> };
  /** Until a forced update is applied, only the host can play. */
  updateInfo?: UpdateInfo;
  shareUrl?: string;
};

/** A user's membership of a party. Its `_id` is used to open the room. */
export type UserPartyChat = {
  _id: string;
  partyChatId: string;
  partyChat: Pick<PartyChatInfo, "title" | "chatModelId" | "chatModel"> & {
    manager: { userId: string };
    story: Pick<Story, "_id" | "name" | "profileImage" | "portraitImage" | "isAdult">;
  };
  userId: string;
  role: PartyChatUserRole;
  status: PartyChatUserStatus;
  turnStatus: PartyChatUserTurnStatus;
  profile: PartyProfile;
  pinnedAt?: string | null;
  lastMessage?: string;
  messagedAt?: string;
};

/** A member as others see them. `_id` is the membership's id. */
export type PartyChatMember = Pick<UserPartyChat, "_id" | "userId" | "role" | "profile">;

export type PartyMessage = {
  _id: string;
  partyChatId: string;
  role: PartyChatMessageRole;
  phase: PartyChatMessagePhase;
  content: string;
  /** The sender of a user's message. */
  userId?: string;
  profile?: Pick<PartyProfile, "nickname" | "profileImageUrl">;
  system?: { type: PartyChatMessageSystemType };
  chatModelId?: string;
  /** For the style of answers without `chatModelId`. */
  pebbitModel?: string;
  model?: string;
  cashUsage?: CashUsage | null;
  /** Shown instead of a failed answer. */
  error?: { message: string };
  /** Local: the list's key, stable from the placeholder to the stored message. */
  streamingId?: string;
  /** Local: a placeholder for a streaming answer. */
  hasStreamed?: boolean;
};

export type PartyChatEmoji = { _id: string; name: string; imageUrl: string };

export type PartyChatSettings = {
  _id: string;
  userTalk: {
    /** After the start, messages are sent as user talk. */
    sendEnabled: boolean;
    viewEnabled: boolean;
  };
};

/** A sort order for the stories with parties. */
export type PartyChatCharacterSortType = { name: string; value: string };

/** Only the model can be changed later. */
export type NewPartyChat = Pick<PartyChatInfo, "chatModelId" | "maxMemberCount" | "title" | "visibility"> & {
  storyId: string;
  /** The party's starting set. Default: the story's first. */
  baseSetId?: string;
  profile: PartyProfile;
};

export type PartyChatPage = { partyChats?: PartyChatInfo[]; nextCursor?: string | null };
export type PartyMessagePage = { messages: PartyMessage[]; nextCursor?: string | null };
export type UserPartyChatPage = { userPartyChats: UserPartyChat[]; nextCursor?: string | null };

export type PartyChatEntered = { hasEntered: boolean; hasBeenKicked: boolean; userPartyChatId?: string };

export type PartyChatReport = {
  partyChatId: string;
  /** Undefined if the report is about the whole party. */
  targetUserId?: string;
  type: PartyChatReportKind;
  reportType: PartyChatReportType;
  reportReason: string;
  reportImages: string[];
};

/** Payloads of the emitted events, in addition to `partyChatId`. */
export type PartyChatRequests = {
  enter: object;
  startPartyChat: object;
  skip: object;
  proceed: object;
  retry: object;
  startUserTyping: object;
  sendUserTalkMessage: { message: string };
  sendPlayingMessage: { message: string };
  sendEmoji: { partyChatEmojiId: string };
};

export type PartyTypingUser = { userId: string; nickname: string };

/** Received events. */
export type PartyChatEvents = {
  userTalkMessageReceived: SocketAck<PartyMessage>;
  playingUserMessageReceived: SocketAck<PartyMessage>;
  systemMessageReceived: SocketAck<PartyMessage>;
  /** Shown until the first chunk. */
  playingCharacterMessageLoading: SocketAck<{ message: string }>;
  /** The complete text so far. */
  playingCharacterMessageGenerating: SocketAck<{ chunk: string }>;
  playingCharacterMessageGenerated: SocketAck<PartyMessage>;
  currentTurnMessageCount: SocketAck<{ count: number }>;
  emojiReceived: SocketAck<{ userId: string; emojiImageUrl: string; profileImageUrl: string }>;
  userTypingStarted: SocketAck<PartyTypingUser>;
  userKicked: SocketAck<{ userId: string; userPartyChatId: string }>;
  partyChatStarted: SocketAck;
  generationError: SocketAck;
};
