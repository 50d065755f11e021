/*
 * Reads the record that tells when the account was created.
 */
import type { UserInfo } from "@/features/verification/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getUserInfo = () => ApiInstance.Tavio.get<UserInfo>("/user/extend");
