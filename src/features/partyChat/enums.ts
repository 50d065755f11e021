/**
 * Holds the fixed string values of parties, members, messages and reports. Each constant object is
 * paired with a type of the same name, the union of its values, so one import serves as both. `as
 * const` keeps the literals; without it each union would widen to `string`. Plain literals such as
 * "playing" also fit these types.
 */
export const PartyChatStatus = { WAITING: "waiting", PLAYING: "playing", DELETED: "deleted" } as const;
export type PartyChatStatus = (typeof PartyChatStatus)[keyof typeof PartyChatStatus];

export const PartyChatUserRole = { MANAGER: "manager", MEMBER: "member" } as const;
export type PartyChatUserRole = (typeof PartyChatUserRole)[keyof typeof PartyChatUserRole];

export const PartyChatUserStatus = { ENTERED: "entered", KICKED: "kicked", DELETED: "deleted" } as const;
export type PartyChatUserStatus = (typeof PartyChatUserStatus)[keyof typeof PartyChatUserStatus];

/** What a member has done in the current turn. */
export const PartyChatUserTurnStatus = { SENT: "sent", SKIPPED: "skipped", NONE: "none" } as const;
export type PartyChatUserTurnStatus = (typeof PartyChatUserTurnStatus)[keyof typeof PartyChatUserTurnStatus];

/**
 * Has no "deleted", unlike the party's status, so a `PartyChatStatus` can't be passed where a
 * phase is expected.
 */
export const PartyChatMessagePhase = { WAITING: "waiting", PLAYING: "playing" } as const;
export type PartyChatMessagePhase = (typeof PartyChatMessagePhase)[keyof typeof PartyChatMessagePhase];

export const PartyChatMessageRole = { USER: "user", ASSISTANT: "assistant", SYSTEM: "system" } as const;
export type PartyChatMessageRole = (typeof PartyChatMessageRole)[keyof typeof PartyChatMessageRole];

/**
 * `memberEvents.ts` matches some of these values through plain string lists, so the compiler won't
 * report a value that is renamed only here.
 */
export const PartyChatMessageSystemType = {
  USER_ENTERED: "userEntered",
  USER_EXITED: "userExited",
  USER_KICKED: "userKicked",
  USER_SKIPPED: "userSkipped",
  MANAGER_PROCEED: "managerProceed",
  MANAGER_CHANGED_CHAT_MODEL: "managerChangedChatModel",
  PARTYCHAT_STARTED: "partyChatStarted",
} as const;
export type PartyChatMessageSystemType =
  (typeof PartyChatMessageSystemType)[keyof typeof PartyChatMessageSystemType];

/** "linkonly" is open to those who have its invite link. */
export const PartyChatVisibility = { PUBLIC: "public", LINKONLY: "linkonly" } as const;
export type PartyChatVisibility = (typeof PartyChatVisibility)[keyof typeof PartyChatVisibility];

export const PartyChatReportKind = { PARTYCHAT: "partyChat", PARTYCHAT_USER: "partyChatUser" } as const;
export type PartyChatReportKind = (typeof PartyChatReportKind)[keyof typeof PartyChatReportKind];

/**
 * The type below is the union of the values, not the keys: "hate_speech" fits it, "HATE_SPEECH"
 * doesn't.
 */
export const PartyChatReportType = {
  INVALID_TITLE: "invalid_title",
  SPAM: "spam",
  ILLEGAL: "illegal",
  ETC: "etc",
  PROFANITY: "profanity",
  HATE_SPEECH: "hate_speech",
} as const;
export type PartyChatReportType = (typeof PartyChatReportType)[keyof typeof PartyChatReportType];
