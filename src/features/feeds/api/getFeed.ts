import type { FeedPost } from "@/features/feeds/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getFeed = (feedId: string) => ApiInstance.Tavio.get<FeedPost>(apiPath`/feeds/${feedId}`);
