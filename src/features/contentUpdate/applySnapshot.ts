/*
 * Moves a story chat, a character chat or a party to its work's newest version and reports the
 * outcome. The exported hooks hand a mutation, the error wording and a refresh to
 * `useSnapshotApply`, which sends the request, shows a toast, runs the callback and then
 * refetches. A failed request goes to the handler from `useApplyErrorHandler`, which picks its
 * text by the code that `extractSnapshotErrorCode` finds. Story and character chats mark the
 * version as seen before the refetch, and a failure skips both steps.
 */
import { type UseMutationOptions, useMutation, useQueryClient } from "@tanstack/react-query";
import { isAxiosError } from "axios";
import { useToast } from "@/components/common/popups/useToast";
import { characterChatQueryKeys } from "@/features/characterChat/queries";
import { characterQueryKeys } from "@/features/content/characterQueries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { partyChatQueryKeys } from "@/features/partyChat/queries";
import { endingHintQueryKeys } from "@/features/storyChat/hints";
import { chatQueryKeys } from "@/features/storyChat/queries";
import { INITIAL_SNAPSHOTS_INFO, useSnapshots } from "@/features/storyChat/snapshots";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { type ErrorBody, NetworkError } from "@/services/http/errors";
import { unionLogger } from "@/services/unionLogger";
import { useSnapshotUpdateSeenStore } from "./updateInfo";

/** Updates a character chat to the character's newest version. */
const postApplyCharacterChatSnapshot = (id: string) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/character-chats/${id}/snapshot/apply`, {});

/** Updates a story chat to the story's newest version. */
const postApplyEpisodeChatSnapshot = (chatId: string) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/v3/chats/${chatId}/snapshot/apply`, {});

/** Updates a party to the story's newest version. */
const postApplyPartyChatSnapshot = (id: string) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/party-chats/${id}/snapshot/apply`, {});

/** Why a chat couldn't be updated. */
export const SNAPSHOT_UPDATE_ERROR_CODE = {
  BACKFILL_IN_PROGRESS: "BACKFILL_IN_PROGRESS",
  FORCE_UPDATE_REQUIRED: "FORCE_UPDATE_REQUIRED",
  NOT_FOUND: "NOT_FOUND",
  NOT_LEADER: "NOT_LEADER",
  STALE_BASE_SNAPSHOT: "STALE_BASE_SNAPSHOT",
} as const;
export type SnapshotUpdateErrorCode = keyof typeof SNAPSHOT_UPDATE_ERROR_CODE;

/**
 * Fallback for answers without a known code in their body. STALE_BASE_SNAPSHOT and
 * FORCE_UPDATE_REQUIRED have no status here, so they can come from a body alone.
 */
const CODE_BY_STATUS: Record<number, SnapshotUpdateErrorCode> = {
  403: "NOT_LEADER",
  404: "NOT_FOUND",
  409: "BACKFILL_IN_PROGRESS",
};

/**
 * Brings the two kinds of HTTP error to one shape. Both fields stay undefined for other errors and
 * for an Axios error without a response, such as a lost connection.
 */
function read(error: unknown): { status?: number; body?: ErrorBody } {
  if (error instanceof NetworkError)
    return { status: error.metadata.statusCode, body: error.metadata.response };
  if (isAxiosError<ErrorBody>(error)) return { status: error.response?.status, body: error.response?.data };
  return {};
}

/**
 * The body's code wins over the status: 409 with NOT_LEADER in the body gives NOT_LEADER, while
 * 409 without a known code gives BACKFILL_IN_PROGRESS.
 */
export function extractSnapshotErrorCode(error: unknown): SnapshotUpdateErrorCode | "UNKNOWN" {
  const { status, body } = read(error);
  const code = body?.code ?? body?.data?.code;
  // An own-property check, because `in` would also accept inherited names such as "toString".
  if (code && Object.hasOwn(SNAPSHOT_UPDATE_ERROR_CODE, code)) return code as SnapshotUpdateErrorCode;
  // A missing status becomes 0, which isn't in the table, and so ends as UNKNOWN.
  return CODE_BY_STATUS[status ?? 0] ?? "UNKNOWN";
}

type ErrorTexts = {
  notFound: string;
  /** For the log entry. */
  chatName: string;
  chat: object;
};

/** Shows why the update has failed. */
function useApplyErrorHandler({ notFound, chatName, chat }: ErrorTexts) {
  const toast = useToast();
  return function handleApplyError(error: Error) {
    const code = extractSnapshotErrorCode(error);
    if (code === "BACKFILL_IN_PROGRESS") return toast({ title: "잠시 후 다시 시도해주세요" });
    if (code === "NOT_FOUND") return toast({ title: notFound });
    // Logs without returning, so the general failure text below is shown as well.
    if (code === "NOT_LEADER") {
      const entry = { ...chat, type: "snapshot_apply_not_leader" };
      unionLogger.warn(`${chatName} snapshot apply received NOT_LEADER`, entry);
    }
    toast({ title: "적용에 실패했어요. 잠시 후 다시 시도해주세요" });
  };
}

/**
 * The wording fields are derived from the error handler's parameter, so a field added there is
 * required here too.
 */
type Options = Parameters<typeof useApplyErrorHandler>[0] & {
  chatId: string;
  mutation: { mutateAsync: (chatId: string) => Promise<unknown>; isPending: boolean };
  /** Refetches the data that depends on the version. */
  refresh: () => Promise<unknown>;
};

/** Updates a chat to the newest version and shows the result. */
function useSnapshotApply({ chatId, mutation, refresh, ...words }: Options) {
  const toast = useToast();
  const handleApplyError = useApplyErrorHandler(words);
  const { mutateAsync, isPending } = mutation;
  return {
    isApplying: isPending,
    async apply(onDone?: () => void) {
      if (isPending) return;
      try {
        await mutateAsync(chatId);
      } catch (error) {
        // Returning after the error toast keeps the success text, the callback and the refetch
        // from following a failed request.
        handleApplyError(error as Error);
        return;
      }
      toast({ title: "최신 버전으로 업데이트했어요" });
      // Runs before the refetch, so callers can clear old state without waiting for new data.
      onDone?.();
      // Stands outside the `try`, so a rejection here isn't shown as a failed update; the update
      // itself has gone through by then.
      await refresh();
    },
  };
}

/**
 * The options are spread last, so a `mutationFn` among them would replace the request.
 */
const useApplyCharacterChatSnapshot = (options?: UseMutationOptions<unknown, Error, string>) =>
  useMutation({ mutationFn: postApplyCharacterChatSnapshot, ...options });

const useApplyPartyChatSnapshot = (options?: UseMutationOptions<unknown, Error, string>) =>
  useMutation({ mutationFn: postApplyPartyChatSnapshot, ...options });

const useApplyEpisodeChatSnapshot = (options?: UseMutationOptions<unknown, Error, string>) =>
  useMutation({ mutationFn: postApplyEpisodeChatSnapshot, ...options });

/**
 * `toVersion` isn't sent with the request, whose body is empty. It is the version to mark as seen.
 * `onSuccessExtra` runs after a successful request, before the refetch.
 */
type ApplySnapshot = { toVersion: number; onSuccessExtra?: () => void };

/** Updates a story chat and refetches its data. */
export function useEpisodeChatSnapshotApplyHandlers({
  chatId,
  characterId,
}: {
  chatId: string;
  /**
   * Passed to `homeQueryKeys.getStory`, so here it names the story.
   */
  characterId: string;
}) {
  const queryClient = useQueryClient();
  const { apply, isApplying } = useSnapshotApply({
    chatId,
    notFound: "채팅방을 찾을 수 없어요",
    chatName: "EpisodeChat",
    chat: { chatId },
    mutation: useApplyEpisodeChatSnapshot(),
    async refresh() {
      // The room info is awaited first; the other three queries then refetch in parallel.
      await queryClient.refetchQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey });
      await Promise.all(
        [
          chatQueryKeys.getChatParameters(chatId),
          homeQueryKeys.getStory(characterId),
          endingHintQueryKeys.getLatestHint(chatId),
        ].map(({ queryKey }) => queryClient.refetchQueries({ queryKey })),
      );
    },
  });
  return {
    isApplying,
    apply: ({ toVersion, onSuccessExtra }: ApplySnapshot) =>
      apply(() => {
        // Hides the update at once, while the cached info is still old: with an offer from 3 to 4,
        // marking 4 makes `useHasNewUpdate` false before the refetch ends.
        useSnapshotUpdateSeenStore.getState().markSeen(chatId, toVersion);
        // The stats belong to the old version.
        useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO);
        onSuccessExtra?.();
      }),
  };
}

/** Updates a character chat and refetches its data. */
export function useCharacterChatSnapshotApplyHandlers({
  chatId,
  characterId,
}: {
  chatId: string;
  characterId: string;
}) {
  const queryClient = useQueryClient();
  const { apply, isApplying } = useSnapshotApply({
    chatId,
    notFound: "채팅방을 찾을 수 없어요",
    chatName: "CharacterChat",
    chat: { chatId },
    mutation: useApplyCharacterChatSnapshot(),
    async refresh() {
      // The loop awaits each refetch, so the character follows after the chat.
      for (const { queryKey } of [
        characterChatQueryKeys.getCharacterChat(chatId),
        characterQueryKeys.getCharacter(characterId),
      ])
        await queryClient.refetchQueries({ queryKey });
    },
  });
  return {
    isApplying,
    apply: ({ toVersion, onSuccessExtra }: ApplySnapshot) =>
      apply(() => {
        useSnapshotUpdateSeenStore.getState().markSeen(chatId, toVersion);
        onSuccessExtra?.();
      }),
  };
}

/** Updates a party and refetches its data. Only the host can do it. */
export function usePartyChatSnapshotApplyHandlers({ partyChatId }: { partyChatId: string }) {
  const queryClient = useQueryClient();
  const { apply, isApplying } = useSnapshotApply({
    chatId: partyChatId,
    notFound: "파티챗을 찾을 수 없어요",
    chatName: "PartyChat",
    chat: { partyChatId },
    mutation: useApplyPartyChatSnapshot(),
    async refresh() {
      // The party is awaited before its message lists are invalidated. The key below matches
      // partially, so it also covers keys with more fields beside `partyChatId`. Lists in use
      // refetch at once, others when they are next needed.
      await queryClient.refetchQueries({ queryKey: partyChatQueryKeys.getPartyChat(partyChatId).queryKey });
      // All message lists of the party.
      await queryClient.invalidateQueries({ queryKey: ["getPartyChatMessageList", { partyChatId }] });
    },
  });
  // Marks no version as seen, unlike the other two hooks. The wrapper takes no argument, so a
  // press event can't end up as `onDone`.
  return { isApplying, apply: () => apply() };
}
