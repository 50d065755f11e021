/*
 * Sends one page-view event built from a story record, including its is_adult flag; a missing
 * genre or creator leaves the matching fields undefined instead of throwing.
 */
import type { Story } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";

export const logStoryViewed = ({ _id, name, genre, creator, isAdult, visibility }: Story) =>
  Analytics.logEvent("view_character_chat_page", {
    character_genre: genre?.name,
    character_id: _id,
    character_name: name,
    chat_id: "",
    creator_id: creator?.zorliUid,
    creator_name: creator?.nickname,
    feature_name: "chat",
    is_adult: isAdult,
    service_detail: "chat",
    visibility,
  });
