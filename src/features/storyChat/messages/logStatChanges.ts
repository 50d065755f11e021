/*
 * Compares the stats that were on show with the snapshots that follow and logs each change. Stats
 * are matched by their index and not by name, because a changed name is what marks another level.
 * A changed stat gives a stat event, and a level event after it if its name differs too.
 */
import type { EpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { SnapshotsInfo } from "@/features/storyChat/snapshots/useSnapshots";
import type { ParameterSnapshot } from "@/features/storyRooms/records";
import { Analytics } from "@/services/analytics/Analytics";

type Change = {
  changeType: "delete" | "normal" | "reroll";
  characterInfo: EpisodeChatDataState["characterInfo"];
  chatId: string;
  messageId: string;
  /**
   * Must be taken before the displayed snapshots are updated, or previous and new values would be
   * the same.
   */
  old: SnapshotsInfo;
  snapshots?: ParameterSnapshot[];
};

/** Reports how the stats on show have changed, and which of them reached another level. */
export function logStatChanges({
  changeType,
  characterInfo,
  chatId,
  messageId,
  old,
  snapshots = [],
}: Change) {
  // Also chooses the key of the chat id in the event: chat for a deletion, chat_id otherwise.
  const isDeletion = changeType === "delete";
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
    // A deletion goes back to earlier values, so the shown value is compared and diff ignored: 40
    // before and 35 now logs 40 to 35. A stat with no earlier snapshot is then skipped. In the
    // other cases a diff other than 0 is enough.
    const hasChanged = isDeletion ? before && before.value !== value : diff !== 0;
    if (!hasChanged) continue;
    log("stat", index, before?.value, value);
    // Reached only for a changed stat, so a new name alone logs nothing.
    if (before && before.name !== name) log("level", index, before.name, name);
  }
}
