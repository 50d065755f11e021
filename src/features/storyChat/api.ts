/*
 * Wraps the HTTP requests for story chat rooms, their messages, summaries and ending hints around
 * one client, `ApiInstance.TavioGen`. Several functions take one object, use its ids for the path
 * and send the remaining fields as query parameters or body, so a field added to such a type is
 * sent without further changes. Nothing is caught or converted here: callers get the client's
 * promise, including its failures. The type arguments describe the expected response but don't
 * check it at run time.
 */
import type { AxiosRequestConfig } from "axios";
import type { ChatMessageListSortOrder, MaxOutputSetting, UserNote } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type {
  ChatMessage,
  ChatMessagePage,
  ChatRoomInfo,
  ChatStat,
  ChatSummaryPosition,
  ChatSummaryV1,
  ChatSummaryV2,
  ChatSummaryV2Page,
  ChatSummaryVersion,
  EndingHint,
  EpisodeChatRoomListPage,
} from "./records";

/** The path of a room, or of one of its resources. */
const chatPath = (chatId: string, subpath = "") => apiPath`/v3/chats/${chatId}` + subpath;

export const deleteChat = (chatId: string) => ApiInstance.TavioGen.delete<void>(chatPath(chatId));

export const deleteChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.delete(apiPath`/v3/chats/${chatId}/messages/${messageId}`);

/**
 * Uses POST with the ids in the body, so one request covers the whole selection. An empty list is
 * sent too.
 */
export const deleteChats = (chatIds: string[]) =>
  ApiInstance.TavioGen.post<void>("/v3/chats/delete", { chatIds });

export const getChat = (chatId: string) => ApiInstance.TavioGen.get<ChatRoomInfo>(chatPath(chatId));

/** The user's latest room of a story. Without a room the request fails, or there is no `_id`. */
export const getChatByStoryId = (storyId: string) =>
  ApiInstance.TavioGen.get<ChatRoomInfo>(apiPath`/v3/chats/stories/${storyId}`);

export const getChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.get<ChatMessage>(apiPath`/v3/chats/${chatId}/messages/${messageId}`);

type ChatMessageListParams = CursorParams & {
  chatId: string;
  /** Default: newest first. */
  sortOrder?: ChatMessageListSortOrder;
};

/**
 * Taking `chatId` out keeps it from being repeated in the query; the cursor fields and `sortOrder`
 * remain.
 */
export const getChatMessageList = ({ chatId, ...params }: ChatMessageListParams) =>
  ApiInstance.TavioGen.get<ChatMessagePage>(chatPath(chatId, "/messages"), { params });

export const getChatParameters = ({ chatId }: { chatId: string }) =>
  ApiInstance.TavioGen.get<{ stats: ChatStat[] }>(chatPath(chatId, "/stats"));

type ChatRoomListParams = CursorParams & {
  /** Null: rooms without a folder. Undefined: all rooms. */
  folderId?: string | null;
};

/**
 * Axios leaves null parameters out of the query, so null has to be sent as the text "null" to
 * differ from undefined. For example, undefined sends no `folderId`, null sends `folderId=null`,
 * and "a1" sends `folderId=a1`.
 */
export const getChatRoomList = ({ folderId, ...rest }: ChatRoomListParams) =>
  ApiInstance.TavioGen.get<EpisodeChatRoomListPage>("/v3/chats", {
    params: folderId === undefined ? rest : { ...rest, folderId: folderId ?? "null" },
  });

const VERSIONS = 4;

/**
 * Same path as `getChatSummariesV1`, but with a limit of 4 entries.
 */
export const getChatRoomSummaryV1EditHistory = (chatId: string) =>
  ApiInstance.TavioGen.get<{ summaries: ChatSummaryV1[] }>(chatPath(chatId, "/summaries"), {
    params: { limit: VERSIONS },
  });

/** Newest first: the first one is current. */
export const getChatSummariesV1 = (chatId: string) =>
  ApiInstance.TavioGen.get<{ summaries: ChatSummaryV1[] }>(chatPath(chatId, "/summaries"));

/**
 * `type` and `filter` are required, so a caller has to choose both, even to see "all"; the order
 * may be left out.
 */
type ChatSummariesV2Params = CursorParams & {
  chatId: string;
  type: "longTerm" | "shortTerm" | "relationship" | "goal";
  filter: "all" | "createdByUser";
  orderBy?: "newest" | "oldest";
};

/**
 * The path is the same as for the V1 summaries; the parameters and the declared type differ.
 * Nothing here checks which version a room uses.
 */
export const getChatSummariesV2 = ({ chatId, ...params }: ChatSummariesV2Params) =>
  ApiInstance.TavioGen.get<ChatSummaryV2Page>(chatPath(chatId, "/summaries"), { params });

/**
 * Asks for the version on its own path, so a caller can find it out before choosing between the V1
 * and V2 functions.
 */
export const getChatSummariesVersion = (chatId: string) =>
  ApiInstance.TavioGen.get<ChatSummaryVersion>(chatPath(chatId, "/summaries/version"));

/**
 * A successful response can still be null, which callers must handle apart from a failed request.
 */
export const getLatestHint = (chatId: string) =>
  ApiInstance.TavioGen.get<EndingHint | null>(chatPath(chatId, "/endings/hints/latest"));

/**
 * `chatId` selects the room and the other fields are changes. Undefined fields disappear when the
 * body becomes JSON, so a patch with only `title` sends only the title.
 */
export type ChatPatch = {
  chatId: string;
  title?: string;
  chatProfileId?: string;
  userNote?: UserNote;
  isAutoRecommendUserNextMessage?: boolean;
  chatModelId?: string;
  maxOutputSettings?: MaxOutputSetting[];
};

/**
 * Resolves to the room's info rather than to nothing, so a caller can use the response to update
 * what it holds.
 */
export const patchChat = ({ chatId, ...fields }: ChatPatch) =>
  ApiInstance.TavioGen.patch<ChatRoomInfo>(chatPath(chatId), fields);

export type ChatMessagePatch = { chatId: string; messageId: string; message: string };

/**
 * With both ids taken out, the body is just `{ message }`.
 */
export const patchChatMessage = ({ chatId, messageId, ...fields }: ChatMessagePatch) =>
  ApiInstance.TavioGen.patch<ChatMessage>(apiPath`/v3/chats/${chatId}/messages/${messageId}`, fields);

/**
 * Sends no model id: the path alone asks for the change. To pick a certain model, use `patchChat`
 * with `chatModelId`.
 */
export const patchChatReplacementModel = (chatId: string) =>
  ApiInstance.TavioGen.patch<ChatRoomInfo>(chatPath(chatId, "/apply-replacement-model"));

export const patchPinChat = (chatId: string) => ApiInstance.TavioGen.patch<void>(chatPath(chatId, "/pin"));

export const patchUnpinChat = (chatId: string) =>
  ApiInstance.TavioGen.patch<void>(chatPath(chatId, "/unpin"));

/**
 * Only the story and the recommendation setting are required; the optional fields are left out of
 * the JSON body when undefined.
 */
type NewChat = {
  storyId: string;
  baseSetId?: string;
  chatProfileId?: string;
  isAutoRecommendUserNextMessage: boolean;
  isFromOnboardingRecommendation?: boolean;
};

export const postChat = (chat: NewChat) => ApiInstance.TavioGen.post<ChatRoomInfo>("/v3/chats", chat);

/**
 * `chatId` is the existing room and `messageId` the message to continue from; `title` is sent with
 * the message's id in the body.
 */
export type ChatBranch = { chatId: string; messageId: string; title: string };

/** Creates a room that continues from one message. */
export const postChatByBranch = ({ chatId, ...fields }: ChatBranch) =>
  ApiInstance.TavioGen.post<ChatRoomInfo>(chatPath(chatId, "/branch"), fields);

type HintParams = { chatId: string; hintId: string };

export const postCheckHint = ({ chatId, hintId }: HintParams) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/v3/chats/${chatId}/endings/hints/${hintId}/check`);

/** Hides the hint permanently. */
export const postDismissHint = ({ chatId, hintId }: HintParams) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/v3/chats/${chatId}/endings/hints/${hintId}/dismiss`);

/**
 * The summary's id gets its own `apiPath` template because `chatPath` appends the subpath as a
 * plain string.
 */
export const deleteChatSummariesV2 = ({ chatId, summaryId }: { chatId: string; summaryId: string }) =>
  ApiInstance.TavioGen.delete(chatPath(chatId, apiPath`/summaries/${summaryId}`));

type Deletion = { chatId: string; summaryIds: string[] };

/**
 * The second argument of an axios `delete` is the config, not the body, so the ids must be under
 * `data`. Passed directly, they would not be sent as the body.
 */
export const deleteMultipleChatSummariesV2 = ({ chatId, summaryIds }: Deletion) =>
  ApiInstance.TavioGen.delete(chatPath(chatId, "/summaries"), { data: { summaryIds } });

/**
 * Both texts are required, so a change to one of them also sends the other.
 */
type PatchChatSummariesV2Change = { chatId: string; summaryId: string; title: string; summary: string };

export const patchChatSummariesV2 = ({ chatId, summaryId, ...body }: PatchChatSummariesV2Change) =>
  ApiInstance.TavioGen.patch(chatPath(chatId, apiPath`/summaries/${summaryId}`), body);

/**
 * Everything except `chatId` goes into the body, including `orderBy`, which the list request sends
 * as a query parameter instead.
 */
type NewSummary = {
  chatId: string;
  title: string;
  summary: string;
  orderBy: "newest" | "oldest";
  position?: ChatSummaryPosition;
};

export const postChatSummariesV2 = ({ chatId, ...body }: NewSummary) =>
  ApiInstance.TavioGen.post<ChatSummaryV2>(chatPath(chatId, "/summaries"), body);

export const postReadChatSummaries = (chatId: string) =>
  ApiInstance.TavioGen.post(chatPath(chatId, "/summaries/read"));

type PutChatRoomSummaryV1Change = { chatId: string; summary: string };

/**
 * Replaces the summary with PUT on the path that `postChatSummariesV2` posts to. `options` goes to
 * the client unchanged, for example to pass an abort signal.
 */
export const putChatRoomSummaryV1 = (
  { chatId, ...body }: PutChatRoomSummaryV1Change,
  options?: AxiosRequestConfig,
) => ApiInstance.TavioGen.put(chatPath(chatId, "/summaries"), body, options);
