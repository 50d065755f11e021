/*
 * Requests the user version, found as `userVersion` in the result.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { UserVersion } from "./records";

export const getUserVersion = () => ApiInstance.Tavio.get<UserVersion>("/user/version");
