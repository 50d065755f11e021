import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type FeedReport = {
  reportType: string;
  /** In the reader's own words. */
  reportReason?: string;
};

export const postFeedReport = (feedId: string, reportData: FeedReport) =>
  ApiInstance.Tavio.post<void>(apiPath`/feeds/${feedId}/report`, { reportData });
