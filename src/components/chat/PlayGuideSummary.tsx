/*
 * Places the play guide among a chat's messages and logs one view on mount plus the presses that
 * expand it. Both events go through the same log function, so they carry the same character and
 * chat ids.
 */
import { useEffect, useEffectEvent } from "react";
import type { ContentCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { PlayGuideView } from "./PlayGuideView";

type Props = {
  type: ContentCategory;
  playGuide?: string;
  characterId: string;
  characterName: string;
  chatId: string;
};

/** How to play, among the messages of a chat. */
export function PlayGuideSummary({ type, playGuide, characterId, characterName, chatId }: Props) {
  const log = (eventName: string) =>
    Analytics.logEvent(eventName, {
      character_id: characterId,
      character_name: characterName,
      chat_id: chatId,
      feature_name: type === "story" ? "character" : "single_character",
      service_detail: "chat",
    });
  // As an effect event it sees the current props although the effect's dependency list is empty.
  const logView = useEffectEvent(() => void log("view_play_guide_summary"));
  useEffect(() => logView(), []);
  return (
    <PlayGuideView
      look={type}
      playGuide={playGuide}
      onPressMore={() => log("click_chat_play_guide_more_btn")}
    />
  );
}
