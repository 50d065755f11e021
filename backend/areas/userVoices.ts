/*
 * Accepts feedback at "/user-voices", checks its three fields and appends it to
 * `world.receivedRecords` with the sender's id.
 */
import { FEEDBACK_MAX_LENGTH, type UserVoice } from "@/features/userVoice/records";
import type { Area } from "../core/createService";
import { badRequest } from "../core/HttpError";

const CATEGORIES = [
  "chat",
  "character_builder",
  "navigation",
  "mega_talk",
  "safety",
  "etc",
] as const satisfies UserVoice["category"][];

export const userVoiceRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.post("/user-voices", ({ user, body }) => {
    const { category, feedback, satisfaction } = body;
    if (!CATEGORIES.includes(category)) throw badRequest("No such category");
    // Only the type and the upper length are checked, so an empty string passes.
    if (typeof feedback !== "string" || feedback.length > FEEDBACK_MAX_LENGTH)
      throw badRequest("No such feedback");
    // `isInteger` also turns down numeric strings such as "3", so the comparisons after it run on
    // real numbers.
    if (!Number.isInteger(satisfaction) || satisfaction < 1 || satisfaction > 5)
      throw badRequest("No such score");
    world.receivedRecords.push({
      service: "userVoices",
      record: { by: user.id, category, feedback, satisfaction },
    });
  });
};
