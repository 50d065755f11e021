/*
 * Fetches the signed-in user's profile from a path without an id.
 */
import type { UserProfile } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getMyProfile = () => ApiInstance.Tavio.get<UserProfile>("/profiles");
