/*
 * Fetches the signed-in user's profile from a path without an id.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { UserProfile } from "./records";

export const getMyProfile = () => ApiInstance.Tavio.get<UserProfile>("/profiles");
