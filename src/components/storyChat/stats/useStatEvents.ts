/*
 * Sends the stat strip's analytics events, adding the same chat and character details to each one.
 * Those details come from the chat context, so the hook needs to run beneath its provider.
 */
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatStat, ParameterSnapshot } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";

/** The events of the strip. */
export function useStatEvents() {
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const log = (name: string, properties: object) =>
    Analytics.logEvent(name, {
      character_genre: characterInfo.characterGenre,
      character_id: characterInfo.characterId,
      character_name: characterInfo.characterName,
      character_target: characterInfo.characterTarget,
      is_adult: characterInfo.isAdult,
      chat_id: chatId,
      feature_name: "character",
      service_detail: "chat",
      ...properties,
    });

  return {
    logClickStatBar: (statCount: number) => log("click_chat_stat_bar", { stat_count: statCount }),

    // The snapshot gives the name and value, the parameter at the same index the levels. The
    // logged index counts from 1, and a stat is a level stat from two level names on.
    logStatSeen({ name, value }: ParameterSnapshot, index: number, parameters: ChatStat[]) {
      const parameter = parameters[index];
      if (!parameter) return;
      log("imp_chat_stat_item", {
        current_value: value,
        index: index + 1,
        is_level: (parameter.levelNames?.length ?? 0) > 1,
        stat_count: parameters.length,
        stat_name: name,
      });
    },
  };
}
