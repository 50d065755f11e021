/*
 * Gets the account's creation date, typed but not checked at runtime.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { UserInfo } from "./records";

export const getUserInfo = () => ApiInstance.Tavio.get<UserInfo>("/user/extend");
