import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const putFeed = (feedId: string, content: string) =>
  ApiInstance.Tavio.put<void>(apiPath`/feeds/${feedId}`, { content });
