/*
 * Wraps the party chat's HTTP endpoints in functions that each make one request and return the
 * client's promise. Parties, memberships, messages and emojis go through `ApiInstance.TavioGen`;
 * settings, banners, sanctions and reports go through `ApiInstance.Tavio`, so a new function must
 * pick the client that serves its path. The response types are promises to the compiler and
 * nothing here checks them at run time. Failures aren't caught here either, so they reach the
 * caller.
 */
import type { HeroBanner } from "@/features/home/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type {
  NewPartyChat,
  PartyChatEmoji,
  PartyChatEntered,
  PartyChatInfo,
  PartyChatMember,
  PartyChatPage,
  PartyChatReport,
  PartyChatSettings,
  PartyMessage,
  PartyMessagePage,
  PartyProfile,
  UserPartyChat,
  UserPartyChatPage,
} from "./records";

/** Ends the user's membership; a host's party ends with it. */
export const deletePartyChat = ({ userPartyChatId }: { userPartyChatId: string }) =>
  ApiInstance.TavioGen.delete<void>(apiPath`/user-party-chats/${userPartyChatId}`);

/** Ends the user's memberships; a host's parties end with them. */
export const deletePartyChats = (userPartyChatIds: string[]) =>
  ApiInstance.TavioGen.post<void>("/user-party-chats/delete", { userPartyChatIds });

export const getPartyChat = ({ partyChatId }: { partyChatId: string }) =>
  ApiInstance.TavioGen.get<PartyChatInfo>(apiPath`/party-chats/${partyChatId}`);

/**
 * `emojis` is optional in the response, so a caller needs a fallback for a missing list; banners,
 * members and a story's parties are typed the same way.
 */
export const getPartyChatEmojis = () =>
  ApiInstance.TavioGen.get<{ emojis?: PartyChatEmoji[] }>("/party-chat-emojis");

export const getPartyChatEnteredValidation = ({ partyChatId }: { partyChatId: string }) =>
  ApiInstance.TavioGen.get<PartyChatEntered>(apiPath`/party-chats/${partyChatId}/entered`);

export const getPartyChatHeroBanner = () =>
  ApiInstance.Tavio.get<{ banners?: HeroBanner[] }>("/banners", { params: { home: "partyChat" } });

export const getPartyChatMembers = ({ partyChatId }: { partyChatId: string }) =>
  ApiInstance.TavioGen.get<{ members?: PartyChatMember[] }>(apiPath`/party-chats/${partyChatId}/members`);

/**
 * `phase` borrows its type from the message record, so a new phase there is accepted here without
 * a change.
 */
type PartyChatMessageListParams = CursorParams & { partyChatId: string; phase?: PartyMessage["phase"] };

/**
 * `partyChatId` is split off for the path, and the rest, cursor and `phase`, becomes the query.
 */
export const getPartyChatMessageList = ({ partyChatId, ...params }: PartyChatMessageListParams) =>
  ApiInstance.TavioGen.get<PartyMessagePage>(apiPath`/party-chats/${partyChatId}/messages`, { params });

type PartyChatNicknameValidationParams = { partyChatId: string; nickname: string };

/** Rejects with the reason if the nickname can't be used. The user's current one can. */
export const getPartyChatNicknameValidation = ({
  partyChatId,
  nickname,
}: PartyChatNicknameValidationParams) =>
  ApiInstance.TavioGen.get<void>(apiPath`/party-chats/${partyChatId}/user-party-chats/validation`, {
    params: { nickname },
  });

export const getPartyChatRoomList = (params: CursorParams) =>
  ApiInstance.TavioGen.get<UserPartyChatPage>("/user-party-chats", { params });

/**
 * Takes no party id, so the same settings answer for each party.
 */
export const getPartyChatSettings = () => ApiInstance.Tavio.get<PartyChatSettings>("/party-chat-settings");

export const getPartyChatShareUrl = ({ partyChatId }: { partyChatId: string }) =>
  ApiInstance.TavioGen.get<{ shareUrl: string }>(apiPath`/party-chats/${partyChatId}/share-url`);

/** Public parties; `genreIds` are joined by commas. */
export const getPartyChats = (params: CursorParams & { genreIds?: string }) =>
  ApiInstance.TavioGen.get<PartyChatPage>("/party-chats", { params });

/**
 * Uses the path of `getPartyChats` but sends no cursor and expects a plain `partyChats` list, so
 * the result can't be treated as a page.
 */
export const getPartyChatsByStoryId = (storyId: string) =>
  ApiInstance.TavioGen.get<{ partyChats?: PartyChatInfo[] }>("/party-chats", { params: { storyId } });

/**
 * `as const` keeps the values as literals. Without it `SanctionType.COMMENT_BLOCK` would be a
 * plain string, and `getProfileSanction` wouldn't accept it.
 */
export const SanctionType = {
  ACCOUNT_SUSPENSION: "ACCOUNT_SUSPENSION",
  CHARACTER_CREATE_BLOCK: "CHARACTER_CREATE_BLOCK",
  COMMENT_BLOCK: "COMMENT_BLOCK",
  PARTY_CHAT_BLOCK: "PARTY_CHAT_BLOCK",
} as const;
/**
 * Built from the keys, while callers pass the values, so each key has to equal its value. An entry
 * whose value differs from its key would not fit this type.
 */
export type SanctionType = keyof typeof SanctionType;

/**
 * `sanctionDetails` can be missing, so check it before reading the period; its times arrive as
 * strings and aren't parsed here.
 */
type Sanction = { isSanctioned: boolean; sanctionDetails?: { startAt: string; endAt: string } };

/**
 * Asks about one type per request; a screen concerned with two types needs two calls.
 */
export const getProfileSanction = (params: { sanctionType: SanctionType }) =>
  ApiInstance.Tavio.get<Sanction>("/profile-sanctions/check", { params });

export const getUserPartyChat = ({ userPartyChatId }: { userPartyChatId: string }) =>
  ApiInstance.TavioGen.get<UserPartyChat>(apiPath`/user-party-chats/${userPartyChatId}`);

/** Switches a party to the replacement of its removed model. */
export const patchChatReplacementModel = (partyChatId: string) =>
  ApiInstance.TavioGen.patch<PartyChatInfo>(apiPath`/party-chats/${partyChatId}/apply-replacement-model`);

/**
 * `Pick` limits a change to `userTalk`; another setting has to be added here before it can be
 * sent.
 */
type PatchPartyChatSettingsParams = { partyChatSettingId: string } & Partial<
  Pick<PartyChatSettings, "userTalk">
>;

/**
 * The path needs the id of the settings record, not a party's id. It is taken out of the body,
 * which holds just the changed settings.
 */
export const patchPartyChatSettings = ({ partyChatSettingId, ...body }: PatchPartyChatSettingsParams) =>
  ApiInstance.Tavio.patch<void>(apiPath`/party-chat-settings/${partyChatSettingId}`, body);

/**
 * `chatModelId` is the one field that can be changed this way. It is optional, so the compiler
 * also accepts a call that changes nothing.
 */
type PatchPartyChatsParams = { partyChatId: string } & Partial<Pick<PartyChatInfo, "chatModelId">>;

/** For the host only. */
export const patchPartyChats = ({ partyChatId, ...body }: PatchPartyChatsParams) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/party-chats/${partyChatId}`, body);

/**
 * `profile` is required in full, so a caller changing one field has to send the others along.
 */
type PatchUserPartyChatsParams = { userPartyChatId: string; profile: PartyProfile };

/** Replaces the whole profile. */
export const patchUserPartyChats = ({ userPartyChatId, profile }: PatchUserPartyChatsParams) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/user-party-chats/${userPartyChatId}`, { profile });

type PostKickPartyChatMemberParams = { partyChatId: string; userPartyChatId: string };

/**
 * The member is named by the id of the membership, `userPartyChatId`, and not by a user's id; the
 * party goes in the path and the membership in the body.
 */
export const postKickPartyChatMember = ({ partyChatId, userPartyChatId }: PostKickPartyChatMemberParams) =>
  ApiInstance.TavioGen.post<void>(apiPath`/party-chats/${partyChatId}/kick`, { userPartyChatId });

export const postPartyChatReports = (body: PartyChatReport) =>
  ApiInstance.Tavio.post<void>("/party-chat-reports", body);

/**
 * Gives back just the new party's id, so the host's `userPartyChatId` takes another request.
 */
export const postPartyChats = (party: NewPartyChat) =>
  ApiInstance.TavioGen.post<{ partyChatId: string }>("/party-chats", party);

export const postPinUserPartyChat = (userPartyChatId: string) =>
  ApiInstance.TavioGen.post<void>(apiPath`/user-party-chats/${userPartyChatId}/pin`);

export const postUnpinUserPartyChat = (userPartyChatId: string) =>
  ApiInstance.TavioGen.post<void>(apiPath`/user-party-chats/${userPartyChatId}/unpin`);

/**
 * Has the same `profile` as the patch above but names the party, because the membership doesn't
 * exist yet; its id comes with the response.
 */
type PostUserPartyChatsParams = { partyChatId: string; profile: PartyProfile };

/** Joins a party. */
export const postUserPartyChats = (body: PostUserPartyChatsParams) =>
  ApiInstance.TavioGen.post<UserPartyChat>("/user-party-chats", body);
