import type { ChatProfileData } from "@/features/chatProfiles/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { createOnce } from "@/services/http/createOnce";

type Params = { profileId: string; name: string; information?: string };

export const postChatProfile = ({ profileId, ...body }: Params) =>
  createOnce<ChatProfileData>(ApiInstance.Tavio, apiPath`/profiles/${profileId}/chat-profiles`, body);
