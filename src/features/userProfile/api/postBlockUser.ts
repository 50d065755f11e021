/*
 * Blocks a user, whose profile id travels in the body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const postBlockUser = (body: { blockedProfileId: string }) =>
  ApiInstance.Tavio.post<void>("/profiles/block", body);
