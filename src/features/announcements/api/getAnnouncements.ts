/*
 * Requests one page of announcements; the answer is a bare array, without a wrapper.
 */
import type { Announcement } from "@/features/announcements/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getAnnouncements = (params: { page: number; limit: number }) =>
  ApiInstance.Tavio.get<Announcement[]>("/announcements", { params });
