/*
 * Reads the following status for one profile, typed as `FollowingStatus`, with the id placed in
 * the path.
 */
import type { FollowingStatus } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getFollowingStatus = ({ profileId }: { profileId: string }) =>
  ApiInstance.Tavio.get<FollowingStatus>(apiPath`/profiles/${profileId}/following-status`);
