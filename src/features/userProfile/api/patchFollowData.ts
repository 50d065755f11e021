/*
 * Changes the notification setting of a follow; `params` is sent as the body, without a wrapper.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { profileId: string; params: { notificationSetting: { newCharacter: boolean } } };

export const patchFollowData = ({ profileId, params }: Params) =>
  ApiInstance.Tavio.patch<void>(apiPath`/profiles/${profileId}/follow`, params);
