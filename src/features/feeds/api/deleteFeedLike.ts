import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteFeedLike = (feedId: string) =>
  ApiInstance.Tavio.delete<void>(apiPath`/feeds/${feedId}/like`);
