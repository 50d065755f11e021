/*
 * Keeps the stats that the open room's bar shows in one zustand store, and changes them as answers
 * are generated, rerolled, selected, deleted or fail. A generated or selected answer is used as it
 * is passed in, while the reroll, delete and error paths look for one in the cached message list.
 * These updates start from a copy of the current info, so isMultiLevels lives on until a reset.
 * The logging at the end doesn't read the store: its caller hands over the info from before the
 * update, and must therefore read it first.
 */
import type { InfiniteData, QueryClient } from "@tanstack/react-query";
import { create } from "zustand";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { Analytics } from "@/services/analytics/Analytics";
import type { EpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import { chatInfiniteQuery, chatQueryKeys } from "./queries";
import {
  type ChatMessage,
  type ChatMessagePage,
  EpisodeChatMessageRole,
  type ParameterSnapshot,
} from "./records";

/** One level change to announce. */
export type SnapshotUpdate = Pick<ParameterSnapshot, "colorHexCode" | "diff" | "iconUrl"> & {
  /**
   * Both names belong to the same parameter position: prevName is taken from the stats shown so
   * far, currentName from the new answer.
   */
  currentName: string;
  prevName: string;
  levelEvent: "up" | "down";
};

/**
 * messageId and parentTurnId change together with snapshots, since the delete and reroll paths
 * rely on them to know what is on show.
 */
type SnapshotsInfo = {
  /** The answer whose stats are shown, and its turn. */
  messageId: string | null;
  /**
   * A reroll needs the turn and not just the message, because several versions of an answer can
   * share one turn.
   */
  parentTurnId: string | null;
  /** Null: the bar shows the room's current parameters. */
  snapshots: ParameterSnapshot[] | null;
  /** Level changes that the bar announces. */
  updates: SnapshotUpdate[] | null;
  /** By parameter index: whether it has several levels. */
  isMultiLevels: boolean[] | null;
  /**
   * True after a newly generated answer, false when the bar goes to the stats of an existing one.
   */
  animationEnabled: boolean;
};

export const INITIAL_SNAPSHOTS_INFO: SnapshotsInfo = {
  messageId: null,
  parentTurnId: null,
  snapshots: null,
  updates: null,
  isMultiLevels: null,
  animationEnabled: false,
};

type SnapshotsState = { snapshotsInfo: SnapshotsInfo; setSnapshotsInfo: (info: SnapshotsInfo) => void };

/** The stats in the open room's bar. Reset when a room opens. */
export const useSnapshots = create<SnapshotsState>()((set) => ({
  snapshotsInfo: INITIAL_SNAPSHOTS_INFO,
  // Replaces the whole object and merges nothing, so a caller that wants to keep fields has to
  // spread the current info first.
  setSnapshotsInfo: (snapshotsInfo) => set({ snapshotsInfo }),
}));

/**
 * Reads the store at the moment of the call, without a hook, so it also works in event handlers
 * and after an await.
 */
const getInfo = () => useSnapshots.getState().snapshotsInfo;
const { setSnapshotsInfo } = useSnapshots.getState();

/**
 * An empty list counts as no stats, just like a missing one, and findNewest passes over such
 * answers.
 */
const hasStats = ({ role, parameterSnapshots }: ChatMessage) =>
  role === EpisodeChatMessageRole.ASSISTANT && Boolean(parameterSnapshots?.length);

/** The newest cached answer with stats that matches. */
function findNewest(
  queryClient: QueryClient,
  chatId: string,
  isMatch: (message: ChatMessage) => boolean = () => true,
) {
  // This has to be the newest-first list, whatever order the room shows: the search below stops at
  // the first hit, which is the newest only in that order.
  const { queryKey } = chatInfiniteQuery.getChatMessageListV2({
    chatId,
    sortOrder: ChatMessageListSortOrder.DESC,
  });
  // Only looks in the cache and fetches nothing. Without a cached list the result is undefined,
  // which showStatsOf treats as nothing to change.
  return queryClient
    .getQueryData<InfiniteData<ChatMessagePage>>(queryKey)
    ?.pages.flatMap(({ messages }) => messages)
    .find((message) => hasStats(message) && isMatch(message));
}

function showStatsOf(message: ChatMessage | undefined) {
  // With no answer to go back to, the bar keeps what it has, and undefined tells the caller so.
  if (!message) return undefined;
  // Clearing updates along with the animation keeps level changes of the former answer from being
  // announced over these stats. A message without stats leaves snapshots null, so the bar falls
  // back to the room's current parameters.
  setSnapshotsInfo({
    ...getInfo(),
    animationEnabled: false,
    messageId: message._id,
    parentTurnId: message.parentTurnId ?? null,
    snapshots: message.parameterSnapshots ?? null,
    updates: null,
  });
  return message;
}

/**
 * Returns a list of none or one, so that flatMap can drop the parameters that have nothing to
 * announce.
 */
function getUpdate(snapshot: ParameterSnapshot, shown: ParameterSnapshot | undefined): SnapshotUpdate[] {
  const { levelEvent, name, value, prevValue, colorHexCode, iconUrl } = snapshot;
  // Without stats shown at this position there is no former level name to announce, even if the
  // level has changed.
  if ((levelEvent !== "up" && levelEvent !== "down") || !shown) return [];
  // The diff is worked out from the two values: a value of 12 after a prevValue of 9 gives 3, and
  // 9 after 12 gives -3.
  return [
    { colorHexCode, iconUrl, levelEvent, currentName: name, prevName: shown.name, diff: value - prevValue },
  ];
}

export function updateSnapshotsOnMessageGenerated({ _id, parentTurnId, parameterSnapshots }: ChatMessage) {
  if (!parameterSnapshots?.length) return;
  // The info from before the write supplies the former level names. If it has no snapshots, as
  // after a reset, updates becomes an empty list.
  const info = getInfo();
  setSnapshotsInfo({
    ...info,
    animationEnabled: true,
    messageId: _id,
    parentTurnId: parentTurnId ?? null,
    snapshots: parameterSnapshots,
    updates: parameterSnapshots.flatMap((snapshot, index) => getUpdate(snapshot, info.snapshots?.[index])),
  });
}

/** During a reroll the bar shows the stats of the previous turn. */
export function updateSnapshotsOnReroll(queryClient: QueryClient, chatId: string) {
  // A missing turn is null on both sides of the comparison below. If turn B is on show, all
  // answers of B are skipped and the newest one with stats from another turn is taken.
  const { parentTurnId } = getInfo();
  return showStatsOf(
    findNewest(queryClient, chatId, (message) => (message.parentTurnId ?? null) !== parentTurnId),
  );
}

export const updateSnapshotsOnSelectMessage = (message: ChatMessage) => void showStatsOf(message);

export function updateSnapshotsOnDeleteMessage(queryClient: QueryClient, chatId: string, deletedId: string) {
  // Deleting an answer whose stats aren't on show leaves the bar alone.
  if (getInfo().messageId !== deletedId) return undefined;
  // The deleted answer may still be in the cached list, so it is ruled out by its id.
  return showStatsOf(findNewest(queryClient, chatId, ({ _id }) => _id !== deletedId));
}

/** Shows the stats of the newest complete answer. */
export const updateSnapshotsOnError = (queryClient: QueryClient, chatId: string) =>
  void showStatsOf(findNewest(queryClient, chatId));

export function resetSnapshots(queryClient: QueryClient, chatId: string) {
  // With snapshots back at null the bar relies on the room's current parameters, which is why
  // these are marked stale right after. The returned promise lets a caller wait for the refetch.
  setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO);
  return queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatParameters(chatId).queryKey });
}

type StatChange = {
  changeType: "delete" | "normal" | "reroll";
  characterInfo: EpisodeChatDataState["characterInfo"];
  chatId: string;
  messageId: string;
  /**
   * The info as it was before the change; read after the update it would compare the new stats
   * with themselves.
   */
  old: SnapshotsInfo;
  snapshots?: ParameterSnapshot[];
};

/** Logs changed stats, and those that have reached another level. */
export function logStatChanges({
  changeType,
  characterInfo,
  chatId,
  messageId,
  old,
  snapshots = [],
}: StatChange) {
  const isDeletion = changeType === "delete";
  // The room id goes out under another key for deletions, chat instead of chat_id. Names and
  // levels are looked up by index, so both lists must keep their parameters in the same order.
  const log = (target: "stat" | "level", index: number, previous: unknown, result: unknown) =>
    Analytics.logEvent("process_chat_stat_change", {
      change_type: changeType,
      character_genre: characterInfo.characterGenre,
      character_id: characterInfo.characterId,
      character_name: characterInfo.characterName,
      character_target: characterInfo.characterTarget,
      is_adult: characterInfo.isAdult,
      ...(isDeletion ? { chat: chatId } : { chat_id: chatId }),
      feature_name: "character",
      service_detail: "chat",
      msg_id: messageId,
      stat_name: snapshots[index]?.name,
      is_level: old.isMultiLevels?.[index] ?? false,
      previous_value: previous,
      result_value: result,
      target_name: target,
    });

  for (const [index, { name, value, diff }] of snapshots.entries()) {
    const before = old.snapshots?.[index];
    // After a deletion the snapshots belong to an earlier answer, whose diff tells nothing about
    // the step back, so the values are compared: 40 before and 35 now is logged. Otherwise the
    // answer's own diff decides, even with no former stats.
    const hasChanged = isDeletion ? before && before.value !== value : diff !== 0;
    if (!hasChanged) continue;
    log("stat", index, before?.value, value);
    // A new name at the same position means another level, logged in addition to the value. A
    // parameter that was skipped above gets neither entry.
    if (before && before.name !== name) log("level", index, before.name, name);
  }
}
