/*
 * Sends one page-view event built from a character record; a missing genre leaves character_genre
 * undefined, while creator must be present because its fields are read without a check.
 */
import type { Character } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";

export const logCharacterViewed = ({ _id, name, genre, creator, visibility }: Character) =>
  Analytics.logEvent("view_single_character_chat_page", {
    character_genre: genre?.name,
    character_id: _id,
    character_name: name,
    chat_id: "",
    creator_id: creator.zorliUid,
    creator_name: creator.nickname,
    feature_name: "single_character",
    is_adult: false,
    service_detail: "chat",
    visibility,
  });
