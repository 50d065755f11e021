/*
 * Fetches a bare boolean, not an object that wraps one.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const getHasNewAnnouncement = () => ApiInstance.Tavio.get<boolean>("/announcements/noti");
