import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type Announcement = {
  _id: string;
  title: string;
  content: { app: string };
  buttons?: { app?: { title: string; targetUrl: string }[] };
};

export const getAnnouncement = (id: string) =>
  ApiInstance.Tavio.get<Announcement>(apiPath`/announcements/${id}`);
