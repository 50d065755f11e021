/*
 * Gets the verification record, typed but not checked at runtime.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { UserVerification } from "./records";

export const getUserVerification = () => ApiInstance.Tavio.get<UserVerification>("/user/verify");
