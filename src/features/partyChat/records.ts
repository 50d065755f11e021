import type { CashUsage, ChatModel, SocketAck, UpdateInfo } from "@/features/chat/records";
import type { StartingSet, Story } from "@/features/content/records";

export const PartyChatStatus = { WAITING: "waiting", PLAYING: "playing", DELETED: "deleted" } as const;
export type PartyChatStatus = (typeof PartyChatStatus)[keyof typeof PartyChatStatus];

const PartyChatUserRole = { MANAGER: "manager", MEMBER: "member" } as const;
type PartyChatUserRole = (typeof PartyChatUserRole)[keyof typeof PartyChatUserRole];

export const PartyChatUserStatus = { ENTERED: "entered", KICKED: "kicked", DELETED: "deleted" } as const;
export type PartyChatUserStatus = (typeof PartyChatUserStatus)[keyof typeof PartyChatUserStatus];

/** What a member has done in the current turn. */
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

/** "linkonly" is open to those who have its invite link. */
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

/** What a member shows in one party. `information` is for the member and the answers only. */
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
  /** Explains why the party's model was retired. */
  deprecateAnnouncementId?: string;
  manager: Pick<PartyProfile, "nickname" | "profileImageUrl" | "description"> & { userId: string };
  story: Story & { startingSet?: Pick<StartingSet, "name"> };
  /** Until a forced update is applied, only the host can play. */
  updateInfo?: UpdateInfo;
  shareUrl?: string;
};

/** One person's membership of one party; its `_id` opens the room. */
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

/** What the others in a party see of somebody; its `_id` is that of their membership. */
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
  /** Styles an answer that names no model. */
  pebbitModel?: string;
  model?: string;
  cashUsage?: CashUsage | null;
  /** Shown in place of a failed answer. */
  error?: { message: string };
  /** The client's own: the answer's id from its first sign on; the list's stable key. */
  streamingId?: string;
  /** The client's own: a placeholder that an answer streams into. */
  hasStreamed?: boolean;
};

export type PartyChatEmoji = { _id: string; name: string; imageUrl: string };

export type PartyChatSettings = {
  _id: string;
  userTalk: {
    /** During play, what is typed goes out as talk among the members. */
    sendEnabled: boolean;
    viewEnabled: boolean;
  };
};

/** The order of a list of stories with parties. */
export type PartyChatCharacterSortType = { name: string; value: string };

/** What is settled when a party is made; only the mode can be changed later. */
export type NewPartyChat = Pick<PartyChatInfo, "chatModelId" | "maxMemberCount" | "title" | "visibility"> & {
  storyId: string;
  /** The starting setting that the party plays; the story's first when missing. */
  baseSetId?: string;
  profile: PartyProfile;
};

export type PartyChatPage = { partyChats?: PartyChatInfo[]; nextCursor?: string | null };
export type PartyMessagePage = { messages: PartyMessage[]; nextCursor?: string | null };
export type UserPartyChatPage = { userPartyChats: UserPartyChat[]; nextCursor?: string | null };

export type PartyChatEntered = { hasEntered: boolean; hasBeenKicked: boolean; userPartyChatId?: string };

export type PartyChatReport = {
  partyChatId: string;
  /** Absent when the whole room is meant. */
  targetUserId?: string;
  type: PartyChatReportKind;
  reportType: PartyChatReportType;
  reportReason: string;
  reportImages: string[];
};

/** What a member asks the room for. Each carries `partyChatId`; all but the typing signal are acknowledged. */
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

/** What the room tells its members, each in an envelope. */
export type PartyChatEvents = {
  userTalkMessageReceived: SocketAck<PartyMessage>;
  playingUserMessageReceived: SocketAck<PartyMessage>;
  systemMessageReceived: SocketAck<PartyMessage>;
  /** Shown until the first words come. */
  playingCharacterMessageLoading: SocketAck<{ message: string }>;
  /** The whole answer so far. */
  playingCharacterMessageGenerating: SocketAck<{ chunk: string }>;
  playingCharacterMessageGenerated: SocketAck<PartyMessage>;
  currentTurnMessageCount: SocketAck<{ count: number }>;
  emojiReceived: SocketAck<{ userId: string; emojiImageUrl: string; profileImageUrl: string }>;
  userTypingStarted: SocketAck<PartyTypingUser>;
  userKicked: SocketAck<{ userId: string; userPartyChatId: string }>;
  partyChatStarted: SocketAck;
  generationError: SocketAck;
};
