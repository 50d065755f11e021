/*
 * Fetches one user's profile by `zorliUid`, which is a different parameter from `profileId`
 * elsewhere.
 */
import type { UserProfile } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getProfile = ({ zorliUid }: { zorliUid: string }) =>
  ApiInstance.Tavio.get<UserProfile>(apiPath`/profiles/${zorliUid}`);
