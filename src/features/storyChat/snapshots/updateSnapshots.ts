/*
 * Decides which answer's stats the bar shows, and writes that choice to the useSnapshots store. A
 * generated answer brings its own stats and may announce level changes; the other updates show an
 * existing answer quietly through show. Reroll, deletion and error first search the cached list
 * with findNewest, and leave the store as it is if nothing is found. What the store holds at that
 * moment matters, since reroll and deletion compare it with the candidates.
 */
import type { InfiniteData, QueryClient } from "@tanstack/react-query";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { EpisodeChatMessageRole } from "@/features/storyRooms/EpisodeChatMessageRole";
import type { ChatMessage, ChatMessagePage, ParameterSnapshot } from "@/features/storyRooms/records";
import { INITIAL_SNAPSHOTS_INFO, type SnapshotUpdate, useSnapshots } from "./useSnapshots";

/**
 * Read anew on each call, because a value kept from earlier could name an answer that is no longer
 * on show.
 */
const getInfo = () => useSnapshots.getState().snapshotsInfo;
const { setSnapshotsInfo } = useSnapshots.getState();

const hasStats = ({ role, parameterSnapshots }: ChatMessage) =>
  role === EpisodeChatMessageRole.ASSISTANT && Boolean(parameterSnapshots?.length);

/** The newest cached answer with stats that passes, whatever order the room shows. */
function findNewest(
  queryClient: QueryClient,
  chatId: string,
  isWanted: (message: ChatMessage) => boolean = () => true,
) {
  // The cache key includes the sort order, so the newest-first list is named here explicitly; find
  // would return the oldest match from an ascending one.
  const { queryKey } = chatInfiniteQuery.getChatMessageListV2({
    chatId,
    sortOrder: ChatMessageListSortOrder.DESC,
  });
  return queryClient
    .getQueryData<InfiniteData<ChatMessagePage>>(queryKey)
    ?.pages.flatMap(({ messages }) => messages)
    .find((message) => hasStats(message) && isWanted(message));
}

function show(message: ChatMessage | undefined) {
  // Callers can tell from undefined that the bar has not moved.
  if (!message) return undefined;
  // Spreading the current info keeps isMultiLevels, which a message doesn't carry.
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

function getUpdate(snapshot: ParameterSnapshot, shown: ParameterSnapshot | undefined): SnapshotUpdate[] {
  const { levelEvent, name, value, prevValue, colorHexCode, iconUrl } = snapshot;
  // A level change needs a former name to start from, so a position with no stats on show
  // announces nothing.
  if ((levelEvent !== "up" && levelEvent !== "down") || !shown) return [];
  // The sign of diff follows the values: from 30 to 25 gives -5, whatever levelEvent says.
  return [
    { colorHexCode, iconUrl, levelEvent, currentName: name, prevName: shown.name, diff: value - prevValue },
  ];
}

export function updateSnapshotsOnMessageGenerated({ _id, parentTurnId, parameterSnapshots }: ChatMessage) {
  // An answer without stats leaves the former ones on show, together with their messageId.
  if (!parameterSnapshots?.length) return;
  // Taken before the write, as its snapshots are the former levels that getUpdate compares by
  // position.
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

/** While an answer is written anew the bar goes back to the turn before. */
export function updateSnapshotsOnReroll(queryClient: QueryClient, chatId: string) {
  // The turn is compared and not the message id, since another version of the same answer would
  // pass an id check and show stats from the wrong turn.
  const { parentTurnId } = getInfo();
  return show(findNewest(queryClient, chatId, (message) => (message.parentTurnId ?? null) !== parentTurnId));
}

export const updateSnapshotsOnSelectMessage = (message: ChatMessage) => void show(message);

export function updateSnapshotsOnDeleteMessage(queryClient: QueryClient, chatId: string, deletedId: string) {
  // Only the answer on show matters here; the bar has no tie to the others.
  if (getInfo().messageId !== deletedId) return undefined;
  return show(findNewest(queryClient, chatId, ({ _id }) => _id !== deletedId));
}

/** Back to the newest whole answer. */
export const updateSnapshotsOnError = (queryClient: QueryClient, chatId: string) =>
  void show(findNewest(queryClient, chatId));

export function resetSnapshots(queryClient: QueryClient, chatId: string) {
  // Clears first, then marks the room's parameters as stale, because null snapshots make the bar
  // show those.
  setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO);
  return queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatParameters(chatId).queryKey });
}
