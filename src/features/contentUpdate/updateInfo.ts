/*
 * Remembers which version of an update was seen in each chat, decides from that whether to
 * announce one, and builds the event properties for it. The store lives in memory: `markSeen`
 * raises a chat's mark, and `useHasNewUpdate` compares that mark with the offered version.
 */
import dayjs from "dayjs";
import { create } from "zustand";
import type { UpdateInfo } from "@/features/chat/records";
import { Analytics } from "@/services/analytics/Analytics";

type SeenState = {
  /** The highest version by chat id. */
  seenMap: Record<string, number>;
  markSeen: (chatId: string, version: number) => void;
  reset: () => void;
};

/** The updates that the user has seen. Not persisted. */
export const useSnapshotUpdateSeenStore = create<SeenState>()((set) => ({
  seenMap: {},
  // Returns the same state when the mark is already as high, so subscribers aren't notified: with
  // 5 stored, marking 3 changes nothing.
  markSeen: (chatId, version) =>
    set((state) =>
      isSeen(state, chatId, version) ? state : { seenMap: { ...state.seenMap, [chatId]: version } },
    ),
  reset: () => set({ seenMap: {} }),
}));

/**
 * A chat without a mark falls below any real version, even 0. The store above can use this later
 * constant because `markSeen` runs only after the module has loaded.
 */
const isSeen = ({ seenMap }: Pick<SeenState, "seenMap">, chatId: string, version: number) =>
  (seenMap[chatId] ?? Number.NEGATIVE_INFINITY) >= version;

/**
 * Reads the current state once and doesn't subscribe, so a component that must follow changes
 * needs `useHasNewUpdate`.
 */
export const isSnapshotUpdateSeen = (chatId: string, version: number) =>
  isSeen(useSnapshotUpdateSeenStore.getState(), chatId, version);

/** Whether an update is available that the user hasn't seen. */
export function useHasNewUpdate(chatId: string, updateInfo?: UpdateInfo): boolean {
  // Selects one chat's number, so marks of other chats cause no render. For an update from 3 to 4,
  // a mark of 3 gives true and a mark of 4 gives false.
  const seenVersion = useSnapshotUpdateSeenStore(({ seenMap }) => seenMap[chatId] ?? 0);
  return (
    updateInfo !== undefined &&
    updateInfo.fromVersion < updateInfo.toVersion &&
    seenVersion < updateInfo.toVersion
  );
}

export const formatAnalyticsVersion = (version: number) => `v${version}`;

export const formatReleasedAt = (value: string, format = "YYYY.MM.DD") => dayjs(value).format(format);

type Described = Pick<UpdateInfo, "toVersion" | "releasedAt" | "releaseNote"> & { fromVersion?: number };

/** Event properties of an update. Story and character pages have no `fromVersion`. */
export const getUpdateProperties = ({ fromVersion, toVersion, releaseNote, releasedAt }: Described) => ({
  ...(fromVersion !== undefined && {
    current_version: formatAnalyticsVersion(fromVersion),
    is_new_update: toVersion > fromVersion,
  }),
  is_creator_note: Boolean(releaseNote),
  update_date: formatReleasedAt(releasedAt, "YYYY-MM-DD"),
  update_version: formatAnalyticsVersion(toVersion),
});

/** Logs the press on a room's update info. */
export const logUpdateEntry = (
  { fromVersion, toVersion }: Pick<UpdateInfo, "fromVersion" | "toVersion">,
  eventParams: object,
) =>
  Analytics.logEvent("click_content_update_info_btn", {
    ...eventParams,
    current_version: formatAnalyticsVersion(fromVersion),
    is_new_update: fromVersion < toVersion,
    update_version: formatAnalyticsVersion(toVersion),
  });
