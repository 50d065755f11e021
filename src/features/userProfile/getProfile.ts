/*
 * Fetches a user's profile by `zorliUid`, placed in the path through `apiPath`.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { UserProfile } from "./records";

export const getProfile = ({ zorliUid }: { zorliUid: string }) =>
  ApiInstance.Tavio.get<UserProfile>(apiPath`/profiles/${zorliUid}`);
