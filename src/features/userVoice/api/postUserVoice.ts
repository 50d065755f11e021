/*
 * Posts the feedback as given, without checking its length or rating.
 */
import type { UserVoice } from "@/features/userVoice/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postUserVoice = (body: UserVoice) => ApiInstance.Tavio.post("/user-voices", body);
