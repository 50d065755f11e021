/*
 * Builds the loggers for an ending shown in a chat room. Each goes through one shared function
 * that merges the story's properties, the room and the epilogue's fields. The id of the first
 * impression is kept in a ref, so that clicks logged afterwards can be tied to it.
 */
import { useRef } from "react";
import {
  getCustomEndingCardPrice,
  useGetCustomEndingCardCostInfo,
} from "@/features/collectedEndings/customCards";
import type { Epilogue } from "@/features/collectedEndings/records";
import { getStoryProperties } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { Analytics } from "@/services/analytics/Analytics";

/** The events of an ending in the chat. */
export function useLogEnding(epilogue: Partial<Epilogue>) {
  const { costInfo } = useGetCustomEndingCardCostInfo();
  const room = useEpisodeChatDataState();
  // Null until the first impression, so a click logged earlier carries a null imp_id.
  const firstImpressionId = useRef<string | null>(null);
  const log = (name: string, more?: object) => {
    // Two story properties are taken out here so that the spread below doesn't send them.
    const { visibility: _visibility, character_category: _category, ...story } = getStoryProperties(room);
    Analytics.logEvent(name, {
      ...story,
      chat_id: room.chatId,
      ending_grade: epilogue.rarity,
      ending_id: epilogue.baseEndingId,
      ending_name: epilogue.title,
      feature_name: "story_ending",
      image_gen_count: epilogue.endingCardCount,
      imp_id: firstImpressionId.current,
      is_for_funnel: false,
      is_free: getCustomEndingCardPrice(costInfo) === 0,
      ...more,
    });
  };
  return {
    logImpression(impressionId: string) {
      // Keeps the first id and still sends the current one, because extra fields are spread last.
      // After impressions "a" and "b", the second event carries "b" but a later click carries "a".
      firstImpressionId.current ??= impressionId;
      log("imp_story_ending", { imp_id: impressionId });
    },
    logEndingImageAction: (type: string) => log("click_story_ending_image_action", { action_type: type }),
    logCreateEndingImage: () =>
      log("click_story_create_ending_image", { ending_rank: epilogue.endingCardCount }),
  };
}
