/*
 * Sends a report to `Tavio` as the body, unchanged, and expects no result.
 */
import type { PartyChatReport } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postPartyChatReports = (body: PartyChatReport) =>
  ApiInstance.Tavio.post<void>("/party-chat-reports", body);
