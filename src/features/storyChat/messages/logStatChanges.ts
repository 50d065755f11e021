import type { EpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ParameterSnapshot } from "@/features/storyChat/records";
import type { SnapshotsInfo } from "@/features/storyChat/snapshots/useSnapshots";
import { Analytics } from "@/services/analytics/Analytics";

type Change = {
  characterInfo: EpisodeChatDataState["characterInfo"];
  chatId: string;
  messageId: string;
  old: SnapshotsInfo;
  snapshots?: ParameterSnapshot[];
};

/** Reports how the stats on show changed when their message was deleted. */
export function logStatChanges({ characterInfo, chatId, messageId, old, snapshots = [] }: Change) {
  const log = (target: "stat" | "level", index: number, previous: unknown, result: unknown) =>
    Analytics.logEvent("process_chat_stat_change", {
      change_type: "delete",
      character_genre: characterInfo.characterGenre,
      character_id: characterInfo.characterId,
      character_name: characterInfo.characterName,
      character_target: characterInfo.characterTarget,
      is_adult: characterInfo.isAdult,
      chat: chatId,
      feature_name: "character",
      service_detail: "chat",
      msg_id: messageId,
      stat_name: snapshots[index]?.name,
      is_level: old.isMultiLevels?.[index] ?? false,
      previous_value: previous,
      result_value: result,
      target_name: target,
    });

  for (const [index, { name, value }] of snapshots.entries()) {
    const before = old.snapshots?.[index];
    if (!before || before.value === value) continue;
    log("stat", index, before.value, value);
    if (before.name !== name) log("level", index, before.name, name);
  }
}
