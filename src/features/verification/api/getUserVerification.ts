/*
 * Reads the adult status, its date and the passed checks.
 */
import type { UserVerification } from "@/features/verification/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getUserVerification = () => ApiInstance.Tavio.get<UserVerification>("/user/verify");
