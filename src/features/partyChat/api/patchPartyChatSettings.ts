/*
 * Patches the `userTalk` part of a settings record; the record's id is split off for the path and
 * stays out of the body.
 */
import type { PartyChatSettings } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { partyChatSettingId: string } & Partial<Pick<PartyChatSettings, "userTalk">>;

export const patchPartyChatSettings = ({ partyChatSettingId, ...body }: Params) =>
  ApiInstance.Tavio.patch<void>(apiPath`/party-chat-settings/${partyChatSettingId}`, body);
