/*
 * Reads the chat profiles under one profile. The list is optional in the answer, so callers must
 * handle its absence.
 */
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getChatProfiles = (profileId: string) =>
  ApiInstance.Tavio.get<{ chatProfiles?: ChatProfileData[] }>(apiPath`/profiles/${profileId}/chat-profiles`);
