/*
 * Fetches the settings from `Tavio`; the request itself names neither user nor party.
 */
import type { PartyChatSettings } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getPartyChatSettings = () => ApiInstance.Tavio.get<PartyChatSettings>("/party-chat-settings");
