import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postFeedLike = (feedId: string) => ApiInstance.Tavio.post<void>(apiPath`/feeds/${feedId}/like`);
