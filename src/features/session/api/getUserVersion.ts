/*
 * Fetches the user version that session start adds to the analytics properties.
 */
import type { UserVersion } from "@/features/session/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getUserVersion = () => ApiInstance.Tavio.get<UserVersion>("/user/version");
