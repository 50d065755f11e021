import type { UpdateInfo } from "@/features/chat/records";
import { useSnapshotUpdateSeenStore } from "./useSnapshotUpdateSeenStore";

/** Whether a chat can take a newer version of its work, which the person hasn't taken yet. */
export function useHasNewUpdate(chatId: string, updateInfo?: UpdateInfo): boolean {
  const seenVersion = useSnapshotUpdateSeenStore(({ seenMap }) => seenMap[chatId] ?? 0);
  return (
    updateInfo !== undefined &&
    updateInfo.fromVersion < updateInfo.toVersion &&
    seenVersion < updateInfo.toVersion
  );
}
