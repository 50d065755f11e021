/*
 * Sends the changes of a user's personas to the server: adding, editing and deleting. The ids go
 * into the path and the rest of the parameters into the body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteChatProfile = ({
  profileId,
  chatProfileId,
}: {
  profileId: string;
  chatProfileId: string;
}) => ApiInstance.Tavio.delete(apiPath`/profiles/${profileId}/chat-profiles/${chatProfileId}`);

/**
 * The type lets a persona become the default but not stop being it, since `isRepresentative` takes
 * no `false`.
 */
export type ChatProfileChange = { name?: string; information?: string; isRepresentative?: true };
type PatchChatProfileParams = ChatProfileChange & { profileId: string; chatProfileId: string };

export const patchChatProfile = ({ profileId, chatProfileId, ...body }: PatchChatProfileParams) =>
  ApiInstance.Tavio.patch(apiPath`/profiles/${profileId}/chat-profiles/${chatProfileId}`, body);

type PostChatProfileParams = { profileId: string; name: string; information?: string };

export const postChatProfile = ({ profileId, ...body }: PostChatProfileParams) =>
  ApiInstance.Tavio.post(apiPath`/profiles/${profileId}/chat-profiles`, body);
