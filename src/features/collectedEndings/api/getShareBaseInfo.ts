/*
 * Fetches the base information for sharing a story's endings, addressed by story and not by
 * snapshot.
 */
import type { ShareBaseInfo } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getShareBaseInfo = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.get<ShareBaseInfo>(apiPath`/collected-endings/share/stories/${storyId}/base-info`);
