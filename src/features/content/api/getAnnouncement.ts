/*
 * Fetches one announcement by its id, which becomes part of the path.
 */
import type { Announcement } from "@/features/announcements/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getAnnouncement = (id: string) =>
  ApiInstance.Tavio.get<Announcement>(apiPath`/announcements/${id}`);
