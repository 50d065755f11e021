/*
 * Edits one persona or makes it the default. The two ids go into the path, so the body holds just
 * the changed fields.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type ChatProfileChange = { name?: string; information?: string; isRepresentative?: true };
type Params = ChatProfileChange & { profileId: string; chatProfileId: string };

export const patchChatProfile = ({ profileId, chatProfileId, ...body }: Params) =>
  ApiInstance.Tavio.patch(apiPath`/profiles/${profileId}/chat-profiles/${chatProfileId}`, body);
