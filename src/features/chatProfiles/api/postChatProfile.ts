/*
 * Adds a persona under the given profile; that id goes into the path, not the body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { profileId: string; name: string; information?: string };

export const postChatProfile = ({ profileId, ...body }: Params) =>
  ApiInstance.Tavio.post(apiPath`/profiles/${profileId}/chat-profiles`, body);
