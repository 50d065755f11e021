/*
 * Sends the switch for episode bubbles to the profile's UI settings.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const patchUiSetting = (body: { isEpisodeBubbleEnabled: boolean }) =>
  ApiInstance.Tavio.patch("/profiles/ui-setting", body);
