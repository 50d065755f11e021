import { ApiInstance } from "@/services/http/ApiInstance";

export const postFeed = (content: string) =>
  ApiInstance.Tavio.post<{ feedId: string }>("/feeds", { content });
