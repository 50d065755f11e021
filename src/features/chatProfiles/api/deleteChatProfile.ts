/*
 * Deletes one persona, addressed by its owner's profile id and its own id, without a body.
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
