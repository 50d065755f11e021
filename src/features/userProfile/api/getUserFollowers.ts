/*
 * Fetches one page of a profile's followers; paging values go into the query string, and the
 * answer's `nextCursor` may be null or missing.
 */
import type { FollowEntry } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

type Page = { followers: FollowEntry[]; nextCursor?: string | null };

export const getUserFollowers = ({ profileId, ...params }: CursorParams & { profileId: string }) =>
  ApiInstance.Tavio.get<Page>(apiPath`/profiles/${profileId}/followers`, { params });
